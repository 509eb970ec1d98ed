/*
 * Paints whole stages of 1200 by 600 with water in them, each as one string from the farthest
 * layer to the nearest. Every layer of hills fills the stage down to its lower edge, so the tops
 * must go down the screen in the order of painting, or a later layer would hide an earlier one.
 * The sea's front waves are separate, which lets a scene put swimmers between them and the
 * backdrop. Those two layers slide against each other by up to 40 every 6 seconds, and their
 * shifts stay between 20 and 190, so the left edge remains covered.
 */
import { draw } from '../drawings';
import { swing } from '../motion';
import { box, circle, faded, path, scattered, stroke } from '../shapes';
import { bubbles, cloud, hills, sun } from './nature';

/**
 * The first two layers of hills are land; from 330 downwards the colours turn to water, with
 * flatter waves.
 */
export const pond = () =>
  box(0, 0, 1200, 600, '#d3f0fb') +
  sun(860, 84, 42) +
  cloud(360, 90, 120) +
  cloud(1020, 140, 90) +
  hills(220, 24, '#c4e9a9', 80) +
  hills(270, 14, '#a5dc85', 240) +
  hills(330, 6, '#8fd6ec', 40) +
  hills(430, 6, '#74c8e4', 190) +
  hills(530, 6, '#5ab8da', 90);

export const sea = () =>
  box(0, 0, 1200, 600, '#cdeefb') +
  sun(330, 96, 46) +
  cloud(620, 80, 110) +
  cloud(1010, 110, 130) +
  hills(320, 8, '#7fd0ee', 60);

/** The waves before whatever swims in the sea. */
export const waves = (seconds = 0) =>
  hills(430, 10, '#55b6e3', 150 + swing(seconds, 6, 40)) +
  hills(520, 10, '#3a9bd3', 60 - swing(seconds, 6, 40));

/**
 * The second curve mirrors the first, so the weed bends left and then right. With a height of 230
 * it goes from 570 over 455 to 340. Its foot at 570 is below the sand, which is painted later and
 * hides it.
 */
const weed = (x: number, height: number, colour: string) =>
  stroke(`M${x} 570q-22 ${-height / 4} 0 ${-height / 2}t0 ${-height / 2}`, colour, 14);

/**
 * Three beams, each 120 wider at the bottom than at the top. They are opaque here and made faint
 * where they are used.
 */
const lightFromAbove = path(
  'M180 0H300L180 600H-60ZM560 0H720L700 600H420ZM960 0H1060L1180 600H960Z',
  '#d9f6ff',
);

export const underwater = () =>
  box(0, 0, 1200, 600, '#5cc3e6') +
  faded(0.25, lightFromAbove) +
  hills(470, 26, '#3fa9d4', 100) +
  weed(130, 230, '#3f9f7a') +
  weed(176, 150, '#57b98a') +
  weed(950, 170, '#57b98a') +
  weed(985, 260, '#3f9f7a') +
  weed(1060, 290, '#3f9f7a') +
  hills(545, 12, '#f5dfa6', 40) +
  draw('coral', 262, 510, 130) +
  bubbles(930, 250) +
  bubbles(250, 200, 0.8);

/**
 * The foam at 372 and the sand at 384 share height and shift, so an even strip of 12 stays visible
 * along the shore. The grains start at 420, below the highest and lowest edge of the sand.
 */
export const beach = () =>
  box(0, 0, 1200, 600, '#cdeefb') +
  sun(840, 90, 46) +
  cloud(470, 90, 120) +
  cloud(1080, 130, 80) +
  hills(230, 3, '#55b6e3', 40) +
  hills(300, 6, '#7fd0ee', 160) +
  hills(372, 8, '#e3f7fb', 30) +
  hills(384, 8, '#f8e3ae', 30) +
  draw('palm-tree', 252, 280, 270) +
  scattered(26, 3)
    .map(({ x, y }) => circle(x * 1200, 420 + y * 170, 3, '#e8c987'))
    .join('');
