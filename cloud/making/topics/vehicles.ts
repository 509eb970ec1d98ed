/*
 * Holds the vehicle topics, of which only the bus moves. There the queue and the bus share the
 * list of passengers and the boarding times, so that a child vanishes from the queue at the moment
 * its head begins to rise in a window. The other scenes are still and depend on the order of
 * painting: a wagon or a hull drawn after a head hides its lower part.
 */
import { cloud, hills, meadow, sea, sky, street, waves } from '../backdrops';
import { figure, headOf, type Name } from '../cast';
import { draw, stand } from '../drawings';
import { bounce, progress, swing } from '../motion';
import { box, circle, cut, faded, path, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

const busStop =
  box(245, 240, 10, 230, '#5b6577') + box(206, 200, 88, 70, '#428bd4', 14) + draw('bus', 250, 235, 54);

const passengers: Name[] = ['mei', 'bear', 'lok'];
/**
 * Gives 5, 5.5 and 6. The last head is up at 6.5, before the bus leaves at 7.2.
 */
const boardedAt = (i: number) => 5 + i * 0.5;

function bus(seconds: number): string {
  // Comes in from 1340 to 730 by 3.2, waits, and drives on to -470 by 11.
  const x = 1340 - progress(seconds, 0, 3.2) * 610 - progress(seconds, 7.2, 11) * 1200;
  const shake = seconds < 3.2 || seconds > 7.2 ? bounce(seconds, 0.3, 4) : 0;
  // The drawing is treated as a grid of 32 units across its width of 420, so a unit is 13.125, and
  // windows can be given in grid units.
  const unit = 420 / 32;
  const [left, top] = [x - 16 * unit, 384 - shake - 16 * unit];
  const windows = passengers.map((who, i) => {
    // With the bus at 730 its left edge is 520 and the first window begins at 520 + 8 * 13.125 =
    // 625. A fourth passenger would need units 29 to 35, beyond the 32 of the bus.
    const [wx, wy] = [left + (8 + i * 7) * unit, top + 10 * unit];
    const rise = progress(seconds, boardedAt(i), boardedAt(i) + 0.5);
    // The head starts 13.4 units below the window's top, under its 9 units of height, and stops at
    // 5.8; cut hides what is outside the window.
    return rise
      ? cut(wx, wy, 6 * unit, 9 * unit, headOf(who, wx + 3 * unit, wy + (13.4 - rise * 7.6) * unit, 7 * unit))
      : '';
  });
  return draw('bus', x, 384 - shake, 420) + windows.join('');
}

/** The children step behind the bus, where its door is. */
const queue = (seconds: number) =>
  passengers
    .map((who, i) => {
      // The walk takes the 0.9 seconds before boarding: the first child goes from 452 to 652
      // between 4.1 and 5, behind a bus that begins at 520.
      const boarding = progress(seconds, boardedAt(i) - 0.9, boardedAt(i));
      const x = 452 - i * 82 + boarding * 200;
      const wave = seconds < 4 ? 110 + swing(seconds, 0.8, 20) : 20;
      return boarding < 1
        ? figure(who, x, 486, 190, { arms: [20, wave], step: boarding ? swing(seconds, 0.5, 1) : 0 })
        : '';
    })
    .reverse()
    .join('');

/**
 * The wheels reach down to 508 + 22 = 530, the top of the rails, so a change of height has to be
 * made in both.
 */
const wagon = (x: number, colour: string, who: Name) =>
  headOf(who, x, 366, 130) +
  box(x - 76, 406, 152, 94, colour, 16) +
  box(x - 76, 440, 152, 12, '#ffffff') +
  [-42, 42]
    .map((wheel) => circle(x + wheel, 508, 22, '#4a4f63') + circle(x + wheel, 508, 9, '#d8dce6'))
    .join('');

/**
 * Twenty sleepers are needed: the last runs from 1178 to 1208 and so covers the right edge at
 * 1200.
 */
const rails =
  box(0, 530, 1200, 10, '#8a5a3c') +
  Array.from({ length: 20 }, (_, i) => box(i * 62, 536, 30, 14, '#a8744f', 4)).join('');

/**
 * Each rung starts on the upper rail and goes 14, 24 to the lower one; steps of 36 and -21 keep to
 * the rails' slope of 240 to -140.
 */
const ladder =
  stroke('M560 330L800 190M574 354L814 214', '#d8dce6', 9) +
  [0, 1, 2, 3, 4, 5, 6].map((i) => stroke(`M${576 + i * 36} ${321 - i * 21}l14 24`, '#d8dce6', 7)).join('');

const sailingBoat =
  stroke('M600 420V110', '#8a5a3c', 12) +
  path('M612 120Q780 220 776 346H612Z', '#ffffff') +
  path('M588 150Q470 240 462 346H588Z', '#ffd34d') +
  path('M600 104l56 18l-56 18Z', '#f2494b') +
  headOf('lok', 520, 352, 120) +
  headOf('dog', 690, 352, 120) +
  path('M400 390H800Q780 490 700 496H500Q420 490 400 390Z', '#e0673f') +
  box(392, 384, 416, 22, '#f7a35c', 11);

export const vehicles: Topic[] = [
  {
    slug: 'bus',
    name: words('巴士', '公交车', 'Bus'),
    line: words(
      '巴士到站了，請大家排好隊上車！',
      '公交车到站了，请大家排好队上车！',
      'Here comes the bus. Line up, everyone, and hop on!',
    ),
    stillAt: 3.4,
    // The queue has to come before the bus to pass behind it. At 3.4 the bus has stopped and the
    // children still wave.
    scene: (seconds) => street() + busStop + queue(seconds) + bus(seconds),
  },
  {
    slug: 'train',
    name: words('火車', '火车', 'Train'),
    line: words(
      '嗚嗚嗚！火車載着小動物去旅行。',
      '呜呜呜！火车载着小动物去旅行。',
      'Choo-choo! The train takes the animals on a trip.',
    ),
    scene: () =>
      meadow() +
      rails +
      cloud(400, 220, 130) +
      cloud(500, 150, 80) +
      stroke('M440 490H1000', '#4a4f63', 10) +
      draw('locomotive', 340, 424, 250) +
      wagon(550, '#428bd4', 'cat') +
      wagon(720, '#e59800', 'bear') +
      wagon(890, '#8e4a8f', 'dog'),
  },
  {
    slug: 'fire-engine',
    name: words('消防車', '消防车', 'Fire engine'),
    line: words(
      '嗚哇嗚哇！消防車來幫忙，把小貓從樹上抱下來。',
      '呜哇呜哇！消防车来帮忙，把小猫从树上抱下来。',
      'Nee-naw! The fire engine helps the kitten down from the tree.',
    ),
    scene: () =>
      street() +
      stand('deciduous-tree', 850, 452, 380) +
      ladder +
      headOf('cat', 870, 170, 130) +
      draw('fire-engine', 470, 420, 390),
  },
  {
    slug: 'boat',
    name: words('小船', '小船', 'Boat'),
    line: words(
      '風吹着白帆，小船搖呀搖，去看海豚。',
      '风吹着白帆，小船摇呀摇，去看海豚。',
      'The wind fills the sail and off we rock to meet the dolphins.',
    ),
    scene: () => sea() + sailingBoat + draw('dolphin', 900, 370, 200) + waves(),
  },
  {
    slug: 'plane',
    name: words('飛機', '飞机', 'Plane'),
    line: words(
      '飛機飛過雲朵，地上的房子變得像積木一樣小！',
      '飞机飞过云朵，地上的房子变得像积木一样小！',
      'Up above the clouds, the houses look as small as toy blocks.',
    ),
    scene: () =>
      sky() +
      hills(510, 14, '#a5dc85', 60) +
      [280, 420, 560, 790, 900]
        .map((x, i) => draw(i % 2 ? 'house' : 'houses', x, 508 + (i % 3) * 14, 84))
        .join('') +
      faded(0.8, stroke('M330 470L440 386', '#ffffff', 18)) +
      draw('airplane', 610, 270, 370) +
      cloud(830, 390, 180),
  },
];
