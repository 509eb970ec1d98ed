/*
 * Holds the topics about feelings, each with its wordings and a scene that stays the same at any
 * moment. A feeling is shown by poses and, for the cat, by another head; the figures themselves
 * are shared with other topics. Parts are painted in the order in which they are joined.
 */
import { meadow, room } from '../backdrops';
import { figure } from '../cast';
import { draw, stand } from '../drawings';
import { words } from '../words';
import type { Topic } from './topic';

/**
 * Maps the reds of the balloon drawing to blues; a key has to match the drawing's colour code
 * exactly to find it.
 */
const blueBalloon = { dye: { '#f8312f': '#428bd4', '#ca0b4a': '#2d6cab', '#ff8687': '#9fcaf0' } };

export const feelings: Topic[] = [
  {
    slug: 'happy',
    name: words('開心', '开心', 'Happy'),
    line: words(
      '開心的時候，我想跳一跳，抱一抱！',
      '开心的时候，我想跳一跳，抱一抱！',
      'When I am happy, I want to jump and hug everyone!',
    ),
    // The two children mirror each other: arms swapped, turns of -6 and 6.
    scene: () =>
      meadow() +
      draw('balloon', 300, 200, 150) +
      draw('balloon', 905, 220, 150, blueBalloon) +
      figure('mei', 420, 540, 320, { arms: [140, 120], turn: -6 }) +
      figure('bear', 615, 520, 330, { arms: [120, 120] }) +
      figure('lok', 810, 540, 320, { arms: [120, 140], turn: 6 }),
  },
  {
    slug: 'sad',
    name: words('傷心', '伤心', 'Sad'),
    line: words(
      '傷心的時候可以哭，抱一抱會好一點。',
      '伤心的时候可以哭，抱一抱会好一点。',
      'It is all right to cry. A hug makes it a little better.',
    ),
    // Looks swap the cat's head for this scene only. The bear follows the cat, so its arm lies
    // over the cat in the hug.
    scene: () =>
      room('#dfe6f5', '#b9a3c9') +
      figure('cat', 480, 560, 360, { looks: { head: 'crying-cat' }, arms: [10, 60] }) +
      figure('bear', 690, 565, 390, { arms: [100, 40] }) +
      draw('red-heart', 590, 150, 84) +
      stand('teddy-bear', 300, 575, 130),
  },
  {
    slug: 'angry',
    name: words('生氣', '生气', 'Angry'),
    line: words(
      '生氣了？深深吸一口氣，再慢慢呼出來：呼——',
      '生气了？深深吸一口气，再慢慢呼出来：呼——',
      'Angry? Breathe in slowly, then blow it all out: whoosh!',
    ),
    scene: () =>
      room('#fde0d2', '#d99a7e') +
      figure('cat', 480, 570, 440, { looks: { head: 'pouting-cat' }, arms: [50, 50] }) +
      draw('dashing-away', 690, 320, 130, { flip: true }) +
      draw('bubbles', 860, 380, 190) +
      stand('tulip', 300, 575, 170),
  },
];
