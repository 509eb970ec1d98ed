/*
 * Holds the sea topics, each a scene that joins a backdrop, ready drawings and a few shapes of its
 * own. Only the whale uses the clock: boat, dove, whale, fountain and waves all take the same
 * second. In the other scenes smiles and cheeks are placed by hand over a drawing, so they have to
 * be moved together with it.
 */
import { beach, bubbles, sea, underwater, waves } from '../backdrops';
import { draw, stand } from '../drawings';
import { smile } from '../faces';
import { progress, swing } from '../motion';
import { circle, moved, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

const jet = (side: number) =>
  stroke(`M0 0Q${side * 4} -84 ${side * 50} -88Q${side * 88} -88 ${side * 90} -44`, '#7fcdf0', 22);

/** Rises, stands for two seconds and falls, every five seconds. */
function fountain(seconds: number): string {
  // The first factor opens the fountain and the second closes it: at second 3 they give 1 * (1 -
  // 0) = 1, and from 4.6 to the end of the round the product is 0.
  const power = progress(seconds % 5, 1.4, 2) * (1 - progress(seconds % 5, 4, 4.6));
  const drops =
    circle(-104, -10, 10, '#7fcdf0') + circle(104, -14, 10, '#7fcdf0') + circle(0, -124, 11, '#7fcdf0');
  // Power is the size of the whole fountain, which therefore grows out of its origin; at 0 no
  // markup is written.
  return power ? moved(0, 0, jet(-1) + jet(1) + stroke('M0 6V-92', '#a9e0f7', 20) + drops, 0, power) : '';
}

/**
 * The fountain sits inside the whale's own group, at -50, -60 from its middle, so it bobs and
 * tilts with the whale.
 */
const whale = (seconds: number) =>
  moved(
    590,
    390 + swing(seconds, 5, 12),
    draw('whale', 0, 0, 350) + moved(-50, -60, fountain(seconds)) + circle(-40, 42, 13, '#ff9fb0'),
    swing(seconds, 5, 3, 1),
  );

/**
 * Drawn around 0, 0, so that each beach can place, turn and size it through moved.
 */
const starfish = path('M0 -34L10 -10L36 -8L16 8L23 34L0 20L-23 34L-16 8L-36 -8L-10 -10Z', '#ff9d5c');

/**
 * Maps colours of the drawing to new ones. It is a whole options object, so it can be passed as it
 * is or spread beside flip.
 */
const pinkFish = { dye: { '#00a6ed': '#ff8fb3', '#0074ba': '#d9557f' } };

export const creaturesOfTheSea: Topic[] = [
  {
    slug: 'whale',
    name: words('鯨魚', '鲸鱼', 'Whale'),
    line: words(
      '鯨魚噴水啦，好像大海裏的噴泉！',
      '鲸鱼喷水啦，好像大海里的喷泉！',
      'Whoosh! The whale is a fountain in the middle of the sea.',
    ),
    stillAt: 3,
    // Boat and dove move evenly with no end: at second 3, when the picture is taken, they are at
    // 890 and 348 and the fountain is at full height. The waves come last to lie in front of the
    // whale.
    scene: (seconds) =>
      sea() +
      draw('sailboat', 920 - seconds * 10, 290 + swing(seconds, 3, 4), 120) +
      draw('dove', 300 + seconds * 16, 200 + swing(seconds, 2, 14), 84, { flip: true }) +
      whale(seconds) +
      waves(seconds),
  },
  {
    slug: 'fish',
    name: words('小魚', '小鱼', 'Fish'),
    line: words(
      '小魚睡覺也睜着眼睛，你做得到嗎？',
      '小鱼睡觉也睁着眼睛，你做得到吗？',
      'Fish sleep with their eyes wide open. Can you?',
    ),
    scene: () =>
      underwater() +
      draw('tropical-fish', 570, 290, 290, { flip: true }) +
      draw('fish', 850, 160, 140, pinkFish) +
      draw('blowfish', 810, 430, 160, { flip: true }) +
      draw('fish', 350, 140, 110, { flip: true, ...pinkFish }) +
      draw('fish', 300, 330, 80, { flip: true, ...pinkFish }) +
      bubbles(750, 250, 1.2),
  },
  {
    slug: 'octopus',
    name: words('八爪魚', '章鱼', 'Octopus'),
    line: words(
      '八爪魚有八隻手，一次可以抱抱八個朋友！',
      '章鱼有八只手，一次可以抱抱八个朋友！',
      'Eight arms! Octopus can hug eight friends at once.',
    ),
    // The cheeks lie 80 to either side of the octopus's x of 600; change one and the others must
    // follow.
    scene: () =>
      underwater() +
      draw('octopus', 600, 320, 400) +
      smile(600, 330, 54) +
      circle(520, 336, 16, '#ff5f5f') +
      circle(680, 336, 16, '#ff5f5f') +
      draw('spiral-shell', 850, 520, 110) +
      draw('fish', 340, 250, 120, { flip: true, ...pinkFish }) +
      draw('tropical-fish', 870, 220, 130),
  },
  {
    slug: 'crab',
    name: words('螃蟹', '螃蟹', 'Crab'),
    line: words(
      '螃蟹橫着走路，還會舉起鉗子跟你打招呼。',
      '螃蟹横着走路，还会举起钳子跟你打招呼。',
      'Crab walks sideways and waves its claws to say hello.',
    ),
    scene: () =>
      beach() +
      stand('crab', 590, 570, 330) +
      smile(590, 440, 56) +
      draw('spiral-shell', 870, 520, 120, { turn: -12 }) +
      draw('bucket', 330, 480, 150) +
      moved(880, 416, starfish, 12, 1.1),
  },
  {
    slug: 'turtle',
    name: words('海龜', '海龟', 'Sea turtle'),
    line: words(
      '海龜寶寶在沙灘上出生，馬上跑向大海！',
      '海龟宝宝在沙滩上出生，马上跑向大海！',
      'Baby turtles hatch in the sand and race to the sea.',
    ),
    scene: () =>
      beach() +
      stand('turtle', 480, 560, 350) +
      stand('turtle', 760, 480, 140) +
      stand('turtle', 890, 560, 140) +
      draw('egg', 950, 450, 56, { turn: 30 }) +
      moved(300, 440, starfish, -10, 0.8),
  },
];
