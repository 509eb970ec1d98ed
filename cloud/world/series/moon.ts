/*
 * Describes the space lesson as data, from the words and quiz questions to a bedtime story that
 * flies to the moon and back. The parts are built once on loading and gathered in a single unit,
 * which other code finds by its topic. The story opens and closes in the night scene and spends
 * its four middle pages in space, so the pages make sense just in this order. Each page carries a
 * short sentence and a longer one, and the reader's grade decides which of them is shown.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * Rocket and astronaut are the words a trekway course shows, and learn adds the globe. The book
 * for the youngest stops after comet, the sixth word, without satellite and telescope. Place 1 of
 * the thoughts, the alien, goes with the story film, and the fact about footprints closes the book
 * of the oldest grade. The fourth page, the jump, also stands alone in trekway. From the third
 * page to the fourth the astronaut's second number goes from 280 to 180 and the moon's from 590 to
 * 620, which widens the gap between them for that jump.
 */
export const moon: Unit = {
  topic: 'moon',
  aim: words(
    '對太空感到好奇，知道地球是我們的家。',
    '对太空感到好奇，知道地球是我们的家。',
    'Wonder about space, and know that the Earth is our home.',
  ),
  words: [
    'rocket',
    'astronaut',
    'globe-showing-asia-australia',
    'ringed-planet',
    'star',
    'comet',
    'satellite',
    'telescope',
  ],
  questions: [
    ask(
      words('坐甚麼去月球？', '坐什么去月球？', 'What takes us to the moon?'),
      'rocket',
      'bus',
      'bicycle',
      'sailboat',
    ),
    ask(
      words('我們住在哪裏？', '我们住在哪里？', 'Where do we live?'),
      'globe-showing-asia-australia',
      'ringed-planet',
      'sun',
      'full-moon',
    ),
    ask(
      words('誰戴着一個大光環？', '谁戴着一个大光环？', 'Who wears a big ring?'),
      'ringed-planet',
      'star',
      'comet',
      'full-moon',
    ),
    ask(
      words('用甚麼看遠遠的星星？', '用什么看远远的星星？', 'What helps us see faraway stars?'),
      'telescope',
      'umbrella',
      'teapot',
      'toothbrush',
    ),
    ask(
      words('誰在太空裏工作？', '谁在太空里工作？', 'Who works in space?'),
      'astronaut',
      'duck',
      'panda',
      'snail',
    ),
  ],
  thoughts: [
    think(
      'space',
      [
        ['rocket', 440, 280, 240],
        ['mei', 760, 560, 300],
      ],
      words('去月球，你會帶甚麼？', '去月球，你会带什么？', 'What would you take to the moon?'),
      words('我的小熊和一盒餅乾。', '我的小熊和一盒饼干。', 'My teddy bear and a box of biscuits.'),
    ),
    think(
      'space',
      [
        ['astronaut', 460, 320, 240],
        ['alien', 780, 330, 180],
      ],
      words('遇見外星人，你會說甚麼？', '遇见外星人，你会说什么？', 'You meet an alien. What do you say?'),
      words('你好！要不要一起玩？', '你好！要不要一起玩？', 'Hello! Do you want to play?'),
    ),
    think(
      'space',
      [['globe-showing-asia-australia', 600, 300, 330]],
      words('怎樣照顧地球？', '怎样照顾地球？', 'How can we look after the Earth?'),
      words(
        '離開房間時關燈，也不浪費水。',
        '离开房间时关灯，也不浪费水。',
        'Turn off the light, and don’t waste water.',
      ),
    ),
  ],
  facts: [
    fact(
      'space',
      [
        ['full-moon', 600, 310, 460],
        ['footprints', 600, 320, 150],
      ],
      words(
        '月球上沒有風，腳印會一直留着。',
        '月球上没有风，脚印会一直留着。',
        'There is no wind on the moon, so footprints stay there for ever.',
      ),
    ),
    fact(
      'space',
      [
        ['astronaut', 440, 330, 240],
        ['droplet', 700, 250, 80],
        ['droplet', 820, 330, 60],
      ],
      words(
        '在太空裏，水會變成圓圓的球，飄來飄去。',
        '在太空里，水会变成圆圆的球，飘来飘去。',
        'In space, water turns into little balls and floats about.',
      ),
    ),
    fact(
      'space',
      [
        ['sun', 420, 290, 300],
        ['globe-showing-asia-australia', 830, 320, 70],
      ],
      words(
        '太陽很大很大，裝得下一百萬個地球！',
        '太阳很大很大，装得下一百万个地球！',
        'The sun is so big that a million Earths would fit inside!',
      ),
    ),
  ],
  story: {
    name: words('晚安，地球', '晚安，地球', 'Good Night, Earth'),
    pages: [
      tell(
        'night',
        [['rocket', 600, 300, 330]],
        words('三、二、一，起飛！', '三、二、一，起飞！', 'Three, two, one, lift-off!'),
        words(
          '小樂睡不着，坐上了火箭。三、二、一，起飛！',
          '小乐睡不着，坐上了火箭。三、二、一，起飞！',
          'Lok can’t sleep, so he climbs into a rocket. Three, two, one, lift-off!',
        ),
      ),
      tell(
        'space',
        [
          ['rocket', 560, 310, 220],
          ['star', 360, 170, 90],
          ['star', 800, 220, 110],
          ['comet', 840, 420, 110],
        ],
        words('星星，你好！', '星星，你好！', 'Hello, stars!'),
        words(
          '星星一顆一顆飛過窗邊。「你好，你好，你好！」',
          '星星一颗一颗飞过窗边。“你好，你好，你好！”',
          'Star after star flies past the window. “Hello, hello, hello!”',
        ),
      ),
      tell(
        'space',
        [
          ['full-moon', 600, 590, 560],
          ['astronaut', 600, 280, 190],
        ],
        words('月球到了！', '月球到了！', 'Here is the moon!'),
        words(
          '月球到了！這裏靜靜的，一點聲音也沒有。',
          '月球到了！这里静静的，一点声音也没有。',
          'Here is the moon! It is so quiet. Not a sound.',
        ),
      ),
      tell(
        'space',
        [
          ['full-moon', 600, 620, 500],
          ['astronaut', 600, 180, 220],
        ],
        words('跳一跳，飛得好高！', '跳一跳，飞得好高！', 'One jump, and up he floats!'),
        words(
          '小樂輕輕一跳，哇！飄得比屋頂還高。',
          '小乐轻轻一跳，哇！飘得比屋顶还高。',
          'Lok makes one small jump. Wow! He floats higher than a house.',
        ),
      ),
      tell(
        'space',
        [
          ['astronaut', 400, 330, 210],
          ['globe-showing-asia-australia', 760, 280, 260],
        ],
        words('看，那是我們的家。', '看，那是我们的家。', 'Look, that is our home.'),
        words(
          '「那個藍藍的球是甚麼？」那是地球，媽媽就在那裏。',
          '“那个蓝蓝的球是什么？”那是地球，妈妈就在那里。',
          '“What is that big blue ball?” It is the Earth. Mum is there.',
        ),
      ),
      tell(
        'night',
        [
          ['full-moon-face', 820, 150, 170],
          ['person-in-bed', 560, 540, 300],
        ],
        words('晚安，地球。', '晚安，地球。', 'Good night, Earth.'),
        words(
          '小樂回到牀上，拉好被子。「晚安，月亮。晚安，地球。」',
          '小乐回到床上，盖好被子。“晚安，月亮。晚安，地球。”',
          'Back in bed, Lok pulls up his blanket. “Good night, moon. Good night, Earth.”',
        ),
      ),
    ],
  },
};
