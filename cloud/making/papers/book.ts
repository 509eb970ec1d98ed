/*
 * Draws a picture book whose scenes are laid out on the usual stage, 1200 wide, while a page is
 * only 800 wide. Each page cuts out the stage from 200 to 1000, puts a white strip with two
 * captions below it, and is finally moved 200 to the left. Positions in the scenes are therefore
 * stage positions: something at 600 ends up in the middle of the page, at 400. The tree and its
 * last plum are placed by the same x and have to be given the same one.
 */
import { hills, meadow, plumTree } from '../backdrops';
import { figure } from '../cast';
import { draw, stand } from '../drawings';
import { box, circle, cut, faded, moved, path, stroke } from '../shapes';
import { words } from '../words';
import { type Paper, write } from './paper';

/**
 * Everything follows from the radius, leaf and highlight included: at 26 the leaf starts at the
 * top of the plum and is 36.4 wide.
 */
const plum = (x: number, y: number, r: number) =>
  circle(x, y, r, '#8e4a8f') +
  faded(0.5, circle(x - r * 0.3, y - r * 0.3, r * 0.28, '#ffffff')) +
  path(`M${x} ${y - r}q${r} ${-r} ${r * 1.4} 0q${-r * 0.8} ${r * 0.4} ${-r * 1.4} 0`, '#5cae4a');

/**
 * The dark circle shows as a skin 6 wide around the flesh.
 */
const half = (x: number, y: number) => circle(x, y, 28, '#8e4a8f') + circle(x, y, 22, '#fff6d8');

/**
 * The trunk and three branches, from the foot at 0 0. The branch ending at 160 -340 carries the
 * plum: with the foot at 520 its tip is at 180 on the stage, and `lastPlum` at 172 and 196 lies 20
 * away, close enough for its radius of 26 to cover the tip. Change this end and the plum must move
 * too.
 */
const branches =
  'M0 0Q-12 -190 0 -380M0 -190Q80 -270 160 -340M0 -250Q-70 -310 -130 -390M76 -262Q140 -270 190 -250';
/**
 * Places on or near the branches, in the same units as the tree. Their order also sets the angle:
 * the first leaf is turned by -80 degrees and each next one by 50 more.
 */
const lastLeaves = [
  [-130, -390],
  [-60, -310],
  [0, -384],
  [190, -250],
  [110, -300],
];

const bareTree = (x: number) =>
  moved(
    x,
    520,
    stroke(branches, '#8a5a3c', 22) +
      lastLeaves.map(([dx, dy], i) => draw('maple-leaf', dx, dy - 10, 46, { turn: i * 50 - 80 })).join(''),
  );

/** At the end of the highest branch. */
const lastPlum = (tree: number) => plum(tree + 172, 196, 26);

/**
 * Shared by the four pages after the cover, each of which paints its own tree and figures over it.
 */
const autumn =
  box(0, 0, 1200, 600, '#fdebc8') +
  hills(390, 30, '#f3cf8e', 60) +
  hills(450, 18, '#e8b968', 200) +
  draw('maple-leaf', 244, 560, 50, { turn: 30 }) +
  draw('fallen-leaf', 880, 520, 60) +
  draw('maple-leaf', 460, 150, 40, { turn: -50 });

/**
 * The picture takes 600 and the strip 130, together the 730 of the book's height. Captions are
 * centred at 600, the middle of the part that is cut out.
 */
const page = (scene: string, chinese: string, english: string) =>
  cut(200, 0, 800, 600, scene) +
  box(200, 600, 800, 130, '#ffffff') +
  write(chinese, 600, 654, 34, 'chinese') +
  write(english, 600, 700, 23, 'english', '#7a7a88');

/**
 * Brings the cut-out part to the page's left edge; without it a fifth of the stage's width would
 * be missing at the right of the page.
 */
const shown = (content: string) => `<g transform="translate(-200 0)">${content}</g>`;

/** A picture book of five pages. */
export const book: Paper = {
  slug: 'bear-and-the-last-plum',
  name: words('小熊和最後一顆梅子', '小熊和最后一颗梅子', 'Bear and the Last Plum'),
  width: 800,
  height: 730,
  pages: [
    page(
      meadow() +
        plumTree(600, 520, 440) +
        figure('bear', 390, 560, 300, { arms: [20, 110] }) +
        figure('cat', 820, 560, 280, { arms: [110, 20] }),
      '小熊和最後一顆梅子',
      'Bear and the Last Plum',
    ),
    page(
      autumn + bareTree(620) + lastPlum(620) + figure('bear', 400, 560, 280, { arms: [20, 80] }),
      '秋天來了，樹上只剩下一顆梅子。',
      'Autumn came, and one last plum hung on the tree.',
    ),
    page(
      autumn +
        bareTree(500) +
        lastPlum(500) +
        figure('bear', 720, 565, 260, { arms: [115, 115], up: 50 }) +
        stand('snail', 330, 560, 90),
      '小熊跳呀跳，怎麼也摘不到。',
      'Bear jumped and jumped, but the plum hung too high.',
    ),
    page(
      autumn +
        bareTree(480) +
        figure('bear', 740, 575, 270, { arms: [60, 60] }) +
        figure('cat', 740, 340, 230, { arms: [112, 30] }) +
        lastPlum(480),
      '小貓站上小熊的肩膀，摘到了！',
      "Cat climbed onto Bear's shoulders. Got it!",
    ),
    page(
      autumn +
        figure('bear', 400, 550, 320, { arms: [20, 70] }) +
        figure('cat', 800, 550, 300, { arms: [70, 20] }) +
        draw('seedling', 600, 480, 130) +
        half(506, 420) +
        half(696, 426),
      '一人一半，再種下果核。明年見，梅子樹！',
      'They shared it and planted the stone. See you next year, plum tree!',
    ),
  ].map(shown),
};
