/*
 * Draws two kinds of backgrounds as SVG strings: square grounds strewn with small motifs, and
 * upright hillsides that share one landscape. A square ground paints a box over its full size and
 * then lets strewn repeat a list of motifs over scattered points. The hillsides differ in colours
 * and in what falls, while land, sun, clouds and trees keep their places. The order of the joined
 * strings is the depth of the picture, since SVG paints later elements over earlier ones.
 */
import { blossom, cloud, type Greens, hill, leaf, scatter, sky, sparkle, sun, tree } from './grove';
import { box, circle, emoji, line, place, shape, text } from './svg';

/** Each stage is 1000 square and fills whatever lies behind a lesson: what matters is everywhere. */
const side = 1000;

/** Things strewn over a ground, each turned a little. */
const strewn = (things: string[], count: number) =>
  scatter(count)
    .map(({ x, y }, index) =>
      place(things[index % things.length], {
        x: x * side,
        y: y * side,
        turn: ((index * 47) % 50) - 25,
      }),
    )
    .join('');

/** Building blocks on the wall of a playroom. */
const playroom = () => {
  const block = (fill: string) => box(-24, -24, 48, 48, 12, fill);
  // Strewn deals these out by index, so with five things the points 0, 5 and 10 get a block. Each
  // is drawn around 0, 0, because that is the point it is turned about. The turn stays between -25
  // and 24 degrees: index 1 gives 47 - 25 = 22, index 2 gives 44 - 25 = 19.
  const things = [
    block('#c4e2fa'),
    circle(0, 0, 26, '#ffe7b0'),
    shape('M0-28L28 22H-28Z', '#ffd3ce', 'stroke="#ffd3ce" stroke-width="8" stroke-linejoin="round"'),
    place(sparkle(52, '#d9efc9'), {}),
    line('M-26 0Q-13-18 0 0T26 0', '#d9cdf3', 12),
  ];
  return box(0, 0, side, side, 0, '#e4f1fd') + strewn(things, 44);
};

/** Letters and feathers in the doctor's study. */
const study = () => {
  const letter = (words: string, fill: string) => text(words, { y: 18, size: 58, fill });
  // Parts joined with a plus, like the box and its line at the end, count as one thing and turn
  // together.
  const things = [
    letter('A', '#e3d3f7'),
    line('M-22 16C-10-20 10-26 26-22C22 0 4 12-14 8M-22 16L-28 26', '#dccaf4', 7),
    letter('b', '#f9dfc0'),
    place(sparkle(44, '#fff0c4'), {}),
    letter('c', '#d3e6fa'),
    box(-26, -20, 52, 40, 8, '#e7daf8') + line('M0-20V20', '#f3ecfc', 6),
  ];
  return box(0, 0, side, side, 0, '#f3ecfc') + strewn(things, 40);
};

/** Pencils and papers on a desk. */
const desk = () => {
  // The barrel runs from -34 to 16 and the tip from there to 34, which keeps the middle of the
  // pencil on the zero point.
  const pencil = (fill: string) => box(-34, -7, 50, 14, 3, fill) + shape('M16-7L34 0L16 7Z', '#f7ead2');
  const paper = box(-22, -28, 44, 56, 7, '#f4fbf1') + line('M-11-12H11M-11 0H11M-11 12H3', '#cfe8c4', 5);
  const things = [
    pencil('#ffe09a'),
    paper,
    circle(0, 0, 17, 'none', 'stroke="#cdeabf" stroke-width="9"'),
    pencil('#bfe0f7'),
    place(sparkle(44, '#fff3c4'), {}),
    pencil('#f9cfc6'),
  ];
  return box(0, 0, side, side, 0, '#e3f4db') + strewn(things, 40);
};

