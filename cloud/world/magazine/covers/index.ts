/*
 * Describes the covers of the magazine and the parts into which the first is divided. Articles
 * point to either by id in their `place`: those of the school name a part, from `11` to `13`, the
 * others a cover. `parts` is built from `covers`, so it has to come after it.
 */
import { words } from '../../../making/words';
import type { Cover } from '../magazine';

/** The order in which they lie on the table. Their names are drawn on their pictures. */
export const covers: Cover[] = [
  {
    id: '10',
    alias: 'ceo',
    name: words('家長小學堂', '家长小学堂', 'School for parents'),
    about: words(
      '<p>說話、心情、每天的小事：一次讀一點，五分鐘就好。</p><p>讀完了，答完小問題，就有一顆新的星星。</p>',
      '<p>说话、心情、每天的小事：一次读一点，五分钟就好。</p><p>读完了，答完小问题，就有一颗新的星星。</p>',
      '<p>Talking, feelings and everyday things: one small piece at a time, five minutes each.</p><p>Read it, answer its little questions, and a new star is yours.</p>',
    ),
    scene: {
      place: 'room',
      cast: [
        ['mum', 480, 545, 400],
        ['mei', 660, 550, 290],
        ['open-book', 575, 500, 120],
        ['teddy-bear', 850, 555, 140],
      ],
    },
  },
  {
    id: '20',
    alias: 'play',
    name: words('邊玩邊學', '边玩边学', 'Learning by playing'),
    about: words(
      '<p>孩子玩的時候，也在學。這裏有在家裏就可以玩的點子。</p>',
      '<p>孩子玩的时候，也在学。这里有在家里就可以玩的点子。</p>',
      '<p>Children learn while they play. Here is what you can play at home, with what is there.</p>',
    ),
    scene: {
      place: 'meadow',
      cast: [
        ['lok', 440, 550, 300],
        ['dad', 640, 545, 400],
        ['kite', 850, 190, 150],
        ['soccer-ball', 840, 555, 90],
      ],
    },
  },
  {
    id: '30',
    alias: 'health',
    name: words('吃得好，睡得香', '吃得好，睡得香', 'Good food, good nights'),
    about: words(
      '<p>吃飯、睡覺，每天都有。吃一口，笑一笑，關燈。</p>',
      '<p>吃饭、睡觉，每天都有。吃一口，笑一笑，关灯。</p>',
      '<p>Meals and bedtimes come every day. A bite, a smile, lights out.</p>',
    ),
    scene: {
      place: 'kitchen',
      cast: [
        ['mum', 440, 560, 390],
        ['yan', 640, 560, 290],
        ['steaming-bowl', 830, 555, 150],
      ],
    },
  },
  {
    id: '40',
    alias: 'ceoss',
    name: words('星期天去玩', '星期天去玩', 'Sunday ideas'),
    about: words(
      '<p>不用走很遠，也不用早起。</p>',
      '<p>不用走很远，也不用早起。</p>',
      '<p>Not far from home, and nobody has to get up early.</p>',
    ),
    scene: {
      place: 'beach',
      cast: [
        ['mei', 430, 560, 290],
        ['dad', 620, 555, 390],
        ['lok', 800, 560, 270],
      ],
    },
  },
];

/**
 * Copies the first cover and then replaces what differs; the spread must come first, or the
 * cover's own `id`, `alias` and `name` would win. `about` and `scene` stay the very same objects
 * as the cover's, so changing one in place changes it for all. The parent is taken by position: if
 * another cover were moved to the front of `covers`, the parts would go over to it.
 */
const part = (id: string, name: Cover['name']): Cover => ({
  ...covers[0],
  id,
  parent: covers[0].id,
  alias: '',
  name,
});
/**
 * Kept apart from `covers`, so whoever needs both has to join them. Each id is used as `place` by
 * two articles in `school.ts`; a part that gets a new id leaves its articles without one.
 */
export const parts: Cover[] = [
  part('11', words('說話', '说话', 'Talking')),
  part('12', words('心情', '心情', 'Feelings')),
  part('13', words('每一天', '每一天', 'Every day')),
];
