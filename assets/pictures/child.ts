/*
 * Draws the pictures of the child's own screens as strings of SVG: a wide landscape, square
 * buttons and medals, cards with a title, and the faces that stand for voices. Each is stacked
 * from simple shapes, emoji and pieces of the grove, with later ones over earlier ones. Small
 * things are drawn around a zero point and moved into their square at the end. Most are built once
 * when the module loads, but the landscape is built when called, and a card when it is told its
 * language.
 */
import { head } from './animals';
import { blossom, cloud, type Greens, hill, sky, sparkle, sun, tree, tuft } from './grove';
import type { Language } from './modes';
import { box, circle, colours, ellipse, emoji, framed, line, pair, place, rounded, shape, text } from './svg';

/**
 * Trees are paler the farther off they stand: these are for the farthest hill, `near` for the
 * middle one, and `tree()` with its own colours for the front.
 */
const distant: Greens = { crown: '#a9dd93', light: '#b9e6a5', shade: '#98d080', bark: '#b99677', bare: true };
const near: Greens = { crown: '#86cf6f', light: '#99da84', shade: '#75c15e' };

/**
 * Everything follows from the width. At 420 the water has radii of 210 and about 47, and the
 * lighter patch, 140 by 23, lies 42 to the left and 7 higher.
 */
const pond = (width: number) =>
  ellipse(0, 0, width / 2, width / 9, '#8fd0ee') +
  ellipse(-width / 10, -width / 60, width / 3, width / 18, '#b5e2f6');

/**
 * Zero is the middle of its foot, so the height it is placed at is that of the ground under it.
 */
const house = [
  box(-34, -50, 68, 50, 6, '#fff3dd'),
  rounded('M-44-50L0-84L44-50Z', '#e8607a', 8),
  box(-9, -30, 18, 30, 8, colours.bark),
  pair(box(-28, -38, 12, 12, 3, '#8fd0ee')),
].join('');

/**
 * The ropes come first, so that balloon and basket cover their ends.
 */
const balloon = [
  line('M-22 30L-12 62M22 30L12 62', colours.bark, 3),
  circle(0, 0, 40, '#f7a23c') + ellipse(0, 0, 22, 40, '#ffd95c') + ellipse(0, 0, 7, 40, '#f7a23c'),
  box(-14, 60, 28, 20, 5, colours.bark),
].join('');

/**
 * A radius of 1 is too small for the distance, and SVG then enlarges it until the arc fits, which
 * gives half circles of radius 250, 228, 206, 184 and 162. The bands are 23 thick but only 22
 * apart, so no gap shows between them.
 */
const rainbow = ['#f58a8a', '#ffc46b', '#fff0a0', '#a9e2a0', '#9fd0f5']
  .map((colour, band) => line(`M${-250 + band * 22} 0A1 1 0 0 1 ${250 - band * 22} 0`, colour, 23))
  .join('');

/** A land without beginning or end: its right edge goes on at its left one. 2400 by 800. */
export function wideGrove() {
  // Heights of the ground from left to right. In each of the three rows the first equals the last,
  // here 470, and the land joins up only as long as that holds: change both together.
  const far = [470, 400, 480, 390, 470, 410, 470];
  const middle = [580, 520, 590, 530, 570, 510, 580];
  const front = [690, 660, 700, 650, 690, 665, 690];
  const at = (drawing: string, x: number, y: number, scale = 1) => place(drawing, { x, y, scale });
  // From back to front: sky, then each hill with what stands on it. The rainbow has its feet at
  // 500 and comes before the far hill, which hides them. Nothing may reach over the left or right
  // edge, or it would be cut off where the two ends meet.
  return [
    sky(2400, 800, ['#9fdcff', '#d3f0ff', '#fdfbe8']),
    at(sun, 420, 150, 2),
    at(cloud(250), 190, 260) + at(cloud(180), 760, 120) + at(cloud(290), 1180, 210),
    at(cloud(170), 1620, 110) + at(cloud(240), 2130, 230),
    at(rainbow, 1560, 500),
    hill(2400, 800, far, '#cdeeb9'),
    [300, 520, 1010, 1330, 1800, 2060]
      .map((x, turn) => at(tree(distant), x, 470 + (turn % 2) * 14, 0.7))
      .join(''),
    hill(2400, 800, middle, '#b0e097'),
    at(tree(near), 180, 580, 1.15) + at(house, 700, 590, 1.5) + at(tree(near), 880, 600, 1.1),
    at(tree(near), 1500, 580, 1.25) + at(house, 1980, 560, 1.3) + at(tree(near), 2200, 580, 1.1),
    hill(2400, 800, front, '#93d277'),
    at(tree(), 420, 730, 1.6) + at(tree(), 1700, 740, 1.7),
    at(pond(420), 1180, 736) + at(emoji('duck', 74), 1110, 700) + at(emoji('duck', 50), 1220, 716),
    [90, 620, 800, 1420, 1930, 2120, 2290]
      .map((x, turn) => at(turn % 2 ? blossom(40, '#fff') : tuft('#74bd59'), x, 740 + (turn % 3) * 16, 1.3))
      .join(''),
    at(balloon, 930, 250, 1.2),
  ].join('');
}

