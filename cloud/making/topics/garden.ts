/*
 * Builds two picture topics as strings of shapes, in which whatever is joined later is painted
 * over what came before. The sunflower scene keeps no state: cloud, seed, stem, leaves and flower
 * are worked out from the same clock, so their time spans have to be kept in step by hand. The
 * tree ignores the clock and is a still picture.
 */
import { cloud, meadow, plumTree } from '../backdrops';
import { draw, stand } from '../drawings';
import { face } from '../faces';
import { between, progress, swing } from '../motion';
import { circle, ellipse, moved, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

const ground = 540;

function rainCloud(seconds: number): string {
  // Two moves add up: in from 1250 to 600, then 700 further to the left, ending at -100. Drops and
  // face use the same x and so travel along.
  const x = between(progress(seconds, 1, 2.4), 1250, 600) - progress(seconds, 5, 7) * 700;
  if (seconds < 2.2 || seconds > 5.2) return cloud(x, 150, 230, '#e6eef4') + face(x - 8, 150, 80);
  // The remainder sends a drop back to the top: at second 3 drop 0 is at 210 + 780 % 300 = 390 and
  // drop 1 at 487. Drops stay above 510, short of the ground at 540.
  const drops = [-70, -24, 24, 70].map((aside, i) =>
    draw('droplet', x + aside, 210 + ((seconds * 260 + i * 97) % 300), 30),
  );
  return drops.join('') + cloud(x, 150, 230, '#e6eef4') + face(x - 8, 150, 80);
}

const leaf = (x: number, y: number, side: number, size: number) =>
  size > 0
    ? moved(x, y, path(`M0 0Q${side * 40} -50 ${side * 96} -22Q${side * 60} 20 0 0Z`, '#57a845'), 0, size)
    : '';

/**
 * An even count lets the two yellows alternate all the way round, with no equal neighbours where
 * petal 13 meets petal 0.
 */
const petals = Array.from({ length: 14 }, (_, i) =>
  moved(0, 0, ellipse(0, -84, 22, 44, i % 2 ? '#ffd34d' : '#ffc02e'), (i * 360) / 14),
).join('');
const flowerHead = petals + circle(0, 0, 62, '#8c5543') + circle(0, 0, 52, '#a56953') + face(0, 0, 84);

/** Seed, rain, leaf by leaf, and at last the flower opens its eyes. */
function growing(seconds: number): string {
  const height = progress(seconds, 2.6, 7.6) * 300;
  // Scaled by the height, so that a young stem hardly sways and the full 8 is reached at 300.
  const sway = swing(seconds, 3, 8) * (height / 300);
  const open = progress(seconds, 7, 8.4);
  const top = { x: 600 + sway, y: ground - height };
  const stem =
    height > 4
      ? stroke(`M600 ${ground}Q${600 - sway} ${ground - height / 2} ${top.x} ${top.y}`, '#57a845', 14)
      : '';
  // The bud stays until the flower is fully open, so the stem has a tip while the flower is still
  // small.
  const bud = height > 20 && open < 1 ? ellipse(top.x, top.y - 8, 16, 22, '#7bc25f') : '';
  const seed = moved(
    600,
    ground - 14 - (1 - progress(seconds, 0.2, 1)) * 420,
    ellipse(0, 0, 13, 20, '#5a4037'),
    20,
  );
  return (
    (seconds < 3 ? seed : '') +
    ellipse(600, ground + 14, 130, 30, '#8a5a3c') +
    stem +
    leaf(600, ground - 60, -1, progress(seconds, 4, 5.2)) +
    leaf(600, ground - 100, 1, progress(seconds, 4.8, 6)) +
    bud +
    (open ? moved(top.x, top.y, flowerHead, sway, open * 1.1) : '')
  );
}

export const garden: Topic[] = [
  {
    slug: 'sunflower',
    name: words('向日葵', '向日葵', 'Sunflower'),
    line: words(
      '小種子喝飽水，越來越高，變成向日葵！',
      '小种子喝饱水，越来越高，变成向日葵！',
      'A little seed drinks its water and grows into a sunflower.',
    ),
    stillAt: 9.4,
    // The picture is taken at 9.4, after the flower has finished opening at 8.4 and the cloud has
    // gone at 7.
    scene: (seconds) =>
      meadow() +
      rainCloud(seconds) +
      stand('snail', 860, 560, 120) +
      draw('lady-beetle', 330, 520 - swing(seconds, 5, 6), 80, { turn: 60 }) +
      growing(seconds),
  },
  {
    slug: 'tree',
    name: words('大樹', '大树', 'The big tree'),
    line: words(
      '大樹是一座高樓，住着小鳥、松鼠和貓頭鷹。',
      '大树是一座高楼，住着小鸟、松鼠和猫头鹰。',
      'A tree is a tall house for birds, squirrels and a sleepy owl.',
    ),
    scene: () =>
      meadow() +
      plumTree(600, 560, 540) +
      ellipse(600, 290, 60, 66, '#3f7f33') +
      draw('owl', 600, 292, 116) +
      draw('nest-with-eggs', 714, 370, 110) +
      draw('bird', 470, 170, 90) +
      stand('chipmunk', 760, 570, 150) +
      stand('hedgehog', 400, 575, 130, { flip: true }),
  },
];
