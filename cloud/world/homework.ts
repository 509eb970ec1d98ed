/*
 * Makes the homework of a class and the works handed in for it, by one child and by the
 * classmates. The child's works come from setTasks, together with the rows; those of the others
 * are made class by class from the counts that stand beside each task. The rows are handed back
 * and not filed here, because the caller mixes them with lessons in a course of its own. Works for
 * a lesson are made the same way, but they look for their task on the shelf, so that lesson must
 * have been filed before.
 */
import { words } from '../making/words';
import type { Calendar } from './calendar';
import { type ClassProgress, createClassWorks } from './classmates';
import { filmItems, worksheetItem } from './items';
import { lineDrawingOf, spoken } from './made';
import { media, served, topicsAbout } from './media';
import { concertWeek } from './pasted';
import type { Shelf } from './shelf';
import { listen, read, see, setTasks, step, type Task } from './tasks';
import type { Item, Person, Row, Submission } from './types';

/**
 * Takes the first song with this slug. Without one it is undefined, and the list of tasks below
 * would throw as the module loads, when it reads the film.
 */
const [moonSong] = media.songs.filter(({ slug }) => slug === 'moon-bed');

/**
 * The spread comes first, so that the name and the file given here replace those of the picture
 * and the rest of it stays.
 */
const toColour: Item = {
  ...see('frog'),
  name: words('填色：小青蛙', '填色：小青蛙', 'A frog to colour'),
  file: lineDrawingOf('frog'),
};
/**
 * Holds one paper for each of the three written languages; the one in zh is also the file of the
 * item itself.
 */
const worksheet = worksheetItem(words('青蛙工作紙', '青蛙练习纸', 'Worksheet about frogs'), 'frog');

interface Homework extends Task {
  /**
   * How many classmates have handed in and how many of those works are marked, so marked stays at
   * or below handedIn. Fish, for one, has 13 and 10.
   */
  others: ClassProgress;
}
/**
 * The order counts: the rows are matched to these by place, and the first task becomes the first
 * row of course 501, which a message to the family points to.
 */
const tasks: Homework[] = [
  {
    topic: 'frog',
    others: { thing: 'frog', handedIn: 3, marked: 0 },
    steps: [
      step('crayon', '給小青蛙塗上顏色。', '给小青蛙涂上颜色。', 'Colour the frog.'),
      step('camera', '拍一張相片給我看！', '拍一张照片给我看！', 'Take a photo and show me!'),
    ],
    days: [0, 7],
    attachments: [toColour, worksheet],
  },
  {
    topic: 'hands',
    others: { thing: 'soap', handedIn: 6, marked: 0 },
    name: words('洗手五步曲', '洗手五步曲', 'Five steps to clean hands'),
    steps: [
      step('soap', '一步一步地洗手。', '一步一步地洗手。', 'Wash your hands, step by step.'),
      step(
        'camera-with-flash',
        '每一步拍一張相片，一共五張。',
        '每一步拍一张照片，一共五张。',
        'Take a photo of each step: five in all.',
      ),
    ],
    days: [-1, 6],
    attachments: [see('hands')],
  },
  {
    topic: 'sunflower',
    others: { thing: 'sunflower', handedIn: 11, marked: 4 },
    name: words('種一顆種子', '种一颗种子', 'Plant a seed'),
    steps: [
      step('seedling', '把種子放進泥土裏。', '把种子放进泥土里。', 'Put a seed into the soil.'),
      step('droplet', '每天給它澆一點水。', '每天给它浇一点水。', 'Give it a little water every day.'),
      step('pencil', '把它的樣子畫下來。', '把它的样子画下来。', 'Draw what it looks like.'),
    ],
    days: [-4, 10],
    attachments: [
      see('sunflower'),
      read(0),
      read(2),
      {
        ...read(0),
        name: words('給家長的信', '给家长的信', 'A letter to the family'),
        file: served('documents/to-the-family.docx'),
      },
      ...filmItems(topicsAbout('sunflower')[0]),
      listen(words('快高長大！', '快快长大！', 'Grow, little seed, grow!')),
    ],
    work: { file: served('photos/sunny-house.jpg') },
  },
  {
    topic: 'fish',
    others: { thing: 'tropical-fish', handedIn: 13, marked: 10 },
    name: words('紙碟小魚', '纸碟小鱼', 'A paper fish'),
    steps: [
      step('scissors', '剪出小魚的身體。', '剪出小鱼的身体。', 'Cut out the fish.'),
      step('artist-palette', '給牠畫上漂亮的鱗片。', '给它画上漂亮的鳞片。', 'Paint its beautiful scales.'),
    ],
    days: [-9, -2],
    attachments: [see('fish')],
    work: {
      file: served('photos/paper-fish.jpg'),
      star: 4,
      comment: '每一片魚鱗都這麼漂亮，老師很喜歡！ Every single scale is beautiful!',
      commentVoice: spoken(words('做得真好！', '做得真好！', 'Well done!'))[0].file,
      commentFile: served('pictures/fish.png'),
      reward: '小小藝術家 Little artist',
      rank: 1,
      isShown: true,
    },
  },
  {
    topic: 'moon',
    others: { thing: 'full-moon', handedIn: 13, marked: 13 },
    name: words('唱首歌給月亮聽', '唱首歌给月亮听', 'Sing for the moon'),
    letter: concertWeek,
    days: [-16, -9],
    work: {
      file: served(moonSong.film),
      star: 3,
      commentVoice: spoken(words('你唱得真動聽！', '你唱得真动听！', 'You sing so well!'))[0].file,
    },
  },
];

