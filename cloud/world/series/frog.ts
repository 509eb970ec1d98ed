/*
 * Holds the pond lesson as data: one unit with an aim, words, questions, thoughts, facts and a
 * six-page story about a frog who dares to jump. The builder calls run once, when the module
 * loads, and the unit then stands first in the list of units. Other code takes parts of it by
 * position: course lists use the first two or three words, the second thought and the fourth story
 * page, while storyFor cuts the same material into a book for each grade. Reordering a list here
 * therefore changes what courses and books show, even when no text changes.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * The youngest grade reads the first six words, frog to fly, so swan and droplet stay out of its
 * book; each of the six needs an entry in things, because its name is read without a check. The
 * oldest grade gets the six story pages plus the first fact, about drinking through the skin, as a
 * seventh. In each question the fitting word comes right after the text, such as fly for what a
 * frog eats. Where someone sits on a lily pad, both entries share their first two numbers, as in
 * 520, 510 on the first page, so change them together.
 */
export const frog: Unit = {
  topic: 'frog',
  aim: words(
    '認識池塘裏的動物，明白學新事情可以慢慢來。',
    '认识池塘里的动物，明白学新本领可以慢慢来。',
    'Meet the animals of the pond, and find out that new things may take their time.',
  ),
  words: ['frog', 'lotus', 'duck', 'turtle', 'snail', 'fly', 'swan', 'droplet'],
  questions: [
    ask(words('誰會呱呱叫？', '谁会呱呱叫？', 'Who says ribbit?'), 'frog', 'snail', 'turtle', 'fly'),
    ask(words('誰背着小房子？', '谁背着小房子？', 'Who carries a house?'), 'snail', 'duck', 'frog', 'swan'),
    ask(
      words('青蛙喜歡吃甚麼？', '青蛙喜欢吃什么？', 'What does a frog like to eat?'),
      'fly',
      'carrot',
      'watermelon',
      'cooked-rice',
    ),
    ask(
      words('哪一朵花開在水上？', '哪一朵花开在水上？', 'Which flower grows on the water?'),
      'lotus',
      'sunflower',
      'seedling',
      'deciduous-tree',
    ),
    ask(
      words('誰有長長的脖子？', '谁有长长的脖子？', 'Who has a long neck?'),
      'swan',
      'frog',
      'fly',
      'snail',
    ),
  ],
  thoughts: [
    think(
      'pond',
      [
        ['lotus', 420, 470, 150],
        ['lily-pad', 640, 510, 320],
        ['frog', 640, 510, 230],
      ],
      words(
        '青蛙怕跳水，你會對牠說甚麼？',
        '青蛙怕跳水，你会对它说什么？',
        'Frog is afraid to jump. What would you say?',
      ),
      words(
        '別怕，我牽着你的手，一起跳！',
        '别怕，我牵着你的手，一起跳！',
        'Don’t be afraid. I’ll hold your hand and we’ll jump together!',
      ),
    ),
    think(
      'rainy',
      [
        ['frog', 450, 530, 200],
        ['snail', 760, 540, 160],
      ],
      words('下雨了，誰會很高興？', '下雨了，谁会很高兴？', 'It is raining. Who is happy about it?'),
      words(
        '青蛙和蝸牛！牠們喜歡濕濕的。',
        '青蛙和蜗牛！它们喜欢湿湿的。',
        'Frog and Snail! They love it when it is wet.',
      ),
    ),
    think(
      'meadow',
      [
        ['mei', 440, 560, 300],
        ['frog', 760, 550, 170],
      ],
      words('你學會了甚麼新本領？', '你学会了什么新本领？', 'What have you learned to do?'),
      words('我學會自己穿鞋子了！', '我学会自己穿鞋子了！', 'I can put on my own shoes now!'),
    ),
  ],
  facts: [
    fact(
      'pond',
      [
        ['lily-pad', 600, 510, 380],
        ['frog', 600, 510, 280],
        ['droplet', 360, 260, 90],
        ['droplet', 840, 240, 70],
      ],
      words(
        '青蛙不用嘴巴喝水，牠用皮膚喝！',
        '青蛙不用嘴巴喝水，它用皮肤喝！',
        'Frogs don’t drink with their mouths. They drink with their skin!',
      ),
    ),
    fact(
      'pond',
      [
        ['lily-pad', 460, 510, 320],
        ['frog', 460, 510, 230],
        ['fly', 800, 250, 110],
      ],
      words(
        '牠的舌頭又長又黏，一伸就捉到蒼蠅。',
        '它的舌头又长又黏，一伸就抓到苍蝇。',
        'Its tongue is long and sticky. Zap! There goes a fly.',
      ),
    ),
    fact(
      'night',
      [
        ['frog', 600, 540, 240],
        ['full-moon-face', 860, 150, 150],
      ],
      words('晚上，青蛙會唱歌找朋友。', '晚上，青蛙会唱歌找朋友。', 'At night, frogs sing to find a friend.'),
    ),
  ],
  story: {
    name: words('小青蛙跳一跳', '小青蛙跳一跳', 'One Small Hop'),
    pages: [
      tell(
        'pond',
        [
          ['lotus', 800, 470, 130],
          ['lily-pad', 520, 510, 330],
          ['frog', 520, 510, 240],
        ],
        words('小青蛙坐在池塘邊。', '小青蛙坐在池塘边。', 'Little Frog sits by the pond.'),
        words(
          '小青蛙坐在池塘邊，看着大家撲通撲通跳進水裏。',
          '小青蛙坐在池塘边，看着大家扑通扑通跳进水里。',
          'Little Frog sits by the pond and watches the others jump in.',
        ),
      ),
      tell(
        'pond',
        [
          ['lily-pad', 420, 510, 300],
          ['frog', 420, 510, 220],
          ['duck', 800, 480, 230],
        ],
        words('「跳吧！」鴨子說。', '“跳吧！”鸭子说。', '“Jump!” says Duck.'),
        words(
          '「跳吧！」鴨子說。「我有點怕。」小青蛙小聲說。',
          '“跳吧！”鸭子说。“我有点怕。”小青蛙小声说。',
          '“Jump!” says Duck. “I’m a bit scared,” whispers Little Frog.',
        ),
      ),
      tell(
        'pond',
        [
          ['lily-pad', 420, 510, 300],
          ['frog', 420, 510, 220],
          ['lily-pad', 800, 520, 260],
          ['snail', 800, 520, 180],
        ],
        words('「慢慢來。」蝸牛說。', '“慢慢来。”蜗牛说。', '“Take your time,” says Snail.'),
        words(
          '蝸牛慢慢爬過來：「不用急，先跳小小的一步。」',
          '蜗牛慢慢爬过来：“不用急，先跳小小的一步。”',
          'Snail comes along, slowly, slowly. “No hurry. Try one small hop.”',
        ),
      ),
      tell(
        'pond',
        [
          ['lotus', 360, 480, 130],
          ['frog', 600, 390, 220],
          ['lily-pad', 860, 520, 210],
          ['snail', 860, 520, 140],
        ],
        words('小青蛙跳了一小步。', '小青蛙跳了一小步。', 'Little Frog makes one small hop.'),
        words(
          '小青蛙跳了一小步，又跳了一小步。咦，真好玩！',
          '小青蛙跳了一小步，又跳了一小步。咦，真好玩！',
          'Little Frog makes one small hop, and then another. Oh! This is fun!',
        ),
      ),
      tell(
        'pond',
        [
          ['sweat-droplets', 420, 400, 150],
          ['frog', 620, 470, 240],
          ['sweat-droplets', 820, 400, -150],
        ],
        words('撲通！跳進水裏啦！', '扑通！跳进水里啦！', 'Splash! Into the water!'),
        words(
          '一、二、三，撲通！小青蛙跳進涼涼的水裏啦！',
          '一、二、三，扑通！小青蛙跳进凉凉的水里啦！',
          'One, two, three, splash! Little Frog is in the nice cool water!',
        ),
      ),
      tell(
        'pond',
        [
          ['duck', 330, 470, 170],
          ['frog', 590, 500, 220],
          ['lily-pad', 850, 520, 220],
          ['snail', 850, 520, 150],
        ],
        words('「再來一次！」', '“再来一次！”', '“Again!”'),
        words(
          '「你做到了！」大家拍手。小青蛙笑着說：「再來一次！」',
          '“你做到了！”大家拍手。小青蛙笑着说：“再来一次！”',
          '“You did it!” cheer the others. Little Frog laughs. “Again!”',
        ),
      ),
    ],
  },
};