/** Square buttons and badges of 100. */
export const folder = [
  box(10, 20, 44, 30, 10, '#e59800'),
  box(8, 30, 84, 54, 12, '#ffb937'),
  box(8, 42, 84, 42, 12, '#ffcf66'),
  place(blossom(26), { x: 50, y: 63 }),
].join('');
export const game = place(emoji('video-game', 92), { x: 50, y: 50 });

/** A grown-up's and a child's: this is for both together. */
export const hands =
  place(emoji('raised-hand', 78), { x: 37, y: 43, turn: -8 }) +
  place(emoji('raised-hand', 50), { x: 75, y: 70, turn: 12 });

/** It will come out, but not yet. */
export const egg = place(emoji('hatching-chick', 92), { x: 50, y: 50 });

/** Flies to the left, 100 square. */
export const bird = place(
  [
    shape('M26-2L46-16L44 4L50 14L30 12Z', '#3f9ade'),
    ellipse(4, 4, 30, 20, '#55b0ec') + ellipse(0, 12, 20, 11, '#e6f6ff'),
    circle(-24, -8, 16, '#55b0ec') + circle(-29, -11, 3.6, colours.ink) + circle(-30, -12, 1.3, '#fff'),
    shape('M-38-9L-50-3L-38 2Z', '#ffb937'),
    shape('M-4 0C0-34 22-46 40-44C38-22 28 2 6 6Z', '#3f9ade') + line('M8-14Q18-28 30-34', '#7cc6f3', 3),
  ].join(''),
  { x: 50, y: 54 },
);

/**
 * `rim` also colours the star in the middle, and `light` is the gleam across the face.
 */
interface Metal {
  rim: string;
  face: string;
  light: string;
}
/**
 * Drawn around zero, so that it can be scaled in place: once on a medal, and once, larger, for the
 * medal not yet won.
 */
const star = 'M0-17L5-6L17-5L8 3L11 15L0 9L-11 15L-8 3L-17-5L-5-6Z';
const ribbon = shape('M-26-46L-8-46L8-8L-8-2Z', '#e8607a') + shape('M26-46L8-46L-8-8L8-2Z', '#f58aa0');

/** A medal on its ribbon, 100 square around its zero point. */
const medal = ({ rim, face, light }: Metal) =>
  ribbon +
  circle(0, 18, 30, rim) +
  circle(0, 18, 24, face) +
  shape('M-20 6A24 24 0 0 1 8-4L-12 38A24 24 0 0 1-20 6Z', light) +
  place(rounded(star, rim, 3), { y: 19, scale: 0.85 });

/**
 * It hangs on the same ribbon and takes about the same room as a round medal. The facets lie over
 * one solid shape, so no background shows through between them.
 */
const gem =
  ribbon +
  rounded('M-20-4H20L33 14L0 46L-33 14Z', '#4bb9ee', 6) +
  shape('M-20-4L-12 14H-33Z', '#a5e4ff') +
  shape('M20-4L12 14H33Z', '#79d3fa') +
  shape('M-20-4H20L12 14H-12Z', '#d9f5ff') +
  shape('M-12 14H12L0 46Z', '#8edcff') +
  place(sparkle(24, '#fff'), { x: -24, y: -8 }) +
  place(sparkle(16, '#fff'), { x: 30, y: 34 });

const metals = {
  gold: { rim: '#f0a31c', face: '#ffd352', light: '#ffe58f' },
  silver: { rim: '#93a4b5', face: '#d5dee6', light: '#eef3f7' },
  bronze: { rim: '#b0683a', face: '#e39a63', light: '#f2bd93' },
};
/**
 * For squares of 100 only: the zero point goes to 50 50.
 */
const centred = (drawing: string) => place(drawing, { x: 50, y: 50 });
/** What a child has won in a course; `nothing` waits for the first. */
export const medals = {
  diamond: centred(gem),
  gold: centred(medal(metals.gold)),
  silver: centred(medal(metals.silver)),
  bronze: centred(medal(metals.bronze)),
  nothing: centred(
    circle(
      0,
      14,
      29,
      '#f1ede0',
      'stroke="#d8d0b8" stroke-width="5" stroke-dasharray="9 8" stroke-linecap="round"',
    ) + place(shape(star, '#e2dbc5'), { y: 15, scale: 0.9 }),
  ),
};

