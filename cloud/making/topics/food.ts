/*
 * Holds the food topics and the dishes drawn for them. Only the dim sum moves: the seconds set how
 * far the lid is open, and that in turn drives the steam and lets the dumplings bob. The other
 * scenes give the same picture at any moment. Parts are painted in the order in which they are
 * joined, which is how things hide in a basket, stand behind a table or hang out of a bowl.
 */
import { beach, kitchen, table } from '../backdrops';
import { figure } from '../cast';
import { draw } from '../drawings';
import { smile } from '../faces';
import { bounce, progress, swing } from '../motion';
import { box, circle, ellipse, faded, moved, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

const steam = (x: number, y: number, seconds: number, strength = 1) =>
  [-50, 0, 50]
    .map((aside, i) => {
      // Runs from 0 to 1 in two seconds and starts over, a third apart for the three wisps: 0,
      // 0.33 and 0.67 at the start.
      const drift = (seconds * 0.5 + i / 3) % 1;
      const wisp = stroke(`M${x + aside} ${y - drift * 70}q-16 -22 0 -44t0 -44`, '#ffffff', 13);
      // The sine is 0 at both ends of the drift, so nobody sees a wisp jump back down.
      return faded(Math.sin(drift * Math.PI) * 0.9 * strength, wisp);
    })
    .join('');

/**
 * The origin is the middle of the flat bottom, and the top is 62 above it.
 */
const dumpling = (x: number, y: number, dough: string) =>
  moved(
    x,
    y,
    path('M-42 0Q-46 -46 0 -62Q46 -46 42 0Z', dough) +
      stroke('M-22 -44Q-12 -36 -12 -30M0 -58V-38M22 -44Q12 -36 12 -30', '#e0c39c', 4) +
      circle(-13, -18, 4, '#5a4037') +
      circle(13, -18, 4, '#5a4037') +
      smile(0, -13, 14),
  );

const basket =
  box(410, 416, 380, 84, '#d9a75f', 16) +
  box(410, 440, 380, 12, '#b98546') +
  box(410, 474, 380, 12, '#b98546') +
  stroke('M480 418v80M600 418v80M720 418v80', '#c79350', 5);

/**
 * The origin is the middle of the lower edge, around which the lid tilts.
 */
const lid =
  path('M-200 0Q-180 -66 0 -70Q180 -66 200 0Z', '#e8bd7c') +
  stroke('M-150 -16Q0 -60 150 -16M-110 -40Q0 -20 110 -40', '#c79350', 6) +
  box(-26, -92, 52, 26, '#b98546', 12);

/** The lid lifts, and one dumpling after the other looks out. */
function dimSum(seconds: number): string {
  const open = progress(seconds, 1.6, 2.6);
  const dumplings = ['#fff6e6', '#ffe3ea', '#fff6e6', '#e6f5d8'].map((dough, i) => {
    // Each dumpling starts 0.25 seconds after the one before, so the fourth rises from 2.75 to
    // 3.25 seconds. Multiplying the bounce by open keeps them still under a closed lid.
    const peek =
      progress(seconds, 2 + i * 0.25, 2.5 + i * 0.25) * 34 + open * bounce(seconds + i * 0.4, 1.2, 14);
    return dumpling(470 + i * 87, 446 - peek, dough);
  });
  // Closed, the lid sits at (600, 420), near the basket's upper edge at 416; open, it hangs at
  // (790, 310), tilted by 34 and swaying.
  const aside = moved(600 + open * 190, 420 - open * 110 + open * swing(seconds, 3, 5), lid, open * 34);
  // Unraised dumplings reach up to 384, above the basket's edge, so the lid must come last to hide
  // them. The basket covers their lower parts.
  return dumplings.join('') + basket + steam(560, 330, seconds, open) + aside;
}

const star = path('M0 -48L13 -16L47 -14L20 7L30 40L0 21L-30 40L-20 7L-47 -14L-13 -16Z', '#f3d98f');
/**
 * One pip, 24 above the middle, is turned in steps of 72 degrees, so that each lies in a point of
 * the star.
 */
const pips = [0, 72, 144, 216, 288]
  .map((turn) => moved(0, 0, ellipse(0, -24, 5, 10, '#7a4a2b'), turn))
  .join('');

/** Cut across: the pips lie in a star. */
const appleHalf =
  circle(0, 0, 118, '#f2494b') + circle(0, 0, 104, '#fff5d6') + moved(0, 0, star + pips, 0, 1.35);

const bowl =
  path('M450 440H750Q744 560 640 570H560Q456 560 450 440Z', '#f2494b') +
  box(436, 428, 328, 24, '#ff8687', 12) +
  box(548, 566, 104, 16, '#c9352f', 6);

/** From the bowl to the mouth. */
const noodles =
  stroke(
    'M560 434Q556 350 588 292M586 434Q592 360 598 294M614 434Q606 360 606 294M640 434Q646 350 614 292',
    '#ffd87a',
    9,
  ) +
  path('M462 430Q520 396 600 404Q690 396 738 430Z', '#ffd87a') +
  stroke('M490 424q40 -16 80 -4M620 420q50 -16 88 4', '#e8b84f', 5);

export const food: Topic[] = [
  {
    slug: 'dim-sum',
    name: words('點心', '点心', 'Dim sum'),
    line: words(
      '打開蒸籠看一看，熱騰騰的點心來啦！',
      '打开蒸笼看一看，热腾腾的点心来啦！',
      'Lift the lid and look: hot, steamy dim sum for everyone!',
    ),
    stillAt: 4,
    // By the still picture at 4 seconds the lid is off, at 2.6, and the last dumpling has risen,
    // at 3.25.
    scene: (seconds) =>
      kitchen() +
      table() +
      draw('teapot', 310, 420, 160) +
      draw('teacup-without-handle', 910, 470, 110) +
      dimSum(seconds),
  },
  {
    slug: 'apple',
    name: words('蘋果', '苹果', 'Apple'),
    line: words(
      '把蘋果橫着切開，裏面藏着一顆小星星！',
      '把苹果横着切开，里面藏着一颗小星星！',
      'Cut an apple across the middle: there is a star inside!',
    ),
    // The plate is two ellipses, the grey one within the white, and has to come before the apple
    // and its half.
    scene: () =>
      kitchen() +
      table('#a9d8f0') +
      ellipse(600, 520, 350, 54, '#ffffff') +
      ellipse(600, 512, 290, 38, '#e9f1f6') +
      draw('red-apple', 450, 384, 270) +
      moved(730, 396, appleHalf),
  },
  {
    slug: 'watermelon',
    name: words('西瓜', '西瓜', 'Watermelon'),
    line: words(
      '夏天吃西瓜，咬一口，涼到小腳趾！',
      '夏天吃西瓜，咬一口，凉到小脚趾！',
      'One bite of watermelon and even your toes feel cool.',
    ),
    // The melon follows both children, so it lies over the arms that hold it.
    scene: () =>
      beach() +
      figure('lok', 390, 570, 350, { arms: [60, 110] }) +
      figure('mei', 830, 570, 350, { arms: [110, 60] }) +
      draw('watermelon', 610, 400, 290, { turn: 12 }),
  },
  {
    slug: 'noodles',
    name: words('麵條', '面条', 'Noodles'),
    line: words(
      '長長的麵條，呼嚕呼嚕，吸進嘴裏去！',
      '长长的面条，呼噜呼噜，吸进嘴里去！',
      'Long, long noodles. Slurp! And they are gone.',
    ),
    // The noodles must come after the bear, whose mouth they reach, and before the bowl, whose rim
    // from 428 to 452 covers their lower ends.
    scene: () =>
      kitchen() +
      figure('bear', 600, 590, 500, { arms: [70, 70] }) +
      table('#ffd98a') +
      noodles +
      bowl +
      draw('broccoli', 330, 480, 120) +
      draw('carrot', 870, 480, 120),
  },
];
