import { words } from '../making/words';
import type { Calendar } from './calendar';
import { categoryPicture } from './catalogue';
import { media, type Topic, topicsAbout } from './media';
import { orchardLane } from './people';
import { unitAbout } from './series';
import type { Shelf } from './shelf';
import type { Category, Course, Row } from './types';

const switches = ['', 'Y', 'N'] as const;
const everySwitch = switches.flatMap((before) => switches.map((after) => ({ before, after })));
const last = everySwitch.length - 1;

/** Lessons under way, to come and over. Of those under way, the first starts today and the last ends today. */
const terms: { status: Row['status']; days: (lesson: number) => [from: number, until: number] }[] = [
  { status: 'PROGRESS', days: (lesson) => [-lesson, last - lesson] },
  { status: 'SOON', days: (lesson) => [1 + 7 * lesson, 7 + 7 * lesson] },
  { status: 'FINISH', days: (lesson) => [-7 - 7 * lesson, -1 - 7 * lesson] },
];

const ofSchool = { school: orchardLane };

const summerDay = (slug: string, ...name: Parameters<typeof words>) => ({
  topic: topicsAbout(slug)[0],
  name: words(...name),
});
const summerDays = [
  summerDay('watermelon', '西瓜派對', '西瓜派对', 'Watermelon party'),
  summerDay('boat', '紙船比賽', '纸船比赛', 'Paper boat race'),
  summerDay('wind', '放風箏', '放风筝', 'Kites in the wind'),
  summerDay('crab', '沙灘尋寶', '沙滩寻宝', 'Treasure on the beach'),
  summerDay('planets', '星空晚會', '星空晚会', 'A night under the stars'),
];

/** The lessons that the teachers of Orchard Lane give, and their week in summer. */
export function createSchoolCategories(
  { about, course }: Shelf,
  date: Calendar,
  homework: Row[],
): Category[] {
  /** A course of the series where there is one, and always a riddle, a game, and something to make. */
  const lessonAbout = (topic: Topic): Row[] => [
    ...about('img_cartoon', [topic], ofSchool),
    ...(unitAbout(topic.slug) ? about('learn', [topic], ofSchool) : []),
    ...about('mc', [topic], ofSchool),
    ...about('html5_game', [topic], ofSchool),
    ...about('project', [topic], ofSchool),
    ...about('worksheet', [topic], ofSchool),
  ];

  function lesson(number: number, topic: Topic, more: Partial<Course>): Row {
    return course(`${510 + number}`, topic.name, lessonAbout(topic), more);
  }

  /** One for every way of showing a lesson outside its days. */
  const pearLessons = terms.flatMap(({ status, days }, term) =>
    everySwitch.map((shown, place) => {
      const number = term * everySwitch.length + place + 1;
      const [from, until] = days(place);
      const period = { ...shown, from: date(from), until: date(until, '23:59:59') };
      return {
        ...lesson(number, media.topics[number], { grade: 'K2', classes: ['k2a', 'k2b'], period }),
        status,
      };
    }),
  );
  const peachLesson = lesson(28, media.topics[28], { grade: 'K3', classes: ['k3a'] });
  const lessons = [...pearLessons, peachLesson];
  // Tasks need a parent, so that a child alone finds something to open beside each.
  const withTasks = homework.flatMap((task, place) => [task, ...lessons.slice(place * 2, place * 2 + 2)]);
  course(
    '501',
    words('果園的課', '果园的课', 'Our lessons'),
    [...withTasks, ...lessons.slice(homework.length * 2)],
    {
      description: words('老師和我們一起學的。', '老师和我们一起学的。', 'What we learn with our teachers.'),
      classes: ['k2a', 'k2b', 'k3a'],
    },
  );
  const summerRows = summerDays.map(({ name, topic }, day) =>
    course(`${551 + day}`, name, lessonAbout(topic)),
  );
  course('502', words('暑期活動週', '暑期活动周', 'Summer week'), summerRows, {
    description: words(
      '五天，五個好玩的早上。',
      '五天，五个好玩的早上。',
      'Five days, five mornings of fun.',
    ),
    classes: ['k1a', 'k2a'],
  });

  const school = { type: 'SCHOOL', status: 'VALID', picture: categoryPicture('school') } as const;
  return [
    { ...school, course: '501' },
    { ...school, course: '502', picture: categoryPicture('summer') },
  ];
}
