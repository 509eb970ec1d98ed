/*
 * Holds the course about a meal of dim sum as plain data, with the same parts as the one about the
 * bus: a goal, words, questions, thoughts, facts and a story. The helpers shape the entries, and
 * the texts come in three versions whose Chinese wording differs too, such as 婆婆 and 外婆, so a
 * change in one has to be written anew in the other. The story builds on itself: the dumpling with
 * a hole is said to smile on the fourth page, and the last page comes back to it, so its pages
 * can't be shuffled.
 */
import { words } from '../../making/words';
import { ask, fact, tell, think, type Unit } from './unit';

/**
 * The second and third words, shrimp and leafy-green, become pictures on the course menu through
 * cardsOf, as do the first thought and the first story page. In the questions the right answer
 * stands first; the toothbrush is right in the last one without being among the words. In the
 * kitchen scenes people come before the table and other things after it, an order to keep when
 * adding to a scene. A picture may appear several times in one scene, like the three dumplings in
 * the second fact, so its name can't serve as a key there.
 */
export const dimSum: Unit = {
  topic: 'dim-sum',
  aim: words(
    '說出食物和餐具的名字，學習和家人分享。',
    '说出食物和餐具的名字，学习和家人分享。',
    'Name what is on the table, and share it with the family.',
  ),
  words: [
    'dumpling',
    'shrimp',
    'leafy-green',
    'cooked-rice',
    'teapot',
    'teacup-without-handle',
    'chopsticks',
    'bowl-with-spoon',
  ],
  questions: [
    ask(
      words('用甚麼夾點心？', '用什么夹点心？', 'What do we pick up dim sum with?'),
      'chopsticks',
      'umbrella',
      'toothbrush',
      'telescope',
    ),
    ask(
      words('茶從哪裏倒出來？', '茶从哪里倒出来？', 'Where does the tea come from?'),
      'teapot',
      'bucket',
      'cloud',
      'bowl-with-spoon',
    ),
    ask(
      words('哪一樣是綠色的？', '哪一样是绿色的？', 'Which one is green?'),
      'leafy-green',
      'cooked-rice',
      'shrimp',
      'teapot',
    ),
    ask(
      words('哪一樣以前住在水裏？', '哪一样以前住在水里？', 'Which one used to live in the water?'),
      'shrimp',
      'banana',
      'cooked-rice',
      'carrot',
    ),
    ask(
      words(
        '吃完點心，要刷牙。用哪一個？',
        '吃完点心要刷牙。用哪一个？',
        'After dim sum we brush our teeth. With what?',
      ),
      'toothbrush',
      'chopsticks',
      'candle',
      'pear',
    ),
  ],
  thoughts: [
    think(
      'kitchen',
      [
        ['mei', 420, 560, 380],
        ['kit', 790, 560, 380],
        ['table', 0, 0, 0],
        ['dumpling', 600, 500, 170],
      ],
      words('只剩一個餃子，怎麼辦？', '只剩一个饺子，怎么办？', 'There is one dumpling left. What now?'),
      words('切開它，一人一半！', '切开它，一人一半！', 'Cut it in two, half for you and half for me!'),
    ),
    think(
      'kitchen',
      [
        ['lok', 600, 560, 380],
        ['table', 0, 0, 0],
        ['steaming-bowl', 440, 500, 150],
        ['leafy-green', 760, 500, 140],
      ],
      words('你最喜歡和誰一起吃飯？', '你最喜欢和谁一起吃饭？', 'Who do you like to eat with best?'),
      words(
        '和婆婆，她會說故事給我聽。',
        '和外婆，她会讲故事给我听。',
        'With Grandma. She tells me stories.',
      ),
    ),
    think(
      'room',
      [
        ['mum', 420, 560, 400],
        ['yan', 790, 560, 330],
        ['teapot', 600, 420, 110],
      ],
      words(
        '別人給你倒茶，你會說甚麼？',
        '别人给你倒茶，你会说什么？',
        'Somebody pours you some tea. What do you say?',
      ),
      words('謝謝你！', '谢谢你！', 'Thank you!'),
    ),
  ],
  facts: [
    fact(
      'kitchen',
      [
        ['table', 0, 0, 0],
        ['dumpling', 460, 520, 190],
        ['red-heart', 760, 470, 120],
      ],
      words('「點心」就是點一點你的心。', '“点心”就是点一点你的心。', 'Dim sum means “touch the heart”.'),
    ),
    fact(
      'kitchen',
      [
        ['table', 0, 0, 0],
        ['dumpling', 430, 520, 150],
        ['dumpling', 600, 520, 150],
        ['dumpling', 770, 520, 150],
      ],
      words(
        '餃子在蒸籠裏洗熱水澡，十分鐘就熟了。',
        '饺子在蒸笼里洗热水澡，十分钟就熟了。',
        'Dumplings take a steam bath. In ten minutes they are done.',
      ),
    ),
    fact(
      'kitchen',
      [
        ['table', 0, 0, 0],
        ['teapot', 480, 520, 210],
        ['teacup-without-handle', 760, 520, 130],
      ],
      words(
        '茶壺沒水了？打開蓋子，就有人來加水。',
        '茶壶没水了？打开盖子，就有人来加水。',
        'Is the teapot empty? Leave its lid open, and somebody fills it.',
      ),
    ),
  ],
  story: {
    name: words('餃子長這樣', '饺子长这样', 'A Dumpling Like a Boat'),
    pages: [
      tell(
        'kitchen',
        [
          ['mum', 400, 560, 420],
          ['mei', 790, 560, 360],
          ['table', 0, 0, 0],
        ],
        words('今天一起包餃子。', '今天一起包饺子。', 'Today we make dumplings.'),
        words(
          '今天，小美和媽媽一起包餃子。洗洗手，開始啦！',
          '今天，小美和妈妈一起包饺子。洗洗手，开始啦！',
          'Today Mei and Mum make dumplings. Wash your hands, and off we go!',
        ),
      ),
      tell(
        'kitchen',
        [
          ['mei', 400, 560, 380],
          ['table', 0, 0, 0],
          ['dumpling', 620, 520, 170],
          ['sailboat', 820, 300, 140],
        ],
        words('這個像小船。', '这个像小船。', 'This one looks like a boat.'),
        words(
          '第一個餃子像小船，好像可以在湯裏划呀划。',
          '第一个饺子像小船，好像可以在汤里划呀划。',
          'The first one looks like a boat. It could sail across the soup!',
        ),
      ),
      tell(
        'kitchen',
        [
          ['mei', 400, 560, 380],
          ['table', 0, 0, 0],
          ['dumpling', 620, 520, 170],
          ['crescent-moon', 820, 290, 130],
        ],
        words('這個像月亮。', '这个像月亮。', 'This one looks like the moon.'),
        words(
          '第二個餃子彎彎的，像天上的月亮。',
          '第二个饺子弯弯的，像天上的月亮。',
          'The second one is curved, like the moon in the sky.',
        ),
      ),
      tell(
        'kitchen',
        [
          ['mum', 400, 560, 420],
          ['mei', 790, 560, 360],
          ['table', 0, 0, 0],
          ['dumpling', 600, 530, 120],
        ],
        words('哎呀，這個破了！', '哎呀，这个破了！', 'Oh no, this one has a hole!'),
        words(
          '哎呀，第三個破了一個洞！媽媽說：「沒關係，它在笑呢。」',
          '哎呀，第三个破了一个洞！妈妈说：“没关系，它在笑呢。”',
          'Oh no, the third one has a hole! “Never mind,” says Mum. “It is smiling.”',
        ),
      ),
      tell(
        'kitchen',
        [
          ['table', 0, 0, 0],
          ['pot-of-food', 600, 550, 260],
          ['dumpling', 470, 260, 110],
          ['dumpling', 720, 230, -110],
        ],
        words('好香啊！', '好香啊！', 'Mmm, that smells good!'),
        words(
          '咕嘟咕嘟，餃子在湯裏跳舞。好香啊！',
          '咕嘟咕嘟，饺子在汤里跳舞。好香啊！',
          'Bubble, bubble, the dumplings dance in the soup. Mmm!',
        ),
      ),
      tell(
        'kitchen',
        [
          ['dad', 330, 560, 420],
          ['mei', 600, 560, 350],
          ['lok', 850, 560, 350],
          ['table', 0, 0, 0],
          ['dumpling', 465, 560, 110],
          ['dumpling', 725, 560, 110],
        ],
        words('一人一個，一起吃！', '一人一个，一起吃！', 'One for each of us!'),
        words(
          '一人一個。小美選了會笑的那個：「它最好吃！」',
          '一人一个。小美选了会笑的那个：“它最好吃！”',
          'One for each of us. Mei takes the one that smiles. “It is the best of all!”',
        ),
      ),
    ],
  },
};