/** What Mei's teacher has set for the class: new, handed in, marked. */
export function createHomework(
  shelf: Shelf,
  date: Calendar,
  course: string,
  child: string,
  people: Person[],
): { rows: Row[]; works: Submission[] } {
  const { rows, works } = setTasks(shelf, date, tasks, course, child);
  const others = people.filter(({ id }) => id !== child);
  // Relies on setTasks giving one row for each task, in the same order. The child was filtered out
  // above, as those works are already among the ones from setTasks.
  const theirs = tasks.flatMap(({ others: progress }, place) =>
    worksOf(others, progress, { resource: rows[place].resource ?? '', course }, date),
  );
  return { rows, works: [...works, ...theirs] };
}

/** What the classes have made in a lesson about rabbits: homework lies inside the courses of a school, too. */
export function createLessonWorks(
  shelf: Shelf,
  date: Calendar,
  child: string,
  people: Person[],
): Submission[] {
  // The first lesson of the school, numbered 510 + 1 where the lessons are made.
  const course = '511';
  const isTask = ({ resource = '' }: Row) => shelf.resources.get(resource)?.type === 'project';
  // Falls back to an empty id when the course is not on the shelf or has no project. The works are
  // then still made, but belong to no task that can be found, so the lessons have to be filed
  // first.
  const { resource = '' } = shelf.courses.get(course)?.rows.find(isTask) ?? {};
  const pupils = people.filter(({ id, grade }) => id !== child && grade === 'K2');
  return worksOf(pupils, { thing: 'rabbit', handedIn: 4, marked: 2 }, { resource, course }, date);
}

/**
 * Goes through the classes one at a time and hands the same counts to each: they are meant for a
 * class and not shared out among the three. Whoever has no school, or is in another class, is left
 * out. As a const it can be used by the functions above, since they run after the module has
 * loaded.
 */
const worksOf = (
  people: Person[],
  progress: ClassProgress,
  task: Pick<Submission, 'resource' | 'course'>,
  date: Calendar,
): Submission[] =>
  ['k2a', 'k2b', 'k3a'].flatMap((classId) => {
    const pupils = people.filter(({ school }) => school?.classId === classId);
    return createClassWorks(pupils, progress, task, date);
  });
