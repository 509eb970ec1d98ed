/*
 * Sets the tasks that families do together and files them on the shelf as course 503. The tasks
 * stand in a constant list, which setTasks turns into rows for the course and works of the given
 * child. The rows go into the course at once, while the works and the category go back to the
 * caller, to be joined to those of the rest of the world. The list is built when the module loads,
 * so the media it points to must be there by then.
 */
import { words } from '../making/words';
import type { Calendar } from './calendar';
import { categoryPicture } from './catalogue';
import { spoken } from './made';
import { media, served } from './media';
import { filmFrame } from './pasted';
import type { Shelf } from './shelf';
import { listen, read, see, setTasks, step, type Task } from './tasks';
import type { Category, Submission } from './types';

/**
 * The work shows how far a task has come: the first two have none, the third has a file alone, and
 * the last two add a star and a comment. Photos and documents are taken by their place in media,
 * so a new order there changes what was handed in here.
 */
const tasks: Task[] = [
  {
    topic: 'rainbow',
    name: words('畫一道彩虹', '画一道彩虹', 'Paint a rainbow'),
    steps: [
      step(
        'rainbow',
        '一起數數彩虹有多少種顏色。',
        '一起数数彩虹有多少种颜色。',
        'Count the colours of a rainbow together.',
      ),
      step('paintbrush', '在畫板上把它畫出來。', '在画板上把它画出来。', 'Paint it on the sketchboard.'),
    ],
    days: [-1, 6],
    attachments: [see('rainbow'), see('rain')],
  },
  {
    topic: 'dim-sum',
    name: words('幫忙做早餐', '帮忙做早餐', 'Help with breakfast'),
    steps: [
      step('cooking', '和爸爸媽媽一起做早餐。', '和爸爸妈妈一起做早餐。', 'Make breakfast with mum or dad.'),
      step(
        'camera',
        '拍幾張相片，告訴我們你做了甚麼。',
        '拍几张照片，告诉我们你做了什么。',
        'Take some photos and show us.',
      ),
    ],
    days: [-3, 4],
    attachments: [read(2), listen(words('早餐真好吃！', '早餐真好吃！', 'What a lovely breakfast!'))],
  },
  {
    topic: 'frog',
    name: words('學青蛙跳', '学青蛙跳', 'Jump like a frog'),
    steps: [
      step('frog', '跳一跳，請家人拍下來。', '跳一跳，请家人拍下来。', 'Jump, and have somebody film you.'),
    ],
    letter: words(filmFrame('frog'), filmFrame('frog'), filmFrame('frog')),
    days: [-6, 1],
    work: { file: served(media.photos[0]) },
  },
  {
    topic: 'whale',
    name: words('用紙碟做大魚', '用纸碟做大鱼', 'A fish from a paper plate'),
    steps: [step('scissors', '剪一剪，貼一貼。', '剪一剪，贴一贴。', 'Cut and glue.')],
    days: [-12, -4],
    work: {
      file: served(media.photos[2]),
      comment: '做得真細心，魚鱗都貼好了！ So carefully made!',
      star: 4,
      commentVoice: spoken(words('做得真好！', '做得真好！', 'Well done!'))[0].file,
      commentFile: served(media.documents[1].file),
      isShown: true,
    },
  },
  {
    topic: 'moon',
    name: words('看月亮，說故事', '看月亮，说故事', 'Tell a story about the moon'),
    steps: [step('studio-microphone', '把故事錄下來。', '把故事录下来。', 'Record your story.')],
    days: [-20, -13],
    work: { file: served(media.photos[4]), comment: '下次再大聲一點。 A little louder next time.', star: 2 },
  },
];

/** What families do together for the kindergarten: open, handed in, marked. */
export function createFamilyTasks(
  shelf: Shelf,
  date: Calendar,
  child: string,
): { category: Category; works: Submission[] } {
  const { rows, works } = setTasks(shelf, date, tasks, '503', child);
  // The messages look up the first row of this course, so it must be on the shelf, rows and all,
  // before they are written.
  shelf.course('503', words('親子任務', '亲子任务', 'Family tasks'), rows, {
    description: words(
      '<p class="Normal">爸爸媽媽&nbsp;&amp;&nbsp;孩子，一起完成。</p>',
      '<p class="Normal">爸爸妈妈&nbsp;&amp;&nbsp;孩子，一起完成。</p>',
      '<p class="Normal">For parents&nbsp;&amp;&nbsp;children: let&#39;s do it together.</p>',
    ),
    classes: ['k2a'],
  });
  // Carries the same id as the course above, which ties the category to its rows.
  const category = {
    course: '503',
    type: 'SCHOOL',
    status: 'VALID',
    picture: categoryPicture('tasks'),
  } as const;
  return { category, works };
}
