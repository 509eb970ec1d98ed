/*
 * Supplies everything the sunflower lesson teaches as one constant, built once when the module
 * loads and with no logic of its own. Each text passes through `words` in a fixed order:
 * traditional Chinese, simplified Chinese, English. The texts then go into `ask`, `think`, `fact`
 * and `tell`, which merely put their arguments into named fields, so the position of an argument
 * decides what it means. The whole is checked against `Unit`, the form in which a resource carries
 * it. The right answer to each question is also in the word list, so the questions practise what
 * the lesson has named.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * Names in `words` and `ask` must be a `ThingName`, but a cast takes any string: `yan` and
 * `chestnut` have no entry in `things`, and a misspelt one still compiles. In `ask` the first
 * drawing is the right answer, so putting `worm` before `sunflower` would change the answer
 * without an error. Wrong ones may come from outside the word list, like `snail`. In `tell` the
 * short text precedes the full one. Sizes must fit the words: the sunflower has 450 beside a cat
 * of 280 when it is "taller than Cat". The Chinese texts can differ in wording, as 早晨 and 早上好 do,
 * so edit both.
 */
export const sunflower: Unit = {
  topic: 'sunflower',
  aim: words(
    '知道植物需要水和陽光，學會耐心等待。',
    '知道植物需要水和阳光，学会耐心等待。',
    'Know what plants need, and learn to wait.',
  ),
  words: ['sunflower', 'seedling', 'honeybee', 'butterfly', 'lady-beetle', 'worm', 'bird', 'bucket'],
  questions: [
    ask(
      words('誰總是看着太陽？', '谁总是看着太阳？', 'Who always looks at the sun?'),
      'sunflower',
      'worm',
      'snail',
      'bucket',
    ),
    ask(
      words('誰釀蜂蜜？', '谁酿蜂蜜？', 'Who makes honey?'),
      'honeybee',
      'butterfly',
      'bird',
      'lady-beetle',
    ),
    ask(
      words('誰住在泥土裏？', '谁住在泥土里？', 'Who lives in the soil?'),
      'worm',
      'bird',
      'honeybee',
      'dolphin',
    ),
    ask(
      words('誰的背上有黑點？', '谁的背上有黑点？', 'Who has black dots on its back?'),
      'lady-beetle',
      'worm',
      'butterfly',
      'frog',
    ),
    ask(
      words('種子最先長成甚麼？', '种子最先长成什么？', 'What does a seed grow into first?'),
      'seedling',
      'deciduous-tree',
      'bird',
      'red-apple',
    ),
  ],
  thoughts: [
    think(
      'meadow',
      [
        ['yan', 430, 560, 320],
        ['seedling', 760, 550, 160],
      ],
      words(
        '種子在泥土裏，會想甚麼？',
        '种子在泥土里，会想什么？',
        'What does a seed think about under the ground?',
      ),
      words(
        '外面天亮了嗎？我要出去看看！',
        '外面天亮了吗？我要出去看看！',
        'Is it morning out there? I want to see!',
      ),
    ),
    think(
      'meadow',
      [
        ['honeybee', 440, 260, 150],
        ['sunflower', 720, 560, 330],
      ],
      words('蜜蜂來了，怕不怕？', '蜜蜂来了，怕不怕？', 'Here comes a bee. Are you afraid?'),
      words(
        '不怕，我站着不動，牠只想找花。',
        '不怕，我站着不动，它只想找花。',
        'No. I keep still. It is only looking for flowers.',
      ),
    ),
    think(
      'room',
      [
        ['kit', 430, 560, 350],
        ['potted-plant', 760, 540, 230],
      ],
      words('你想在家裏種甚麼？', '你想在家里种什么？', 'What would you like to grow at home?'),
      words(
        '草莓，這樣每天都有得吃！',
        '草莓，这样每天都有得吃！',
        'Strawberries, so I can eat some every day!',
      ),
    ),
  ],
  facts: [
    fact(
      'meadow',
      [
        ['sunflower', 440, 560, 400],
        ['dad', 760, 560, 330],
      ],
      words(
        '向日葵可以長得比爸爸還高。',
        '向日葵可以长得比爸爸还高。',
        'A sunflower can grow taller than your dad.',
      ),
    ),
    fact(
      'meadow',
      [
        ['sunflower', 600, 560, 360],
        ['bird', 850, 260, 120],
      ],
      words(
        '一朵向日葵，有一千多顆種子。小鳥最愛吃！',
        '一朵向日葵，有一千多颗种子。小鸟最爱吃！',
        'One sunflower has more than a thousand seeds. Birds love them!',
      ),
    ),
    fact(
      'meadow',
      [
        ['worm', 440, 560, 190],
        ['seedling', 740, 550, 190],
      ],
      words(
        '蚯蚓是小農夫，牠把泥土翻鬆。',
        '蚯蚓是小农夫，它把泥土翻松。',
        'Worms are little farmers. They dig the soil.',
      ),
    ),
  ],
  story: {
    name: words('小貓種花', '小猫种花', 'Cat and the Seed'),
    pages: [
      tell(
        'meadow',
        [
          ['cat', 480, 560, 330],
          ['chestnut', 760, 560, 70],
        ],
        words('小貓種下一顆種子。', '小猫种下一颗种子。', 'Cat plants a seed.'),
        words(
          '小貓挖一個小洞，放進一顆種子，說：「晚安。」',
          '小猫挖一个小洞，放进一颗种子，说：“晚安。”',
          'Cat digs a small hole, puts in a seed and says good night.',
        ),
      ),
      tell(
        'meadow',
        [
          ['cat', 420, 560, 320],
          ['bucket', 640, 550, 130],
          ['droplet', 800, 480, 60],
        ],
        words('澆一點水。', '浇一点水。', 'Cat gives it some water.'),
        words(
          '每天早上，小貓給它澆一點水，唱一首歌。',
          '每天早上，小猫给它浇一点水，唱一首歌。',
          'Every morning Cat gives it some water and sings a song.',
        ),
      ),
      tell(
        'rainy',
        [
          ['cat', 480, 560, 320],
          ['snail', 800, 565, 130],
        ],
        words('等呀等，甚麼也沒有。', '等呀等，什么也没有。', 'Cat waits and waits. Nothing.'),
        words(
          '等呀等，甚麼也沒有。蝸牛說：「好東西都要慢慢來。」',
          '等呀等，什么也没有。蜗牛说：“好东西都要慢慢来。”',
          'Cat waits and waits. Nothing. “Good things take time,” says Snail.',
        ),
      ),
      tell(
        'meadow',
        [
          ['cat', 420, 560, 320],
          ['seedling', 760, 550, 140],
        ],
        words('看！一棵小苗！', '看！一棵小苗！', 'Look! A tiny green leaf!'),
        words(
          '一天早上，噗！泥土裏鑽出一棵小苗。「早晨！」',
          '一天早上，噗！泥土里钻出一棵小苗。“早上好！”',
          'One morning, pop! Out comes a tiny green leaf. “Good morning!”',
        ),
      ),
      tell(
        'meadow',
        [
          ['cat', 400, 560, 280],
          ['sunflower', 740, 560, 450],
        ],
        words('比小貓還高！', '比小猫还高！', 'It is taller than Cat!'),
        words(
          '它長呀長，長呀長，長得比小貓還高！',
          '它长呀长，长呀长，长得比小猫还高！',
          'It grows and grows and grows, until it is taller than Cat!',
        ),
      ),
      tell(
        'meadow',
        [
          ['honeybee', 360, 220, 120],
          ['sunflower', 600, 560, 400],
          ['cat', 360, 560, 230],
          ['bear', 850, 560, 290],
        ],
        words('花開了，大家都來看。', '花开了，大家都来看。', 'It blooms, and everyone comes to see.'),
        words(
          '花開了！小貓把種子送給朋友：「明年，處處都是花。」',
          '花开了！小猫把种子送给朋友：“明年，处处都是花。”',
          'It blooms! Cat gives each friend a seed. “Next year there will be flowers everywhere.”',
        ),
      ),
    ],
  },
};
