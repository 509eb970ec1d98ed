/*
 * Gathers the Mid-Autumn lesson in one unit: festival words, a quiz, questions to talk about,
 * facts, and a story in which a rabbit wonders who bit the moon. The moon in the pictures carries
 * the plot: it is a crescent on the first two pages, then a first quarter, then nearly full, and
 * full on the last two. The closing joke compares a bitten mooncake with the crescent of the first
 * page, so neither pages nor moon pictures can be swapped on their own. Course lists and grade
 * books pick their parts from this unit by position.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * The topic is written with a hyphen, unlike the constant, and it is the topic that must equal the
 * slug, or seriesItems falls back on plain films. Wrong answers must not fit the question as well:
 * star and full-moon belong to this unit's words but would also give light, so the candle question
 * uses pear, moon-cake and teapot instead. The Chinese texts are not mere conversions of each
 * other: the grandparents are 公公婆婆 in the first and 外公外婆 in the second, so edit each by hand. The
 * first fact, on the fifteen days, ends the oldest grade's book.
 */
export const moonFestival: Unit = {
  topic: 'moon-festival',
  aim: words(
    '認識中秋節的習俗，感受和家人團圓的快樂。',
    '认识中秋节的习俗，感受和家人团圆的快乐。',
    'Get to know the Mid-Autumn Festival, and how good it is to be together.',
  ),
  words: ['full-moon', 'moon-cake', 'red-paper-lantern', 'rabbit', 'star', 'candle', 'pear', 'teapot'],
  questions: [
    ask(
      words('中秋節吃甚麼？', '中秋节吃什么？', 'What do we eat at Mid-Autumn?'),
      'moon-cake',
      'birthday-cake',
      'carrot',
      'steaming-bowl',
    ),
    ask(
      words('哪一樣和月餅一樣圓？', '哪一样和月饼一样圆？', 'What is as round as a mooncake?'),
      'full-moon',
      'star',
      'banana',
      'umbrella',
    ),
    ask(
      words('故事說，誰住在月亮上？', '故事里，谁住在月亮上？', 'Who lives on the moon in the story?'),
      'rabbit',
      'frog',
      'elephant',
      'duck',
    ),
    ask(
      words(
        '晚上，我們提着甚麼去散步？',
        '晚上，我们提着什么去散步？',
        'What do we carry on our evening walk?',
      ),
      'red-paper-lantern',
      'bucket',
      'drum',
      'bicycle',
    ),
    ask(
      words('哪一樣會發光？', '哪一样会发光？', 'Which one gives light?'),
      'candle',
      'pear',
      'moon-cake',
      'teapot',
    ),
  ],
  thoughts: [
    think(
      'night',
      [
        ['full-moon-face', 800, 150, 190],
        ['mei', 420, 560, 310],
        ['dad', 640, 560, 390],
      ],
      words('你想和誰一起看月亮？', '你想和谁一起看月亮？', 'Who would you like to watch the moon with?'),
      words(
        '和爸爸、媽媽，還有公公婆婆。',
        '和爸爸、妈妈，还有外公外婆。',
        'With Dad and Mum, and with Grandpa and Grandma.',
      ),
    ),
    think(
      'night',
      [
        ['red-paper-lantern', 430, 260, 180],
        ['red-paper-lantern', 770, 230, 180],
        ['lok', 600, 560, 330],
      ],
      words('你的燈籠是甚麼樣子的？', '你的灯笼是什么样子的？', 'What does your lantern look like?'),
      words('它是一條小魚，尾巴會動。', '它是一条小鱼，尾巴会动。', 'It is a fish, and its tail can move.'),
    ),
    think(
      'night',
      [
        ['full-moon-face', 600, 200, 280],
        ['rabbit', 600, 570, 250],
      ],
      words('你想對月亮說甚麼？', '你想对月亮说什么？', 'What would you say to the moon?'),
      words('謝謝你陪我回家。', '谢谢你陪我回家。', 'Thank you for walking me home.'),
    ),
  ],
  facts: [
    fact(
      'night',
      [
        ['crescent-moon', 380, 200, 130],
        ['first-quarter-moon', 600, 190, 140],
        ['full-moon', 830, 200, 160],
      ],
      words(
        '月亮由瘦變胖，要走十五天。',
        '月亮由瘦变胖，要走十五天。',
        'The moon takes fifteen days to grow from thin to round.',
      ),
    ),
    fact(
      'festive',
      [
        ['moon-cake', 600, 540, 260],
        ['red-paper-lantern', 380, 230, 150],
        ['red-paper-lantern', 820, 230, 150],
      ],
      words(
        '月餅圓圓的，祝大家團團圓圓。',
        '月饼圆圆的，祝大家团团圆圆。',
        'Mooncakes are round, so that families stay together.',
      ),
    ),
    fact(
      'night',
      [
        ['full-moon', 600, 200, 260],
        ['rabbit-face', 600, 200, 110],
      ],
      words(
        '看看月亮上的影子，像不像一隻兔子？',
        '看看月亮上的影子，像不像一只兔子？',
        'Look at the shadows on the moon. Can you see a rabbit?',
      ),
    ),
  ],
  story: {
    name: words('誰咬了月亮？', '谁咬了月亮？', 'Who Bit the Moon?'),
    pages: [
      tell(
        'night',
        [
          ['crescent-moon', 800, 160, 170],
          ['rabbit', 500, 560, 330],
        ],
        words('「誰咬了月亮？」小兔問。', '“谁咬了月亮？”小兔问。', '“Who bit the moon?” asks Rabbit.'),
        words(
          '小兔抬頭一看：「哎呀！誰咬了月亮一大口？」',
          '小兔抬头一看：“哎呀！谁咬了月亮一大口？”',
          'Rabbit looks up. “Oh! Who took a big bite of the moon?”',
        ),
      ),
      tell(
        'night',
        [
          ['crescent-moon', 860, 140, 130],
          ['rabbit', 420, 560, 300],
          ['cat', 720, 560, 300],
        ],
        words('「不是我。」小貓說。', '“不是我。”小猫说。', '“Not me,” says Cat.'),
        words(
          '「不是我，」小貓說，「我只吃魚。」',
          '“不是我，”小猫说，“我只吃鱼。”',
          '“Not me,” says Cat. “I only eat fish.”',
        ),
      ),
      tell(
        'night',
        [
          ['first-quarter-moon', 860, 140, 140],
          ['rabbit', 420, 560, 300],
          ['bear', 720, 560, 340],
        ],
        words('「不是我。」小熊說。', '“不是我。”小熊说。', '“Not me,” says Bear.'),
        words(
          '「不是我，」小熊說，「不過你看，它長回來一點了！」',
          '“不是我，”小熊说，“不过你看，它长回来一点了！”',
          '“Not me,” says Bear. “But look, it is growing back!”',
        ),
      ),
      tell(
        'night',
        [
          ['waxing-gibbous-moon', 600, 200, 260],
          ['rabbit', 380, 565, 230],
          ['cat', 820, 565, 230],
        ],
        words('月亮一天比一天胖。', '月亮一天比一天胖。', 'Every night the moon grows rounder.'),
        words(
          '大家每晚都去看。月亮一天比一天胖，一天比一天亮。',
          '大家每晚都去看。月亮一天比一天胖，一天比一天亮。',
          'They go and look every night. The moon grows rounder, and brighter too.',
        ),
      ),
      tell(
        'night',
        [
          ['full-moon-face', 600, 200, 300],
          ['rabbit', 360, 565, 230],
          ['bear', 600, 565, 250],
          ['cat', 840, 565, 230],
        ],
        words('圓了！中秋節到了！', '圆了！中秋节到了！', 'It is round! It is Mid-Autumn!'),
        words(
          '圓了！圓了！中秋節到了，大家提着燈籠拍手。',
          '圆了！圆了！中秋节到了，大家提着灯笼拍手。',
          'It is round! Mid-Autumn is here, and everybody comes with a lantern.',
        ),
      ),
      tell(
        'night',
        [
          ['full-moon-face', 860, 140, 150],
          ['rabbit', 430, 560, 320],
          ['moon-cake', 720, 550, 180],
        ],
        words('小兔咬了月餅一口。', '小兔咬了月饼一口。', 'Rabbit takes a bite of mooncake.'),
        words(
          '小兔咬了月餅一大口，笑了：「看，跟那天的月亮一樣！」',
          '小兔咬了月饼一大口，笑了：“看，跟那天的月亮一样！”',
          'Rabbit takes a big bite of mooncake and laughs. “Look! Just like the moon that night!”',
        ),
      ),
    ],
  },
};
