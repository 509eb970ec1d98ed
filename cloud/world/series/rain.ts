/*
 * Supplies the weather lesson as data, with a story about sharing an umbrella that runs through
 * the whole unit as the theme of caring for others. The story adds one animal at a time, Rabbit,
 * Mouse, Fox and then Bear, until the umbrella is too small and a leaf takes its place. Five pages
 * are set in the rain and the last in the meadow, under a rainbow. Other code looks the unit up by
 * topic and takes words, thoughts, facts and pages by their place in the lists.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * Cloud-with-rain, cloud and umbrella lead the words, so these are the ones a learn course shows;
 * rainbow and sun come seventh and eighth and miss the youngest grade's book. The page a trekway
 * course shows alone is the fourth, where Bear does not fit: the umbrella's last number drops from
 * 290 to 230 there, beside Bear's 420. The long text of the first page calls the umbrella purple,
 * so picture and text have to change together. Wording differs between the two Chinese texts, as
 * with 水鞋 and 雨鞋 for boots, so converting the characters is not enough.
 */
export const rain: Unit = {
  topic: 'rain',
  aim: words(
    '觀察天氣的變化，學會照顧別人。',
    '观察天气的变化，学会照顾别人。',
    'Watch how the weather changes, and look after each other.',
  ),
  words: ['cloud-with-rain', 'cloud', 'umbrella', 'droplet', 'high-voltage', 'wind-face', 'rainbow', 'sun'],
  questions: [
    ask(
      words('下雨天，要帶甚麼？', '下雨天，要带什么？', 'What do we take along when it rains?'),
      'umbrella',
      'telescope',
      'candle',
      'drum',
    ),
    ask(
      words('雨從哪裏來？', '雨从哪里来？', 'Where does rain come from?'),
      'cloud',
      'sun',
      'teapot',
      'deciduous-tree',
    ),
    ask(
      words('哪一樣有七種顏色？', '哪一样有七种颜色？', 'Which one has seven colours?'),
      'rainbow',
      'cloud',
      'droplet',
      'snowflake',
    ),
    ask(
      words(
        '轟隆隆之前，天上亮了一下。是甚麼？',
        '轰隆隆之前，天上亮了一下。是什么？',
        'A flash, and then it thunders. What was it?',
      ),
      'high-voltage',
      'star',
      'candle',
      'rainbow',
    ),
    ask(
      words('誰把你的帽子吹走了？', '谁把你的帽子吹走了？', 'Who blew your hat away?'),
      'wind-face',
      'sun',
      'snail',
      'cloud',
    ),
  ],
  thoughts: [
    think(
      'rainy',
      [
        ['umbrella', 430, 200, 240],
        ['mei', 430, 560, 330],
        ['lok', 770, 560, 330],
      ],
      words(
        '朋友沒有帶傘，你會怎樣做？',
        '朋友没有带伞，你会怎么做？',
        'Your friend has no umbrella. What do you do?',
      ),
      words(
        '我們一起撐，肩膀靠着肩膀。',
        '我们一起撑，肩膀靠着肩膀。',
        'We share mine, shoulder to shoulder.',
      ),
    ),
    think(
      'rainy',
      [
        ['kit', 600, 560, 360],
        ['droplet', 380, 240, 70],
        ['droplet', 820, 260, 70],
      ],
      words('下雨天可以玩甚麼？', '下雨天可以玩什么？', 'What can you play when it rains?'),
      words('穿上水鞋，踩水窪！', '穿上雨鞋，踩水坑！', 'Put on boots and jump in puddles!'),
    ),
    think(
      'meadow',
      [
        ['seedling', 440, 540, 190],
        ['sunflower', 740, 550, 270],
      ],
      words('誰在等雨來？', '谁在等雨来？', 'Who is waiting for the rain?'),
      words('花和樹，它們口渴了。', '花和树，它们口渴了。', 'The flowers and the trees. They are thirsty.'),
    ),
  ],
  facts: [
    fact(
      'rainy',
      [['cloud-with-rain', 600, 270, 320]],
      words(
        '一朵雲，跟一百頭大象一樣重！',
        '一朵云，跟一百头大象一样重！',
        'One cloud is as heavy as a hundred elephants!',
      ),
    ),
    fact(
      'sea',
      [
        ['sun', 820, 160, 150],
        ['droplet', 450, 300, 80],
        ['droplet', 600, 230, 70],
        ['cloud', 520, 110, 170],
      ],
      words(
        '太陽把海水變成雲，雲再變成雨。',
        '太阳把海水变成云，云再变成雨。',
        'The sun turns the sea into clouds, and the clouds turn into rain.',
      ),
    ),
    fact(
      'rainy',
      [['high-voltage', 600, 270, 260]],
      words(
        '先看到閃電，後聽到打雷：光跑得比聲音快。',
        '先看到闪电，后听到打雷：光跑得比声音快。',
        'First the flash, then the thunder: light is faster than sound.',
      ),
    ),
  ],
  story: {
    name: words('一把傘，幾個朋友？', '一把伞，几个朋友？', 'Room for One More'),
    pages: [
      tell(
        'rainy',
        [
          ['umbrella', 600, 190, 260],
          ['rabbit', 600, 560, 350],
        ],
        words('下雨了，小兔撐起傘。', '下雨了，小兔撑起伞。', 'Rain! Rabbit opens the umbrella.'),
        words(
          '滴答，滴答，下雨了。小兔撐起一把紫色的傘。',
          '滴答，滴答，下雨了。小兔撑起一把紫色的伞。',
          'Drip, drop, it rains. Rabbit opens a purple umbrella.',
        ),
      ),
      tell(
        'rainy',
        [
          ['umbrella', 560, 200, 280],
          ['rabbit', 520, 560, 330],
          ['mouse', 780, 565, 200],
        ],
        words('「快進來！」', '“快进来！”', '“Come in, quick!”'),
        words(
          '小老鼠淋濕了。「快進來！」小兔說。',
          '小老鼠淋湿了。“快进来！”小兔说。',
          'Mouse is all wet. “Come in, quick!” says Rabbit.',
        ),
      ),
      tell(
        'rainy',
        [
          ['fox', 370, 560, 310],
          ['umbrella', 600, 200, 290],
          ['rabbit', 600, 560, 320],
          ['mouse', 800, 565, 190],
        ],
        words('小狐狸也進來了。', '小狐狸也进来了。', 'In comes Fox, too.'),
        words(
          '小狐狸也淋濕了。「擠一擠，還有位置！」',
          '小狐狸也淋湿了。“挤一挤，还有位置！”',
          'Fox is wet as well. “Squeeze up! There is room for one more.”',
        ),
      ),
      tell(
        'rainy',
        [
          ['umbrella', 430, 250, 230],
          ['rabbit', 430, 565, 270],
          ['bear', 790, 560, 420],
        ],
        words('大熊來了，傘太小！', '大熊来了，伞太小！', 'Here comes Bear. Too big!'),
        words(
          '大熊來了！可是牠那麼大，傘那麼小。怎麼辦？',
          '大熊来了！可是它那么大，伞那么小。怎么办？',
          'Here comes Bear! But Bear is so big, and the umbrella is so small. What now?',
        ),
      ),
      tell(
        'rainy',
        [
          ['mouse', 380, 570, 170],
          ['bear', 600, 560, 420],
          ['leafy-green', 600, 110, 300],
          ['fox', 830, 570, 230],
        ],
        words('大熊拿來一片大葉子。', '大熊拿来一片大叶子。', 'Bear brings a big, big leaf.'),
        words(
          '大熊摘來一片大葉子，舉得高高的。這下子，大家都不怕雨了！',
          '大熊摘来一片大叶子，举得高高的。这下子，大家都不怕雨了！',
          'Bear picks a big, big leaf and holds it up high. Now there is room for everyone!',
        ),
      ),
      tell(
        'meadow',
        [
          ['rainbow', 620, 190, 320],
          ['rabbit', 420, 560, 270],
          ['bear', 640, 560, 330],
          ['mouse', 840, 565, 180],
        ],
        words('雨停了，彩虹出來了。', '雨停了，彩虹出来了。', 'The rain stops. A rainbow!'),
        words(
          '雨停了，彩虹出來了。「明天再下雨吧！」小老鼠說。',
          '雨停了，彩虹出来了。“明天再下雨吧！”小老鼠说。',
          'The rain stops, and there is a rainbow. “I hope it rains tomorrow!” says Mouse.',
        ),
      ),
    ],
  },
};
