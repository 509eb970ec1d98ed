/*
 * Draws the speaking characters of the lessons, each as a function that returns SVG markup for one
 * of two mouths. The pieces are listed from back to front, and the speaks flag swaps only the
 * mouth, so both drawings line up exactly when one replaces the other. The parrot and the owl add
 * an open mouth behind the beak and nothing when silent; the other two exchange it for a closed
 * line. The owl also serves as the figure in a set of finished pictures, built when the module
 * loads.
 */
import { eye } from './animals';
import { wordCard } from './sections';
import { circle, colours, ellipse, emoji, line, pair, place, rounded, shape } from './svg';

/**
 * Who leads through the lessons of each player: with a closed mouth, and speaking. They stand as the animals of the
 * grove do, from -62 to 108.
 */
type Host = (speaks: boolean) => string;

/**
 * Drawn for a face whose eyes lie near zero. The leaflet has its eyes at 18, so it moves the
 * cheeks down by 20 and shrinks them, which brings their middle to 20 + 14 * 0.86, about 32.
 */
const blush = pair(ellipse(-33, 14, 8, 5.5, '#ff9f8f'));

/**
 * The feather reaches from 3 below its zero point to 35 above it, so a turn leans it around its
 * root. The root then lands at -36, inside the head, whose top is at -44. The crest must therefore
 * come before the head in the list, or the roots would show.
 */
const crest = (x: number, turn: number, fill: string) =>
  place(ellipse(0, -16, 8, 19, fill), { x, y: -36, turn });

/** Says everything after you. */
const parrot: Host = (speaks) =>
  [
    shape('M-12 90L-22 122H-4L0 96L4 122H22L12 90Z', '#2b7fd0'),
    crest(-13, -26, '#ffd048') + crest(13, 26, '#ffd048') + crest(0, 0, '#ff8f3b'),
    shape('M0-44C34-44 48-20 48 8C56 62 40 100 0 100C-40 100-56 62-48 8C-48-20-34-44 0-44Z', '#f0524f'),
    ellipse(0, 72, 27, 24, '#ffd048'),
    pair(
      shape('M-44 34C-68 46-66 84-46 94C-30 84-30 52-44 34Z', '#3fa1ec') +
        shape('M-48 66C-60 74-56 90-46 94C-38 88-38 76-48 66Z', '#2b7fd0'),
    ),
    pair(ellipse(-21, 0, 18, 20, '#fff')),
    eye(-20, -2) + eye(20, -2),
    pair(ellipse(-35, 20, 7, 5, '#ffab9f')),
    speaks
      ? shape('M-12 24Q0 20 12 24Q12 50 0 50Q-12 50-12 24Z', '#8c2f4b') +
        ellipse(0, 41, 5, 4, '#ff8a9a') +
        shape('M-11 38Q0 50 11 38Q10 54 0 54Q-10 54-11 38Z', '#f0912a')
      : '',
    shape('M-14 14Q0 2 14 14Q16 30 0 36Q-16 30-14 14Z', '#ffb52e'),
    shape('M-8 28Q0 34 8 28L0 37Z', '#f0912a'),
    pair(line('M-12 100V106M-17 100V104M-7 100V104', '#f0912a', 5)),
  ].join('');

/** A doctor of words, with a feather to write. */
const owl: Host = (speaks) =>
  [
    pair(rounded('M-40-22L-44-52L-16-40Z', '#7d57b8', 8)),
    shape('M0-44C36-44 50-20 50 8C58 62 42 100 0 100C-42 100-58 62-50 8C-50-20-36-44 0-44Z', '#9a76d0'),
    ellipse(0, 74, 29, 26, '#f3e8ff'),
    line('M-14 64Q-9 70-4 64M4 64Q9 70 14 64M-9 78Q-4 84 0 78Q5 84 9 78', '#c6aee8', 3.4),
    pair(shape('M-45 40C-64 54-58 84-44 90C-34 78-34 54-45 40Z', '#7d57b8')),
    pair(circle(-21, 0, 21, '#fff') + circle(-21, 0, 21, 'none', 'stroke="#ffc83d" stroke-width="5"')),
    line('M-4-2Q0-6 4-2', '#ffc83d', 5),
    eye(-20, 0) + eye(20, 0),
    speaks
      ? shape('M-9 22Q0 18 9 22Q8 38 0 38Q-8 38-9 22Z', '#8c2f4b') + ellipse(0, 34, 4, 3, '#ff8a9a')
      : '',
    shape('M-9 17Q0 10 9 17L0 29Z', '#ff9f2e'),
    shape('M0-66L44-52L0-38L-44-52Z', colours.ink) +
      line('M38-52V-34', '#ffc83d', 3.4) +
      circle(38, -32, 5, '#ffc83d'),
    pair(line('M-13 100V106M-18 100V104M-8 100V104', '#ff9f2e', 5)),
    place(emoji('feather', 62), { x: 60, y: 42, turn: 14 }),
  ].join('');

