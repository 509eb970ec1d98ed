/*
 * Holds four weather topics, each a scene of a backdrop with figures and drawings placed upon it.
 * Only the rain uses the clock, which its puddles, jumps and splashes share so that they stay
 * together. The others are still pictures, whose parts are fitted to one another by fixed
 * coordinates.
 */
import { cloud, meadow, rainy, snowy } from '../backdrops';
import { figure } from '../cast';
import { draw, stand } from '../drawings';
import { bounce, swing } from '../motion';
import { puddle, rain, splashes, umbrella } from '../rain';
import { circle, scattered, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

/**
 * Full discs, each 25 smaller than the one before, from 350 down to 225, so that a ring of each
 * colour stays visible. The pale disc of 200 covers the middle.
 */
const rainbow =
  ['#f2605c', '#f7a35c', '#ffd94f', '#7bcf6a', '#5db5ea', '#a273c9']
    .map((colour, i) => circle(600, 430, 350 - i * 25, colour))
    .join('') + circle(600, 430, 200, '#d3f0fb');

export const weather: Topic[] = [
  {
    slug: 'rain',
    name: words('下雨', '下雨', 'Rain'),
    line: words(
      '滴答滴答下雨了，穿上水鞋踩水窪！',
      '滴答滴答下雨了，穿上雨鞋踩水洼！',
      'Drip, drop! Put on your boots and jump in the puddles.',
    ),
    stillAt: 0.3,
    // The duck, its puddle and its splashes all run half a second ahead of the child's, so the two
    // jump in turn. Change the 0.5 in one place and the duck splashes at the wrong moment.
    // Splashes are joined last to appear in front of the jumpers.
    scene: (seconds) =>
      rainy() +
      puddle(440, seconds) +
      puddle(810, seconds + 0.5) +
      rain(seconds) +
      figure('yan', 440, 548, 340, { arms: [60, 122], extra: umbrella, up: bounce(seconds, 1, 46) }) +
      stand('duck', 810, 548, 220, { turn: swing(seconds, 2, 4), up: bounce(seconds + 0.5, 1, 36) }) +
      splashes(440, seconds) +
      splashes(810, seconds + 0.5),
  },
  {
    slug: 'rainbow',
    name: words('彩虹', '彩虹', 'Rainbow'),
    line: words(
      '雨停了，太陽出來了，天上有一道彩虹橋！',
      '雨停了，太阳出来了，天上有一座彩虹桥！',
      'The rain stops, the sun peeks out, and there it is: a rainbow!',
    ),
    // The rainbow goes into the backdrop as an argument: its discs reach down to 780 and would
    // cover the meadow if they were joined after it.
    scene: () =>
      meadow(rainbow) +
      cloud(290, 350, 170) +
      cloud(920, 350, 170) +
      figure('cat', 490, 570, 270, { arms: [120, 60] }) +
      figure('dog', 710, 570, 270, { arms: [60, 120] }),
  },
  {
    slug: 'snow',
    name: words('下雪', '下雪', 'Snow'),
    line: words(
      '滾一個大雪球，再滾一個小雪球，雪人笑了！',
      '滚一个大雪球，再滚一个小雪球，雪人笑了！',
      'Roll one big ball, roll one small ball, and the snowman smiles.',
    ),
    // The points are stretched from shares to the picture's size, and z makes some flakes bigger:
    // 0 gives a radius of 4 and 1 gives 9.
    scene: () =>
      snowy() +
      stand('snowman-without-snow', 610, 560, 390) +
      stand('penguin', 350, 560, 190) +
      stand('sled', 870, 565, 180) +
      scattered(44, 9)
        .map(({ x, y, z }) => circle(x * 1200, y * 560, 4 + z * 5, '#ffffff'))
        .join(''),
  },
  {
    slug: 'wind',
    name: words('颳風', '刮风', 'Wind'),
    line: words(
      '風來了，呼呼呼！抓緊線，風箏飛高啦！',
      '风来了，呼呼呼！抓紧线，风筝飞高啦！',
      'Whoo goes the wind! Hold on tight, the kite is flying high.',
    ),
    // The string runs from the child's hand to the kite by fixed numbers, so it must be changed
    // when either moves. Both are painted after it and cover its ends.
    scene: () =>
      meadow() +
      stroke('M230 200q80 -40 150 0t70 -50M500 330q60 -26 110 0t50 -40', '#ffffff', 9) +
      stroke('M502 422Q600 390 664 250', '#8d97a8', 3) +
      draw('kite', 730, 180, 250, { flip: true }) +
      figure('kit', 420, 566, 320, { arms: [40, 105], step: 1, turn: -4 }) +
      draw('leaf-fluttering-in-wind', 800, 430, 100),
  },
];
