/*
 * Draws a moon landing that moves and a still picture of the planets. The landing runs on one
 * clock: the rocket comes down until the moment in landed, the cat steps out shortly after, and
 * the flag rises last. The cat's times are counted from landed, but those of the flag and of the
 * still picture are plain numbers and need changing by hand.
 */
import { space } from '../backdrops';
import { figure } from '../cast';
import { draw } from '../drawings';
import { face } from '../faces';
import { between, bounce, progress, swing } from '../motion';
import { box, circle, ellipse, faded, moved, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

const moonGround =
  ellipse(600, 700, 900, 210, '#e9e4f3') +
  ellipse(330, 560, 80, 14, '#cfc7e2') +
  ellipse(860, 570, 100, 16, '#cfc7e2') +
  ellipse(560, 590, 50, 8, '#cfc7e2');

const landed = 4.6;

function flame(seconds: number): string {
  // The curve reaches only halfway to its control point: with length 190 and no swing the tip is
  // at (92 + 190) / 2 = 141. The pale lick is narrower and shorter, so the orange one shows around
  // it.
  const lick = (width: number, length: number, colour: string) =>
    path(`M${-width} 92Q0 ${length + swing(seconds, 0.2, 16)} ${width} 92Z`, colour);
  return lick(26, 190, '#ff8257') + lick(14, 150, '#fff1b0');
}

function rocket(seconds: number): string {
  const way = progress(seconds, 0, landed);
  // Parts of the drawing in this orange are left unpainted, so the fire comes from flame, which
  // can be put out on landing.
  const ship = draw('rocket', 0, 0, 270, { turn: -45, dye: { '#ff8257': 'none' } });
  // A turn of 120 points the nose right and down along the flight; it shrinks to 0 so that the
  // rocket lands upright.
  return moved(
    between(way, 300, 720),
    between(way, 90, 400),
    (way < 1 ? flame(seconds) : '') + ship,
    between(way, 120, 0),
  );
}

const helmet =
  faded(0.28, circle(0, -136, 74, '#bfe6ff')) + stroke('M-40 -180Q-56 -160 -56 -136', '#ffffff', 7);
/**
 * The foot of the pole is at 0, 0, so scaling the flag from 0 makes it rise out of the ground.
 */
const flag =
  stroke('M0 0V-150', '#8d97a8', 7) + box(0, -150, 96, 60, '#56c244', 6) + draw('red-heart', 48, -120, 40);

/** Jumps high, as one does on the moon. */
function catOnTheMoon(seconds: number): string {
  // The cat stays away until 5.2, then walks from 660, close to the rocket at 720, to 450 by 6.4.
  if (seconds < landed + 0.6) return '';
  const out = progress(seconds, landed + 0.6, landed + 1.8);
  const suit = { top: '#ffffff', legs: '#dfe3ee', shoes: '#8d97a8', hands: '#dfe3ee', belly: '#bfe6ff' };
  return figure('cat', between(out, 660, 450), 560, 260, {
    up: bounce(seconds, 1.4, 50),
    looks: suit,
    arms: [120, 50],
    extra: helmet,
  });
}

export const spaceTravel: Topic[] = [
  {
    slug: 'moon',
    name: words('月球', '月球', 'The moon'),
    line: words(
      '三、二、一，出發！火箭飛到月球上去。',
      '三、二、一，出发！火箭飞到月球上去。',
      'Three, two, one, go! The rocket flies all the way to the moon.',
    ),
    stillAt: 7.5,
    scene: (seconds) =>
      space() +
      draw('globe-showing-asia-australia', 330, 150, 170) +
      moonGround +
      moved(300, 540, flag, 0, progress(seconds, 7, 7.4)) +
      rocket(seconds) +
      catOnTheMoon(seconds),
  },
  {
    slug: 'planets',
    name: words('行星', '行星', 'Planets'),
    line: words(
      '土星戴着大草帽，跟着太陽轉圈圈。',
      '土星戴着大草帽，跟着太阳转圈圈。',
      'Saturn wears a big round hat and dances around the sun.',
    ),
    scene: () =>
      space() +
      draw('sun-with-face', 300, 170, 260) +
      draw('ringed-planet', 660, 320, 360) +
      face(655, 330, 90, 10) +
      draw('globe-showing-asia-australia', 390, 450, 130) +
      circle(890, 120, 54, '#f2605c') +
      face(890, 124, 50) +
      circle(910, 490, 66, '#7fd0ee') +
      face(910, 494, 64),
  },
];
