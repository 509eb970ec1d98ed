/*
 * Gives each animal topic its slug, its name and line in three wordings, and a scene that joins
 * picture parts into one string. The order of the parts is the order of painting, so backdrops
 * come first and whatever should lie in front comes last. Only the frog's scene depends on the
 * seconds; its leaves, splash and dive share the same times and places. The other scenes give the
 * same picture at any moment.
 */
import { bambooGrove, lilyPad, meadow, pond, rainy, reeds, savanna } from '../backdrops';
import { figure } from '../cast';
import { draw, stand } from '../drawings';
import { smile } from '../faces';
import { leap, progress, swing } from '../motion';
import { circle, cut, ellipse, faded, moved, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

/**
 * The second at which the frog meets the water. The last pad, the splash and the frog's return are
 * timed from it.
 */
const dive = 7.6;
/**
 * Stops of the frog with their times, in rising order. The first three lie on drawn leaves, the
 * fourth on open water at (690, 430), where the splash is drawn too.
 */
const pads = [
  { at: 0, x: 330, y: 470 },
  { at: 3.2, x: 590, y: 520 },
  { at: 5.4, x: 850, y: 460 },
  { at: dive, x: 690, y: 430 },
];

/**
 * The ring of water widens while five drops fly apart, rise and fall back, from 0.1 seconds before
 * the dive to 0.8 after it.
 */
function splash(seconds: number): string {
  const part = progress(seconds, dive - 0.1, dive + 0.8);
  // Without this the ring, which has a size even at 0, would be seen before and after the splash.
  if (part === 0 || part === 1) return '';
  // Middle drops fly highest: at half time the one with x 0 is 120 above 425, while the one with x
  // 70 is only 50 above it and has moved out to 795.
  const drops = [-70, -35, 0, 35, 70].map((x) =>
    draw('droplet', 690 + x * (1 + part), 425 - Math.sin(part * Math.PI) * (120 - Math.abs(x)), 36),
  );
  return faded(0.6, ellipse(690, 430, 60 + part * 90, 14 + part * 12, '#e3f7fb')) + drops.join('');
}

/** Hops over the leaves, dives, and looks out of the water. */
function frog(seconds: number): string {
  const { x, y, up } = leap(seconds, pads, 170);
  const size = 200;
  // The pad's y is where the frog sits, so its drawing is placed 0.38 × 200 = 76 higher. The
  // higher the leap, the less squash is left.
  if (seconds < dive) return draw('frog', x, y - size * 0.38, size, { squash: 1 - up * 0.14 });
  // The frog stays under for 0.9 seconds, then comes up by 110 within 0.6 seconds.
  const rise = progress(seconds, dive + 0.9, dive + 1.5) * 110;
  // The cut ends at 250 + 190 = 440, the height of the ellipse laid over it, so whatever is below
  // the water line stays hidden while the frog rises.
  return cut(580, 250, 220, 190, draw('frog', 690, 545 - rise, size)) + ellipse(690, 440, 110, 12, '#a9e2f2');
}

/**
 * Drawn around its own origin, the point where it is gripped, so that it can be moved to a hand
 * and tilted there.
 */
const bambooStalk =
  stroke('M0 70V-64', '#6fb14c', 9) +
  path(
    'M0 -42Q34 -68 46 -40Q20 -28 0 -42M0 -14Q-30 -40 -40 -14Q-20 0 0 -14M0 16Q30 -10 42 12Q18 28 0 16',
    '#57983c',
  );

/**
 * Drawn in places of the stage, not of the elephant: whoever moves or resizes the elephant must
 * move the water too.
 */
const shower =
  stroke('M452 470Q350 330 470 200Q540 130 620 150', '#8fd3ec', 20) +
  [
    [680, 130],
    [740, 150],
    [670, 74],
    [590, 86],
    [380, 230],
  ]
    .map(([x, y]) => draw('droplet', x, y, 36))
    .join('');

/**
 * The second wording is more than the first in other characters: the ducks' 游水 becomes 游泳, and the
 * quotation marks differ as well. The frog's stillAt of 3.6 lies well before the splash, which
 * begins at 7.5.
 */
export const animals: Topic[] = [
  {
    slug: 'frog',
    name: words('青蛙', '青蛙', 'Frog'),
    line: words(
      '小青蛙跳呀跳，撲通一聲跳進水裏！',
      '小青蛙跳呀跳，扑通一声跳进水里！',
      'Hop, hop, splash! The little frog jumps into the pond.',
    ),
    stillAt: 3.6,
    // The leaves repeat the places of the first three pads and must move with them, or the frog
    // lands beside its leaf. The splash comes before the frog, so it lies behind it.
    scene: (seconds) =>
      pond() +
      reeds(250, 420, 190) +
      reeds(965, 400, 170) +
      lilyPad(330, 470, 190) +
      lilyPad(850, 460, 190) +
      lilyPad(590, 520, 250) +
      draw('lotus', 440, 420 + swing(seconds, 4, 4), 90) +
      draw('butterfly', 760 + swing(seconds, 6, 60), 210 + swing(seconds, 3, 26), 90, {
        turn: 18 + swing(seconds, 1, 8),
      }) +
      splash(seconds) +
      frog(seconds),
  },
  {
    slug: 'rabbit',
    name: words('兔子', '兔子', 'Rabbit'),
    line: words(
      '兔子的耳朵長長的，連你偷笑也聽得見！',
      '兔子的耳朵长长的，连你偷笑也听得见！',
      'With ears this long, Rabbit can even hear you smile.',
    ),
    // The carrot in the extra is placed from the figure, not from the stage, and so goes where the
    // rabbit goes.
    scene: () =>
      meadow() +
      [280, 390, 850, 950]
        .map((x, i) => stand('carrot', x, 510 + (i % 2) * 40, 116, { turn: -45 }))
        .join('') +
      figure('rabbit', 600, 560, 420, {
        arms: [125, 100],
        extra: draw('carrot', 76, -76, 56, { turn: -40 }),
      }),
  },
  {
    slug: 'elephant',
    name: words('大象', '大象', 'Elephant'),
    line: words(
      '大象用長鼻子洗澡，嘩啦嘩啦，真涼快！',
      '大象用长鼻子洗澡，哗啦哗啦，真凉快！',
      'Whoosh! Elephant takes a shower with its own long nose.',
    ),
    scene: () =>
      savanna() +
      ellipse(400, 548, 190, 34, '#74c8e4') +
      ellipse(400, 544, 140, 20, '#a9e2f2') +
      stand('elephant', 640, 550, 400) +
      shower +
      draw('bird', 860, 220, 90, { flip: true }),
  },
  {
    slug: 'panda',
    name: words('熊貓', '熊猫', 'Panda'),
    line: words(
      '咔嚓咔嚓！熊貓早餐、午餐、晚餐都吃竹子。',
      '咔嚓咔嚓！熊猫早餐、午餐、晚餐都吃竹子。',
      'Crunch, crunch! Panda has bamboo for breakfast, lunch and dinner.',
    ),
    // The stalk is handed over as the figure's extra, in the figure's own units, at a tilt of 18.
    scene: () =>
      bambooGrove() +
      stand('herb', 330, 570, 130) +
      stand('herb', 900, 560, 110, { flip: true }) +
      figure('panda', 580, 570, 450, { arms: [60, 80], extra: moved(66, -62, bambooStalk, 18) }),
  },
  {
    slug: 'ducks',
    name: words('鴨子', '鸭子', 'Ducks'),
    line: words(
      '一、二、三！三隻小鴨跟着媽媽去游水。',
      '一、二、三！三只小鸭跟着妈妈去游泳。',
      'One, two, three! Three ducklings swim after their mum.',
    ),
    // An ellipse of water over the lower edge of each bird makes it swim. It must follow the bird:
    // the second duckling is at 484 and its water at 534, both 14 lower than for the first.
    scene: () =>
      pond() +
      reeds(240, 410, 180) +
      lilyPad(890, 390, 130) +
      draw('duck', 420, 396, 270) +
      ellipse(420, 506, 170, 16, '#a9e2f2') +
      [630, 764, 898]
        .map(
          (x, i) =>
            draw('baby-chick', x, 470 + (i % 2) * 14, 120) +
            ellipse(x, 520 + (i % 2) * 14, 70, 14, '#a9e2f2'),
        )
        .join(''),
  },
  {
    slug: 'butterfly',
    name: words('蝴蝶', '蝴蝶', 'Butterfly'),
    line: words(
      '毛毛蟲睡了長長的一覺，醒來變成蝴蝶了！',
      '毛毛虫睡了长长的一觉，醒来变成蝴蝶了！',
      'The caterpillar took a long nap and woke up as a butterfly!',
    ),
    scene: () =>
      meadow() +
      stand('tulip', 310, 560, 230) +
      stand('blossom', 810, 540, 210) +
      stand('hibiscus', 910, 570, 170) +
      stand('rose', 420, 580, 180) +
      draw('butterfly', 610, 260, 300, { turn: 14 }) +
      draw('bug', 620, 520, 130),
  },
  {
    slug: 'snail',
    name: words('蝸牛', '蜗牛', 'Snail'),
    line: words(
      '蝸牛背着小房子去散步，慢慢走，不着急。',
      '蜗牛背着小房子去散步，慢慢走，不着急。',
      'Snail takes its house along for a walk. Slowly, slowly, no hurry.',
    ),
    // Smile and cheek are laid on the snail by hand in places of the stage, so they must come
    // after it and move with it.
    scene: () =>
      rainy() +
      stand('mushroom', 860, 540, 240) +
      stand('mushroom', 960, 565, 130) +
      stand('herb', 280, 570, 170) +
      stand('snail', 570, 570, 350) +
      smile(446, 370, 30) +
      circle(424, 362, 9, '#ff8f8f') +
      [300, 400, 700, 790].map((x, i) => draw('droplet', x, 190 + (i % 2) * 60, 34)).join(''),
  },
  {
    slug: 'chick',
    name: words('小雞', '小鸡', 'Chick'),
    line: words(
      '咔嚓！蛋殼裏鑽出一隻小雞：「早晨！」',
      '咔嚓！蛋壳里钻出一只小鸡：“早上好！”',
      'Crack! A chick pops out of the egg and says good morning.',
    ),
    // The light ellipse lies 12 higher on a larger dark one, which leaves a darker rim like that
    // of a nest; the egg and the hatching chick are painted into it.
    scene: () =>
      meadow() +
      stand('rooster', 330, 530, 250, { flip: true }) +
      ellipse(640, 558, 200, 34, '#d9a75f') +
      ellipse(640, 546, 180, 26, '#f0c987') +
      draw('hatching-chick', 620, 430, 250) +
      draw('egg', 770, 490, 110, { turn: 14 }) +
      stand('front-facing-baby-chick', 900, 570, 130),
  },
];
