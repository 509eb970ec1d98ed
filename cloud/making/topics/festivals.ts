/*
 * Holds the festival topics, with the lanterns, the boat and the red packets that their scenes
 * need. Only the moon festival moves: its scene passes the seconds on to the walkers, who pass
 * them on to their lanterns. Things held in a hand are drawn in the units of the figure and handed
 * to it as an extra, so they move along with it; everything else has its place on the stage. Parts
 * are painted in the order in which they are joined.
 */
import { festive, night, room, sea, table, waves } from '../backdrops';
import { figure, headOf, type Name } from '../cast';
import { draw } from '../drawings';
import { bounce, swing } from '../motion';
import { box, circle, ellipse, faded, moved, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

/**
 * Recolours one red of the lantern drawing; the rest keeps its colours.
 */
const yellowLantern = { dye: { '#ca0b4a': '#ffb02e' } };

/** A paper lantern on a stick, in the units of a figure that holds it in its right hand. */
function lantern(colour: string, sway: number): string {
  // Everything hangs below the origin, where the string begins, so that a turn swings the lantern
  // from its string. The rings are opaque and must go from the widest to the narrowest.
  const paper =
    circle(0, 42, 44, '#5d6a8f') +
    circle(0, 42, 36, '#8d8f8c') +
    ellipse(0, 42, 26, 24, colour) +
    stroke('M-10 22Q-18 42 -10 62M10 22Q18 42 10 62', '#ffe9a0', 2.5) +
    box(-12, 14, 24, 6, '#f7d774', 3) +
    box(-12, 63, 24, 6, '#f7d774', 3) +
    stroke('M0 0V14M0 70V86', '#f7d774', 3);
  // The stick ends at (104, -128), just where the paper hangs; change both together.
  return stroke('M60 -84L104 -128', '#c98f5e', 5) + moved(104, -128, paper, sway);
}

/**
 * The three start at 190, 430 and 670 and walk 26 to the right each second, so at 4 seconds, the
 * still picture, they are at 294, 534 and 774. Nothing here stops them. The delays by i keep their
 * steps and lanterns from moving as one.
 */
const walk = (seconds: number) =>
  (['rabbit', 'mei', 'kit'] as const)
    .map((who, i) =>
      figure(who, 190 + seconds * 26 + i * 240, 556, 260, {
        up: bounce(seconds + i * 0.2, 0.5, 7),
        arms: [20, 104],
        step: swing(seconds, 1, 1, i * 0.2),
        extra: lantern(['#f2605c', '#f78fb0', '#7bcf6a'][i], swing(seconds, 1.6, 9, i * 0.3)),
      }),
    )
    .join('');

/**
 * Seats from left to right, 112 apart, with a paddle for each. A fifth rower would sit at 938, on
 * top of the drum at 912.
 */
const rowers: Name[] = ['bear', 'cat', 'panda', 'fox'];

/**
 * The heads come before the hull, which hides their lower edges, and the paddles after it. The
 * first paddle runs from (510, 396) down to (454, 500), with its blade around (446, 516).
 */
const dragonBoat =
  rowers.map((who, i) => headOf(who, 490 + i * 112, 350, 120)).join('') +
  draw('drum', 912, 344, 90) +
  path('M330 390H940Q990 350 980 280Q1040 440 880 480H440Q340 470 330 390Z', '#2fae66') +
  stroke('M400 430H890', '#ffd34d', 12) +
  draw('dragon-face', 330, 320, 230) +
  rowers
    .map((_, i) => 470 + i * 112)
    .map(
      (x) => stroke(`M${x + 40} 396L${x - 16} 500`, '#f7c98a', 10) + ellipse(x - 24, 516, 14, 28, '#f7c98a'),
    )
    .join('');

/**
 * Placed from the figure that holds it; a negative x puts it on the other side.
 */
const redPacket = (x: number) => draw('red-envelope', x, -72, 50);

export const festivals: Topic[] = [
  {
    slug: 'new-year',
    name: words('農曆新年', '春节', 'Lunar New Year'),
    line: words(
      '恭喜恭喜！紅燈籠亮了，利是放進口袋裏。',
      '恭喜恭喜！红灯笼亮了，红包放进口袋里。',
      'Happy New Year! Red lanterns, red packets and a dancing dragon.',
    ),
    // The remainder by 3 is 0 for the first and the last lantern, which hang at 112, while the two
    // between them hang at 124.
    scene: () =>
      festive() +
      [280, 420, 780, 920]
        .map((x, i) => draw('red-paper-lantern', x, i % 3 ? 124 : 112, 150, yellowLantern))
        .join('') +
      draw('dragon', 600, 230, 270) +
      figure('mei', 390, 570, 330, { arms: [40, 95], extra: redPacket(68) }) +
      figure('lok', 810, 570, 330, { arms: [95, 40], extra: redPacket(-68) }),
  },
  {
    slug: 'moon-festival',
    name: words('中秋節', '中秋节', 'Mid-Autumn Festival'),
    line: words(
      '月亮圓圓像月餅，大家提燈籠去散步。',
      '月亮圆圆像月饼，大家提灯笼去散步。',
      'The moon is round as a mooncake. Take your lantern for a walk!',
    ),
    stillAt: 4,
    // The circle has a radius of 118 and the moon a width of 205, so a pale ring of about 15 is
    // left around it.
    scene: (seconds) =>
      night() + circle(800, 150, 118, '#3d4c88') + draw('full-moon-face', 800, 150, 205) + walk(seconds),
  },
  {
    slug: 'dragon-boat',
    name: words('端午節', '端午节', 'Dragon Boat Festival'),
    line: words(
      '咚咚咚！敲起鼓，一起划龍舟！',
      '咚咚咚！敲起鼓，一起划龙舟！',
      'Boom, boom, boom! Beat the drum and row the dragon boat.',
    ),
    // The waves come last, so that boat and paddles dip into them.
    scene: () => sea() + dragonBoat + waves(),
  },
  {
    slug: 'birthday',
    name: words('生日', '生日', 'Birthday'),
    line: words(
      '閉上眼睛許個願，呼！吹熄蠟燭啦！',
      '闭上眼睛许个愿，呼！吹灭蜡烛啦！',
      'Close your eyes, make a wish, and blow out the candles!',
    ),
    // The table is painted over the two figures, who thus stand behind it, and the cake over its
    // own shadow.
    scene: () =>
      room('#fde3ee') +
      draw('balloon', 290, 150, 150) +
      draw('balloon', 420, 110, 110) +
      figure('cat', 370, 560, 400, { arms: [90, 40] }) +
      figure('yan', 830, 560, 400, { arms: [40, 90] }) +
      table('#b7dcf5') +
      faded(0.5, ellipse(600, 500, 170, 20, '#6f93ab')) +
      draw('birthday-cake', 600, 370, 280) +
      draw('wrapped-gift', 320, 490, 130) +
      draw('wrapped-gift', 890, 490, 130),
  },
];