/** The long feather of a pheasant, in bands. */
const plume = (side: 1 | -1) => {
  // One path is stroked twice: a solid line first, then a darker one of the same width whose
  // dashes, 1 long with gaps of 17, leave the bands. Sharing the path keeps the bands on the
  // feather. Only the right side is written out, and a side of -1 flips it. The root at 20,-52 is
  // hidden later by the headdress, which is why the plumes are first in the singer's list.
  const bend = 'M20-52C44-100 92-88 98-44';
  return place(line(bend, '#e8a13c', 9) + line(bend, '#8a4a2b', 9, 'stroke-dasharray="1 17"'), {
    flip: side < 0,
  });
};

/** A panda dressed for the opera, with sleeves that flow like water. */
const singer: Host = (speaks) =>
  [
    plume(1) + plume(-1),
    pair(circle(-40, -30, 15, colours.ink)),
    pair(ellipse(-14, 103, 13, 6, colours.ink)),
    shape('M-22 34C-44 56-46 98-24 102H24C46 98 44 56 22 34Z', '#d93a3a'),
    shape('M-9 36L0 54L9 36Z', '#fff') + line('M0 58V100', '#ffd048', 5),
    pair(
      line('M-26 54Q-46 62-50 78', '#d93a3a', 16) +
        shape(
          'M-60 72L-40 78C-42 96-36 104-46 112C-54 104-66 96-60 72Z',
          '#fff',
          'stroke="#f0d9d9" stroke-width="2"',
        ),
    ),
    shape('M0-42C30-42 51-24 51 5C51 31 29 44 0 44C-29 44-51 31-51 5C-51-24-30-42 0-42Z', '#fffdf8'),
    pair(shape('M-38-12C-22-24-8-14-9 4C-10 20-30 22-38 12C-42 4-42-4-38-12Z', '#f58ba0')),
    eye(-21, 0) + eye(21, 0),
    pair(line('M-34-14Q-24-24-12-17', colours.ink, 4)),
    ellipse(0, 13, 6, 4.4, colours.ink),
    speaks
      ? shape('M-8 23Q0 20 8 23Q8 38 0 38Q-8 38-8 23Z', '#b3122d') + ellipse(0, 34, 4, 3, '#ff8a9a')
      : line('M-8 23Q-4 28 0 23Q4 28 8 23', '#b3122d', 3.4),
    shape('M-40-26Q0-58 40-26L34-44Q18-66 0-70Q-18-66-34-44Z', '#ffc83d'),
    [-28, -14, 0, 14, 28]
      .map((x) => circle(x, -46 - (28 - Math.abs(x)) * 0.5, 7, x % 28 ? '#3fa1ec' : '#e8414f'))
      .join(''),
  ].join('');

/**
 * The y of 24 has to match the middle of the leaflet's yellow disc, so that the turns carry the
 * rays around it. With a radius of 56 for the disc and a ray that starts at 62, a gap of 6
 * remains. As ray is handed straight to map, a second parameter added here would receive the
 * index.
 */
const ray = (turn: number) => place(rounded('M-5-62L0-76L5-62Z', '#ffd048', 5), { turn, y: 24 });

/** A leaf that has caught the sun. */
const leaflet: Host = (speaks) =>
  [
    [0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330].map(ray).join(''),
    circle(0, 24, 56, '#ffe27a'),
    line('M0 84Q-2 98 6 108', '#4aa93b', 8),
    shape('M0-48C40-26 56 12 40 48C30 72 14 84 0 88C-14 84-30 72-40 48C-56 12-40-26 0-48Z', '#6fd05c'),
    shape('M0-48C-40-26-56 12-40 48C-30 72-14 84 0 88Z', '#82dc70'),
    line('M0-34V-8M0 66V80M0-20L14-30M0-20L-14-30M0 74L16 64M0 74L-16 64', '#4aa93b', 3.4),
    eye(-17, 18) + eye(17, 18),
    place(blush, { y: 20, scale: 0.86 }),
    speaks
      ? shape('M-9 36Q0 39 9 36Q9 50 0 50Q-9 50-9 36Z', '#8c2f4b') + ellipse(0, 46, 5, 3, '#ff8a9a')
      : line('M-8 36Q0 45 8 36', colours.ink, 3.4),
  ].join('');

/**
 * With string as the key type, a name that is not listed still passes as a Host for the compiler
 * but is undefined at run time.
 */
export const hosts: Record<string, Host> = { parrot, owl, singer, leaflet };

/** The doctor at each part of a lesson, 200 square. */
const busy = (thing: string) =>
  place(owl(true), { x: 82, y: 84, scale: 1.02 }) + place(thing, { x: 146, y: 148 });
/**
 * Finished strings, unlike the hosts, which must be called. The thing is painted after the owl and
 * covers its lower right side. The owl's feet end at 106, which the scale and shift bring to 84 +
 * 106 * 1.02, about 192, still inside the 200.
 */
export const studies = {
  main: busy(emoji('clapper-board', 92)),
  multi: busy(emoji('open-book', 96)),
  ktv: busy(emoji('microphone', 88)),
  vocab: busy(wordCard.drawing),
};
