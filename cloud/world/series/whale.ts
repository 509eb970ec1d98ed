/*
 * Supplies the lesson about whales and the sea as a single constant that is ready once the module
 * has loaded. The builders from `./unit` compute nothing: `ask` gathers the drawings after the
 * right one into the list of wrong answers, and the others only name their arguments. The right
 * answer is kept apart and not at a position of its own, so whoever shows a question has to mix it
 * in. Placed first among four options, it would move through `shuffled` to index 3, 0, 1 and 2 for
 * turns 0 to 3.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * `spouting-whale` and `whale` are two drawings, and only the first is a `ThingName`, so `whale`
 * can appear in a cast but not in `words` or `ask`. The story depends on the pair: Little Whale is
 * `whale` at size 150 beside a spouting mother of 330, and turns into `spouting-whale` at 380 on
 * the page where the fountain succeeds. A minus turns a figure round: in the fact about singing,
 * the whale at x 840 has size -190 and looks the opposite way to the one at x 450. Each x here
 * lies between 330 and 840, well within the part always in view.
 */
export const whale: Unit = {
  topic: 'whale',
  aim: words(
    '認識大海裏的動物，發現多練習就會進步。',
    '认识大海里的动物，发现多练习就会进步。',
    'Meet the animals of the sea, and see how practice helps.',
  ),
  words: [
    'spouting-whale',
    'dolphin',
    'octopus',
    'jellyfish',
    'crab',
    'spiral-shell',
    'water-wave',
    'sailboat',
  ],
  questions: [
    ask(
      words('誰會噴水？', '谁会喷水？', 'Who makes a fountain?'),
      'spouting-whale',
      'crab',
      'octopus',
      'tropical-fish',
    ),
    ask(
      words('誰有八隻手？', '谁有八只手？', 'Who has eight arms?'),
      'octopus',
      'dolphin',
      'crab',
      'jellyfish',
    ),
    ask(words('誰橫着走路？', '谁横着走路？', 'Who walks sideways?'), 'crab', 'turtle', 'dolphin', 'duck'),
    ask(
      words('甚麼可以在海上航行？', '什么可以在海上航行？', 'What sails on the sea?'),
      'sailboat',
      'bus',
      'train',
      'bicycle',
    ),
    ask(
      words(
        '把耳朵貼在哪裏，可以聽到大海？',
        '把耳朵贴在哪里，可以听到大海？',
        'Where can you hear the sea?',
      ),
      'spiral-shell',
      'star',
      'red-apple',
      'teapot',
    ),
  ],
  thoughts: [
    think(
      'beach',
      [
        ['mei', 440, 570, 300],
        ['spiral-shell', 760, 540, 130],
      ],
      words(
        '在沙灘上，你想找到甚麼？',
        '在沙滩上，你想找到什么？',
        'What would you like to find on the beach?',
      ),
      words(
        '一個會唱歌的貝殼，送給媽媽。',
        '一个会唱歌的贝壳，送给妈妈。',
        'A shell that sings, to give to my mum.',
      ),
    ),
    think(
      'underwater',
      [
        ['turtle', 440, 330, 210],
        ['tropical-fish', 760, 240, -150],
      ],
      words('怎樣可以讓大海乾乾淨淨？', '怎样可以让大海干干净净？', 'How can we keep the sea clean?'),
      words(
        '把垃圾帶回家，不留在沙灘上。',
        '把垃圾带回家，不留在沙滩上。',
        'We take our rubbish home with us.',
      ),
    ),
    think(
      'sea',
      [['spouting-whale', 600, 400, 330]],
      words(
        '如果鯨魚是你的朋友，你們會玩甚麼？',
        '如果鲸鱼是你的朋友，你们会玩什么？',
        'If a whale were your friend, what would you play?',
      ),
      words('我會坐在牠的背上滑滑梯！', '我会坐在它的背上滑滑梯！', 'I would slide down its back!'),
    ),
  ],
  facts: [
    fact(
      'sea',
      [['spouting-whale', 600, 400, 360]],
      words(
        '鯨魚不是魚，牠要浮上來呼吸。',
        '鲸鱼不是鱼，它要浮上来呼吸。',
        'A whale is no fish. It comes up to breathe.',
      ),
    ),
    fact(
      'underwater',
      [
        ['whale', 640, 300, 380],
        ['elephant', 330, 160, 90],
      ],
      words(
        '藍鯨比二十頭大象還要重！',
        '蓝鲸比二十头大象还要重！',
        'A blue whale is heavier than twenty elephants!',
      ),
    ),
    fact(
      'underwater',
      [
        ['whale', 450, 300, 260],
        ['musical-notes', 680, 170, 110],
        ['whale', 840, 330, -190],
      ],
      words(
        '鯨魚會唱歌，很遠很遠的朋友也聽得到。',
        '鲸鱼会唱歌，很远很远的朋友也听得到。',
        'Whales sing, and friends far, far away can hear them.',
      ),
    ),
  ],
  story: {
    name: words('小鯨魚的噴泉', '小鲸鱼的喷泉', 'Little Whale’s Fountain'),
    pages: [
      tell(
        'sea',
        [
          ['spouting-whale', 480, 390, 330],
          ['whale', 810, 440, 150],
        ],
        words('鯨魚媽媽噴水，好高啊！', '鲸鱼妈妈喷水，好高啊！', 'Mum makes a tall, tall fountain.'),
        words(
          '鯨魚媽媽噴起高高的水花。小鯨魚說：「我也要！」',
          '鲸鱼妈妈喷起高高的水花。小鲸鱼说：“我也要！”',
          'Mum makes a tall, tall fountain. “Me too!” says Little Whale.',
        ),
      ),
      tell(
        'sea',
        [
          ['whale', 600, 420, 260],
          ['droplet', 530, 200, 60],
        ],
        words('噗！只有一滴水。', '噗！只有一滴水。', 'Pfff! Just one drop.'),
        words(
          '小鯨魚用力一噴。噗！只有一滴水。',
          '小鲸鱼用力一喷。噗！只有一滴水。',
          'Little Whale blows and blows. Pfff! Just one drop.',
        ),
      ),
      tell(
        'sea',
        [
          ['whale', 430, 430, 230],
          ['dolphin', 790, 320, 220],
        ],
        words('「慢慢吸氣。」海豚說。', '“慢慢吸气。”海豚说。', '“Breathe in,” says Dolphin.'),
        words(
          '海豚跳過來說：「先慢慢吸一口氣，再試試看。」',
          '海豚跳过来说：“先慢慢吸一口气，再试试看。”',
          'Dolphin jumps by. “First breathe in slowly. Then try again.”',
        ),
      ),
      tell(
        'underwater',
        [['whale', 600, 300, 380]],
        words('吸呀吸，肚子圓圓的。', '吸呀吸，肚子圆圆的。', 'In, in, in. What a round tummy!'),
        words(
          '一次、兩次、三次……小鯨魚的肚子變得圓圓的。',
          '一次、两次、三次……小鲸鱼的肚子变得圆圆的。',
          'Once, twice, three times. Little Whale’s tummy grows round.',
        ),
      ),
      tell(
        'sea',
        [['spouting-whale', 600, 390, 380]],
        words('嘩！好高的噴泉！', '哗！好高的喷泉！', 'Whoosh! What a fountain!'),
        words(
          '嘩！水花飛上天，連海鷗也嚇了一跳！',
          '哗！水花飞上天，连海鸥也吓了一跳！',
          'Whoosh! Up flies the water, and the gulls get a fright!',
        ),
      ),
      tell(
        'sea',
        [
          ['rainbow', 620, 190, 300],
          ['whale', 430, 440, 210],
          ['dolphin', 800, 400, 190],
        ],
        words('看，一道彩虹！', '看，一道彩虹！', 'Look, a rainbow!'),
        words(
          '太陽照着水花，變出了一道彩虹。「那是我的！」小鯨魚笑了。',
          '太阳照着水花，变出了一道彩虹。“那是我的！”小鲸鱼笑了。',
          'The sun shines on the drops and makes a rainbow. “That one is mine!” laughs Little Whale.',
        ),
      ),
    ],
  },
};