/**
 * The two Chinese entries name different fonts, because the same character can be shaped
 * differently in Hong Kong and on the mainland. `poster` looks up font and size here, so each
 * language needs an entry.
 */
const lettering = {
  zh: { font: 'Noto Sans CJK HK', size: 36 },
  cn: { font: 'Noto Sans CJK SC', size: 36 },
  english: { font: 'Fredoka', size: 34 },
};
/**
 * Scene and words are given once, and the function that comes back makes the card for one
 * language. The coloured strip runs from 132 to the lower edge at 180 and hides whatever the scene
 * has there, so what matters in a scene belongs above it.
 */
const poster = (scene: string, words: Record<Language, string>, colour: string) => (language: Language) =>
  framed(
    scene +
      box(0, 132, 320, 48, 0, colour) +
      text(words[language], { ...lettering[language], x: 160, y: 168, fill: '#fff' }),
    320,
    180,
    22,
  );

/**
 * The bubbles in the last row sink and grow from left to right: their heights are 26, 38, 50 and
 * 62, their radii 5 to 8.
 */
const reef = [
  sky(320, 180, ['#bdeeff', '#4fb3e3']),
  shape('M0 118Q80 96 160 116T320 110V180H0Z', '#f2dba6'),
  place(emoji('coral', 62), { x: 40, y: 104 }) + place(emoji('coral', 44), { x: 288, y: 108 }),
  place(emoji('tropical-fish', 74), { x: 206, y: 62 }) +
    place(emoji('fish', 48), { x: 96, y: 44, flip: true }),
  place(emoji('octopus', 50), { x: 132, y: 100 }) + place(emoji('spiral-shell', 30), { x: 244, y: 114 }),
  [56, 150, 262, 286].map((x, turn) => circle(x, 26 + turn * 12, 5 + turn, '#e8f8ff')).join(''),
].join('');

/**
 * They lie in rows of three inside the glass. The last, at index 4, is second in the second row:
 * 126 + 34 is 160 across, and 44 + 36 is 80 down.
 */
const prizes = ['teddy-bear', 'kite', 'wrapped-gift', 'balloon', 'locomotive'];
/**
 * One ray is drawn upwards and turned in steps of 60 degrees about 160 70, which makes six. The
 * prizes have to follow the glass, or its circles would cover them.
 */
const machine = [
  sky(320, 180, ['#fff0c9', '#ffdca0']),
  [0, 60, 120, 180, 240, 300]
    .map((turn) => place(shape('M-16-170H16L5 0H-5Z', '#ffe9b8'), { x: 160, y: 70, turn }))
    .join(''),
  box(98, 96, 124, 60, 14, '#e8607a'),
  circle(160, 62, 56, '#fff') + circle(160, 62, 49, '#d9f0ff'),
  prizes
    .map((prize, turn) =>
      place(emoji(prize, 34), { x: 126 + (turn % 3) * 34, y: 44 + Math.floor(turn / 3) * 36 }),
    )
    .join(''),
  place(head('cat', 'laughing'), { x: 50, y: 92, scale: 0.8 }) +
    place(head('dog'), { x: 272, y: 92, scale: 0.8 }),
].join('');

/** Cards of 320 by 180. */
export const coralCaper = poster(reef, { zh: '珊瑚歷險', cn: '珊瑚历险', english: 'Coral Caper' }, '#1f78ae');
/**
 * The strip's colour has to be dark enough for the white letters that `poster` puts on it.
 */
export const awardActivity = poster(
  machine,
  { zh: '獎勵活動', cn: '奖励活动', english: 'Reward Activities' },
  '#b8680a',
);

/** Who speaks, and what it is called: 120 square around its zero point. */
const voice = (
  animal: Parameters<typeof head>[0],
  ground: string,
  letters: string,
  font: string,
  size: number,
) =>
  place(
    circle(0, 0, 57, '#fff') +
      circle(0, 0, 52, ground) +
      place(head(animal, 'laughing'), { x: -4, y: 4, scale: 0.82 }) +
      circle(32, 32, 27, '#fff') +
      circle(32, 32, 23, colours.ink) +
      text(letters, { x: 32, y: 32 + size * 0.36, size, font, fill: '#fff' }),
    { x: 60, y: 60 },
  );
/** In Taiwan Putonghua has another name. */
export const voices = {
  cantonese: voice('cat', '#ffe3ad', '廣', 'Noto Sans CJK HK', 27),
  putonghua: voice('dragon', '#c6e6fb', '普', 'Noto Sans CJK HK', 27),
  putonghua_tw: voice('dragon', '#c6e6fb', '國', 'Noto Sans CJK TC', 27),
  english: voice('dog', '#d5f0c4', 'ABC', 'Fredoka', 17),
};
