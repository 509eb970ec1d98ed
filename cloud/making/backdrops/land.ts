/*
 * Builds the outdoor scenes as SVG text, 1200 by 600, from the far distance to the front. The sky
 * comes first, then hills, and nearer hills after the trees, so that they cover the feet of the
 * trunks. Where a piece stands in the sum is therefore its depth.
 */
import { draw } from '../drawings';
import { box, ellipse, faded } from '../shapes';
import { cloud, flowers, hills, plumTree, stars, sun } from './nature';

/** What is in the sky, like a rainbow, stands behind the hills. */
export const meadow = (inTheSky = '') =>
  box(0, 0, 1200, 600, '#d3f0fb') +
  sun(850, 90, 44) +
  cloud(330, 100, 120) +
  cloud(640, 70, 80) +
  cloud(1070, 150, 110) +
  inTheSky +
  hills(350, 34, '#c4e9a9', 120) +
  plumTree(130, 372, 170) +
  plumTree(246, 376, 120) +
  plumTree(970, 372, 130) +
  plumTree(1105, 360, 170) +
  hills(420, 22, '#a5dc85', 20) +
  flowers(16, 450);

export const sky = () =>
  box(0, 0, 1200, 600, '#aee0f7') +
  sun(320, 110, 52) +
  cloud(560, 120, 120, '#e6f7fe') +
  cloud(980, 90, 150, '#e6f7fe') +
  cloud(160, 330, 130, '#e6f7fe');

const fronts = ['#f9d5a7', '#f6b8b8', '#c6dff5', '#d9ecc2', '#f5e2a8', '#dccdf0', '#f9d5a7'];

/**
 * place is the index in fronts and sets both position and height: house 2 starts at 342 and is 210
 * + 134 % 110 = 234 high. A house is 168 wide in a step of 176, which leaves a gap of 8.
 */
function front(colour: string, place: number): string {
  const [x, height] = [place * 176 - 10, 210 + ((place * 67) % 110)];
  // Counts two to a row: pane 3 is the right one in the second row. On the lowest house, 210 high,
  // the third row ends at 406, above the pavement at 424.
  const pane = (n: number) =>
    box(x + 34 + (n % 2) * 66, 448 - height + Math.floor(n / 2) * 64, 40, 40, '#ffffff', 8);
  return box(x, 420 - height, 168, height + 10, colour, 12) + [0, 1, 2, 3, 4, 5].map(pane).join('');
}

/**
 * The houses reach down to 430, so the pavement has to come after them to hide their lower edge.
 */
export const street = () =>
  box(0, 0, 1200, 600, '#d9f2fb') +
  cloud(420, 70, 90) +
  cloud(860, 60, 110) +
  fronts.map(front).join('') +
  box(0, 424, 1200, 40, '#e9e4dc') +
  box(0, 460, 1200, 140, '#8d97a8') +
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) => box(i * 160 + 20, 562, 84, 10, '#ffffff', 5)).join('');

export const rainy = () =>
  box(0, 0, 1200, 600, '#b9d3e4') +
  cloud(330, 80, 210, '#e6eef4') +
  cloud(620, 60, 240, '#d7e3ec') +
  cloud(930, 90, 220, '#e6eef4') +
  hills(370, 26, '#a8d3a0', 90) +
  plumTree(150, 396, 170) +
  plumTree(960, 396, 140) +
  hills(440, 12, '#8cc487', 10);

export const snowy = () =>
  box(0, 0, 1200, 600, '#c5dff2') +
  hills(350, 40, '#dcecf7', 40) +
  draw('evergreen-tree', 290, 300, 190) +
  draw('evergreen-tree', 930, 310, 220) +
  draw('evergreen-tree', 120, 330, 170) +
  hills(430, 18, '#f6fbff', 200);

export const night = () =>
  box(0, 0, 1200, 600, '#2b3a72') +
  stars(54, 340) +
  hills(390, 30, '#35508a', 100) +
  hills(450, 18, '#3f6a80', 10);

/**
 * The stars follow the faded clouds of colour and so shine in front of them.
 */
export const space = () =>
  box(0, 0, 1200, 600, '#2a2458') +
  faded(0.5, ellipse(420, 180, 380, 120, '#3b3276') + ellipse(930, 420, 300, 130, '#3b3276')) +
  stars(90);

/**
 * The tree stands between two ranges of hills, and the front one hides whatever of it reaches
 * lower.
 */
export const savanna = () =>
  box(0, 0, 1200, 600, '#ffe9bd') +
  sun(320, 130, 60) +
  hills(370, 26, '#f6cf86', 60) +
  draw('deciduous-tree', 290, 320, 170, { squash: 1.35 }) +
  hills(430, 14, '#e8b968', 180);

/**
 * The stem runs past both edges of the picture. x % 60 shifts its joints, so they don't line up
 * across the grove: at 250 they begin at 70, at 420 at 60.
 */
const bamboo = (x: number, width: number, colour: string) =>
  box(x, -10, width, 620, colour) +
  [0, 1, 2, 3, 4, 5].map((i) => box(x - 3, 60 + i * 104 + (x % 60), width + 6, 9, '#d6efb0', 4)).join('');

/**
 * Thin pale stems come first and thick darker ones over them, which makes the second row look
 * nearer.
 */
export const bambooGrove = () =>
  box(0, 0, 1200, 600, '#e3f5cf') +
  [60, 250, 420, 610, 800, 960, 1120].map((x) => bamboo(x, 24, '#bfe39a')).join('') +
  [130, 300, 880, 1040].map((x) => bamboo(x, 36, '#8fca6a')).join('') +
  hills(480, 16, '#a5dc85', 50);
