import { words } from '../making/words';
import type { Calendar } from './calendar';
import { media, served } from './media';
import { orchardLane } from './people';
import type { Grade, Lesson, School, SchoolClass, Work } from './types';

export function createSchools(date: Calendar): School[] {
  const thisYear = Number(date(-243).slice(0, 4));
  const schoolClass = (
    id: string,
    grade: Grade,
    zh: string,
    english: string,
    year = thisYear,
  ): SchoolClass => ({
    id,
    grade,
    name: words(zh, zh, english),
    year: `${year}-${year + 1}`,
    isCurrent: year === thisYear,
  });
  return [
    {
      id: orchardLane,
      name: words('果園里幼稚園', '果园里幼儿园', 'Orchard Lane Kindergarten'),
      classes: [
        schoolClass('k1a', 'K1', '小梅班', 'Plum'),
        schoolClass('k2a', 'K2', '小梨班', 'Pear'),
        schoolClass('k3a', 'K3', '小桃班', 'Peach'),
        schoolClass('k1old', 'K1', '小梨班', 'Pear', thisYear - 1),
      ],
    },
  ];
}

/** Live lessons: over, today, and to come. */
export function createLessons(date: Calendar): Lesson[] {
  const lesson = (days: number, hour: number, zh: string, cn: string, english: string): Lesson => ({
    start: date(days, `${hour}:00:00`),
    end: date(days, `${hour}:30:00`),
    title: words(zh, cn, english),
    description: words('帶上一支顏色筆。', '带上一支彩色笔。', 'Bring a crayon.'),
    status: days > 1 ? 'PENDING' : 'DONE',
    meeting: { id: `${555000100 + days}`, password: 'plum' },
  });
  return [
    lesson(-3, 16, '一起唱歌', '一起唱歌', 'Singing together'),
    lesson(0, 10, '早安，小朋友', '早安，小朋友', 'Good morning, everyone'),
    lesson(0, 17, '睡前故事', '睡前故事', 'A story before bed'),
    lesson(2, 16, '摺紙青蛙', '折纸青蛙', 'Fold a paper frog'),
    lesson(9, 16, '親子體操', '亲子体操', 'Stretch with your family'),
  ];
}

const pupils = ['Mei', 'Tin', 'Chloe', 'Yan'];

/** The wall of works: more than one page of them. */
export const createWorks = (): Work[] =>
  pupils.flatMap((pupil, row) =>
    media.photos.map((photo, place) => ({
      id: `${901 + row * media.photos.length + place}`,
      school: orchardLane,
      pupil,
      course: words('小畫家', '小画家', 'Little artists'),
      picture: served(photo),
      rank: row === 0 && place < 3 ? ([1, 2, 3] as const)[place] : null,
      hearts: (place * 3 + row) % 7,
    })),
  );
