import { words } from '../making/words';
import { fact as idea, type Page } from './series/unit';

/** What a family might do together after each topic of the series, on a rainy afternoon or on the way home. */
export const ideas: Partial<Record<string, Page[]>> = {
  frog: [
    idea(
      'rainy',
      [
        ['umbrella', 400, 200, 220],
        ['mei', 400, 560, 320],
        ['snail', 760, 550, 190],
      ],
      words(
        '雨停了，一起出去找蝸牛！牠背着甚麼？',
        '雨停了，一起出去找蜗牛！它背着什么？',
        'The rain has stopped. Let’s go and find a snail!',
      ),
    ),
    idea(
      'room',
      [
        ['dad', 400, 560, 390],
        ['lok', 780, 560, 330],
        ['frog', 600, 500, 150],
      ],
      words(
        '用紙摺一隻青蛙，看牠能跳多遠！',
        '用纸折一只青蛙，看它能跳多远！',
        'Fold a frog out of paper. How far can it jump?',
      ),
    ),
    idea(
      'pond',
      [
        ['frog', 420, 560, 210],
        ['crayon', 640, 540, 150],
        ['snail', 820, 560, 150],
      ],
      words(
        '畫出青蛙的家。誰住在隔壁？',
        '画出青蛙的家。谁住在隔壁？',
        'Draw where the frog lives. Who lives next door?',
      ),
    ),
  ],
  whale: [
    idea(
      'room',
      [
        ['sailboat', 560, 310, 170],
        ['bathtub', 600, 560, 430],
      ],
      words(
        '摺一隻紙船，讓它在浴缸裏航行。',
        '折一只纸船，让它在浴缸里航行。',
        'Fold a paper boat, and let it sail in the bath.',
      ),
    ),
    idea(
      'room',
      [
        ['mum', 400, 560, 390],
        ['yan', 790, 560, 310],
        ['bed', 600, 570, 330],
      ],
      words(
        '用被子和枕頭搭一個大海，一起潛水！',
        '用被子和枕头搭一个大海，一起潜水！',
        'Build a sea out of blankets and pillows, and dive in!',
      ),
    ),
  ],
  'dim-sum': [
    idea(
      'kitchen',
      [
        ['mum', 420, 560, 400],
        ['mei', 780, 560, 340],
        ['table', 0, 0, 0],
        ['dumpling', 520, 500, 120],
        ['dumpling', 680, 500, 120],
      ],
      words(
        '一起包餃子！每一個都可以不一樣。',
        '一起包饺子！每一个都可以不一样。',
        'Make dumplings together. Each may look different!',
      ),
    ),
    idea(
      'kitchen',
      [
        ['kit', 600, 560, 380],
        ['table', 0, 0, 0],
        ['fork-and-knife-with-plate', 430, 500, 150],
        ['teapot', 770, 500, 140],
      ],
      words(
        '今天由你擺碗筷，誰坐在哪裏？',
        '今天由你摆碗筷，谁坐在哪里？',
        'You lay the table today. Who sits where?',
      ),
    ),
  ],
  bus: [
    idea(
      'room',
      [
        ['lok', 400, 560, 330],
        ['chair', 610, 560, 220],
        ['chair', 800, 560, 220],
      ],
      words(
        '把椅子排成一輛巴士。誰來開車？',
        '把椅子排成一辆公交车。谁来开车？',
        'Make a bus out of chairs. Who is the driver?',
      ),
    ),
    idea(
      'street',
      [
        ['dad', 400, 560, 370],
        ['yan', 560, 560, 270],
        ['bus', 800, 560, 250],
      ],
      words(
        '回家路上，一起數一數有多少輛巴士。',
        '回家路上，一起数一数有多少辆公交车。',
        'On your way home, count the buses together.',
      ),
    ),
  ],
  rain: [
    idea(
      'rainy',
      [
        ['bucket', 600, 560, 250],
        ['droplet', 440, 260, 80],
        ['droplet', 760, 240, 80],
      ],
      words(
        '下雨時，放一個小桶在門外。接到多少雨水？',
        '下雨时，放一个小桶在门外。接到多少雨水？',
        'When it rains, put a bucket outside. How much rain is in it?',
      ),
    ),
    idea(
      'rainy',
      [
        ['mum', 420, 560, 370],
        ['kit', 640, 560, 290],
        ['water-wave', 820, 570, 120],
      ],
      words(
        '穿上水鞋，一起去踩水窪！',
        '穿上雨鞋，一起去踩水坑！',
        'Put on your boots, and jump in puddles together!',
      ),
    ),
  ],
  'moon-festival': [
    idea(
      'night',
      [
        ['red-paper-lantern', 620, 330, 180],
        ['mei', 430, 560, 310],
        ['mum', 800, 560, 380],
      ],
      words(
        '用紙做一個燈籠，晚上一起提着它散步。',
        '用纸做一个灯笼，晚上一起提着它散步。',
        'Make a paper lantern, and take it for a walk tonight.',
      ),
    ),
    idea(
      'night',
      [
        ['flashlight', 420, 540, -180],
        ['rabbit', 760, 560, 280],
      ],
      words(
        '關了燈，用手電筒和小手變出一隻兔子。',
        '关了灯，用手电筒和小手变出一只兔子。',
        'Lights off! Make a rabbit with a torch and your hands.',
      ),
    ),
  ],
  moon: [
    idea(
      'night',
      [
        ['full-moon-face', 780, 170, 210],
        ['kit', 430, 560, 310],
        ['memo', 640, 550, 120],
      ],
      words(
        '今晚看看月亮，把它畫下來。它是圓的嗎？',
        '今晚看看月亮，把它画下来。它是圆的吗？',
        'Look at the moon tonight and draw it. Is it round?',
      ),
    ),
    idea(
      'room',
      [
        ['lok', 400, 560, 330],
        ['package', 600, 560, 210],
        ['rocket', 800, 400, 210],
      ],
      words(
        '用紙箱做一枝火箭，五、四、三、二、一！',
        '用纸箱做一支火箭，五、四、三、二、一！',
        'Build a rocket out of boxes. Five, four, three, two, one!',
      ),
    ),
  ],
  sunflower: [
    idea(
      'room',
      [
        ['yan', 410, 560, 320],
        ['seedling', 640, 550, 140],
        ['droplet', 800, 330, 90],
      ],
      words(
        '把一顆豆子放在濕棉花上，每天早上看看它。',
        '把一颗豆子放在湿棉花上，每天早上看看它。',
        'Lay a bean on wet cotton, and look at it every morning.',
      ),
    ),
    idea(
      'meadow',
      [
        ['dad', 400, 560, 380],
        ['mei', 580, 560, 290],
        ['maple-leaf', 780, 540, 120],
        ['fallen-leaf', 880, 550, 100],
      ],
      words(
        '一起去撿樹葉，拼成一幅圖畫。',
        '一起去捡树叶，拼成一幅图画。',
        'Collect leaves together, and make a picture with them.',
      ),
    ),
  ],
};
