/*
 * Holds the course about traffic in town as plain data: a goal, words to learn, questions, things
 * to talk about, facts and a picture story. The helpers from the unit module shape the entries,
 * and each text is given in three versions. The two Chinese ones differ in wording and quotation
 * marks too, such as 巴士 and 公交车, so neither can be made by converting the characters of the other.
 * The pictures are named by strings, and the same names recur across the parts.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * The order inside the lists matters. cardsOf takes the second and third words, here tram and
 * taxi, as pictures for two menu cards, and the first thought and first story page for two others;
 * moving entries changes the menu. In each question the right answer comes first and the wrong
 * ones follow. A wrong one must not fit as well: for rails the tram is left out, since it runs on
 * them too. Answers needn't be among the words, as the fire engine shows. A story page has a short
 * sentence first, then a fuller one.
 */
export const bus: Unit = {
  topic: 'bus',
  aim: words(
    '認識路上的車，學會等一等和讓一讓。',
    '认识路上的车，学会等一等和让一让。',
    'Know what drives in town, and learn to wait for others.',
  ),
  words: ['bus', 'tram', 'taxi', 'train', 'bicycle', 'bus-stop', 'vertical-traffic-light', 'ticket'],
  questions: [
    ask(
      words('在哪裏等巴士？', '在哪里等公交车？', 'Where do we wait for the bus?'),
      'bus-stop',
      'cloud',
      'deciduous-tree',
      'sailboat',
    ),
    ask(
      words('哪一輛車要用腳踏？', '哪一辆车要用脚踩？', 'Which one do you ride with your feet?'),
      'bicycle',
      'taxi',
      'bus',
      'tram',
    ),
    ask(
      words('甚麼告訴我們可以過馬路？', '什么告诉我们可以过马路？', 'What tells us when to cross?'),
      'vertical-traffic-light',
      'ticket',
      'sun',
      'bus-stop',
    ),
    ask(
      words('着火了！誰來幫忙？', '着火了！谁来帮忙？', 'Fire! Who comes to help?'),
      'fire-engine',
      'taxi',
      'train',
      'bicycle',
    ),
    ask(
      words('誰在路軌上走？', '谁在铁轨上走？', 'Who runs on rails?'),
      'train',
      'bus',
      'bicycle',
      'airplane',
    ),
  ],
  thoughts: [
    think(
      'street',
      [
        ['older-person', 440, 540, 230],
        ['bus', 780, 560, 270],
      ],
      words(
        '老婆婆上車了，沒有座位。你會怎樣做？',
        '老奶奶上车了，没有座位。你会怎么做？',
        'An old lady gets on, and there is no seat. What do you do?',
      ),
      words('我會站起來說：「請坐！」', '我会站起来说：“请坐！”', 'I stand up and say: “Please sit down!”'),
    ),
    think(
      'street',
      [
        ['mum', 420, 560, 360],
        ['kit', 580, 560, 290],
        ['vertical-traffic-light', 840, 530, 200],
      ],
      words('紅燈亮了，我們做甚麼？', '红灯亮了，我们做什么？', 'The light is red. What do we do?'),
      words('停一停，牽着大人的手等。', '停一停，牵着大人的手等。', 'We stop, hold hands and wait.'),
    ),
    think(
      'street',
      [['bus', 600, 560, 360]],
      words(
        '如果你是司機，你想開去哪裏？',
        '如果你是司机，你想开去哪里？',
        'If you drove the bus, where would you go?',
      ),
      words(
        '去海邊，帶全班同學一起去！',
        '去海边，带全班同学一起去！',
        'To the seaside, with my whole class!',
      ),
    ),
  ],
  facts: [
    fact(
      'street',
      [
        ['bus', 450, 560, 300],
        ['elephant', 790, 560, 230],
      ],
      words(
        '一輛雙層巴士，有兩頭大象那麼重。',
        '一辆双层公交车，有两头大象那么重。',
        'A double-decker bus is as heavy as two elephants.',
      ),
    ),
    fact(
      'street',
      [
        ['tram', 600, 560, 330],
        ['bell', 830, 230, 110],
      ],
      words(
        '電車會叮叮響，請大家小心。',
        '电车会叮叮响，请大家小心。',
        'The tram goes ding ding, so that everybody looks out.',
      ),
    ),
    fact(
      'street',
      [
        ['bus', 560, 560, 330],
        ['wheel', 850, 540, 140],
      ],
      words(
        '巴士的輪子，比你的書包還重十倍！',
        '公交车的轮子，比你的书包还重十倍！',
        'One wheel of a bus weighs more than ten of your school bags!',
      ),
    ),
  ],
  story: {
    name: words('等等我！', '等等我！', 'Wait for Me!'),
    pages: [
      tell(
        'street',
        [
          ['bus-stop', 850, 530, 190],
          ['bus', 500, 560, 320],
        ],
        words('叮叮！巴士來了。', '叮叮！公交车来了。', 'Ding ding! Here comes the bus.'),
        words(
          '叮叮！熊叔叔的巴士來了。「早晨，請上車！」',
          '叮叮！熊叔叔的公交车来了。“早上好，请上车！”',
          'Ding ding! Here comes Bear’s bus. “Good morning! All aboard!”',
        ),
      ),
      tell(
        'street',
        [
          ['cat', 420, 560, 290],
          ['bus', 770, 560, 300],
        ],
        words('小貓上車。', '小猫上车。', 'Cat gets on.'),
        words(
          '小貓上車，嘟！拍拍卡，坐好了。',
          '小猫上车，嘟！刷刷卡，坐好了。',
          'Cat gets on. Beep! Cat sits down.',
        ),
      ),
      tell(
        'street',
        [
          ['dog', 420, 560, 300],
          ['bus', 770, 560, 300],
        ],
        words('小狗上車。', '小狗上车。', 'Dog gets on.'),
        words(
          '小狗上車，嘟！牠坐在小貓旁邊。',
          '小狗上车，嘟！它坐在小猫旁边。',
          'Dog gets on. Beep! Dog sits next to Cat.',
        ),
      ),
      tell(
        'street',
        [
          ['snail', 380, 570, 150],
          ['bus', 760, 560, 310],
        ],
        words('「等等我！」', '“等等我！”', '“Wait for me!”'),
        words(
          '「等等我！」遠遠的，有一把小小的聲音。是蝸牛！',
          '“等等我！”远远的，有一个小小的声音。是蜗牛！',
          '“Wait for me!” calls a tiny voice, far away. It is Snail!',
        ),
      ),
      tell(
        'street',
        [
          ['bear', 430, 560, 330],
          ['snail', 760, 570, 160],
        ],
        words('「我們等你。」', '“我们等你。”', '“We are waiting.”'),
        words(
          '熊叔叔打開車門：「不用急，我們等你。」',
          '熊叔叔打开车门：“不用急，我们等你。”',
          'Bear opens the door. “No hurry,” he says. “We are waiting.”',
        ),
      ),
      tell(
        'street',
        [
          ['bus', 600, 560, 400],
          ['red-heart', 860, 200, 90],
        ],
        words('出發啦！', '出发啦！', 'Off we go!'),
        words(
          '一個也沒有少。叮叮，出發啦！',
          '一个也没有少。叮叮，出发啦！',
          'Now everybody is here. Ding ding, off we go!',
        ),
      ),
    ],
  },
};