/** The curtain of a stage, with clouds of gold. */
const theatre = () => {
  // Each fold is 50 wide and the next starts 100 further on, so stripes of the lighter ground stay
  // visible between them.
  const folds = Array.from({ length: 10 }, (_, fold) => box(fold * 100, 0, 50, side, 0, '#178267'));
  const goldCloud =
    line('M-40 10Q-44-12-22-12Q-16-32 6-26Q26-30 28-10Q46-8 42 10Z', '#7fcbb0', 6) +
    line('M-8 2Q-8-12 6-10', '#7fcbb0', 6);
  return (
    box(0, 0, side, side, 0, '#1b8c70') + folds.join('') + strewn([goldCloud, blossom(44, '#5fb899')], 22)
  );
};

/**
 * These are functions, so a stage is drawn anew at each call, whereas the hillsides below are
 * finished strings.
 */
export const stages = { playroom, study, desk, theatre };

interface Season {
  air: string[];
  /**
   * Far, middle, near: matched by position with the rows in season.
   */
  hills: [string, string, string];
  greens?: Greens;
  falling: string;
}
const portrait = { width: 720, height: 1200 };

/** A hillside at another time of the year, upright. */
function season({ air, hills, greens, falling }: Season) {
  const { width, height } = portrait;
  const rows = [
    [800, 730, 820, 720, 800],
    [880, 930, 860, 920, 870],
    [1010, 980, 1030, 990, 1020],
  ];
  // Inside this callback place is the index of the row and hides the imported function of that
  // name.
  const [far, middle, near] = rows.map((row, place) => hill(width, height, row, hills[place]));
  // Turn and size follow from the index: number 4 is turned by 160 degrees and scaled by 0.95, as
  // the scale runs through 0.7, 0.95 and 1.2.
  const things = scatter(18, 4).map(({ x, y }, index) =>
    place(falling, { x: x * width, y: 60 + y * 700, turn: index * 40, scale: 0.7 + (index % 3) * 0.25 }),
  );
  // The trees come before the near hill, which can therefore cover their feet, and the falling
  // things come last, in front of everything.
  return [
    sky(width, height, air),
    place(sun, { x: 560, y: 170, scale: 1.5 }),
    place(cloud(190), { x: 170, y: 210 }) + place(cloud(130), { x: 430, y: 360 }),
    far,
    middle,
    place(tree(greens), { x: 120, y: 960, scale: 1.1 }) +
      place(tree(greens), { x: 610, y: 940, scale: 0.95 }),
    near,
    things.join(''),
  ].join('');
}
const bare = (crown: string, light: string, shade: string): Greens => ({ crown, light, shade, bare: true });

/** One for each book of the series. */
export const hillsides = [
  season({ air: ['#c6ecff', '#f4fbff'], hills: ['#dff3d0', '#c3e9ac', '#a5dc8b'], falling: blossom(30) }),
  season({
    air: ['#8fdcf2', '#fdf8d2'],
    hills: ['#c9efd2', '#9fe0b8', '#74cf9c'],
    falling: emoji('butterfly', 34),
  }),
  season({
    air: ['#ffe1b0', '#fff6df'],
    hills: ['#fbdcae', '#f5c382', '#eba85c'],
    greens: bare('#f0913d', '#ffad55', '#dd7a2b'),
    falling: leaf(38, '#f0912a', '#c76a1a'),
  }),
  season({
    air: ['#bcd6f5', '#f2f8ff'],
    hills: ['#eaf3fd', '#f5faff', '#ffffff'],
    greens: bare('#dcebfa', '#f4faff', '#c2d8ef'),
    falling: circle(0, 0, 9, '#fff'),
  }),
  season({
    air: ['#ffc9d8', '#fff1e4'],
    hills: ['#fbd9e3', '#f7c3d3', '#f0a9c0'],
    greens: bare('#f58bb0', '#ffa8c6', '#e2709a'),
    falling: blossom(34, '#fff'),
  }),
  season({
    air: ['#8f9be0', '#e6dcfa'],
    hills: ['#b3aee6', '#938fd6', '#7672c2'],
    greens: bare('#6f7bc8', '#8590dc', '#5b66b0'),
    falling: sparkle(34),
  }),
];
