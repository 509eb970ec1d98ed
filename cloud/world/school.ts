/*
 * Makes the schools with their classes, and a timetable of live lessons, all placed around today
 * so that they don't grow old. Both functions describe the common shape in an inner helper and
 * then list what differs. createSchools works from the calendar alone; createLessons also needs
 * the present moment, because one lesson has to be running now. The ids of schools and classes are
 * those that the pupils' bindings in people.ts refer to, so they must change on both sides.
 */
import { type Text, words } from '../making/words';
import { type Calendar, HOUR, momentOf, twoDigits } from './calendar';
import { orchardLane, willowBridge } from './people';
import type { Grade, Lesson, School, SchoolClass } from './types';

export function createSchools(date: Calendar): School[] {
  // Takes the year of the day 243 days ago, so that the school year turns in autumn. In a common
  // year 1 September goes back to 1 January of the same year, while 31 August still lands on 31
  // December of the year before. In a leap year the turn comes one day earlier.
  const thisYear = Number(date(-243).slice(0, 4));
  // The year is a span such as 2030-2031, and only a class that starts in thisYear is current. The
  // same characters serve for both Chinese texts, so a name whose characters differ between the
  // two would need another parameter. Names may repeat: k2a and k1old are both Pear, and the id
  // tells them apart.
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
      name: words('果園幼稚園', '果园幼儿园', 'Orchard Lane Kindergarten'),
      classes: [
        schoolClass('k1a', 'K1', '小梅班', 'Plum'),
        schoolClass('k2a', 'K2', '小梨班', 'Pear'),
        schoolClass('k2b', 'K2', '小杏班', 'Apricot'),
        schoolClass('k3a', 'K3', '小桃班', 'Peach'),
        schoolClass('k1old', 'K1', '小梨班', 'Pear', thisYear - 1),
      ],
    },
    {
      id: willowBridge,
      name: words('柳橋幼稚園', '柳桥幼儿园', 'Willow Bridge Kindergarten'),
      classes: [schoolClass('w2a', 'K2', '小柳班', 'Willow')],
    },
  ];
}

/** Live lessons: over, under way at whatever time the cloud starts, later today, and to come. */
export function createLessons(date: Calendar, now: number): Lesson[] {
  // Lasts half an hour unless an end is given; the default end is worked out from the days and
  // hour of the same call. The status follows the day alone: today's and tomorrow's lessons are
  // DONE as well, and PENDING starts at two days ahead. The meeting id adds the days to a base, so
  // -30 gives 555000070, and lessons on one day share an id.
  const lesson = (
    days: number,
    hour: number,
    title: Text,
    bring = words('', '', ''),
    end = date(days, `${twoDigits(hour)}:30:00`),
  ): Lesson => ({
    start: date(days, `${twoDigits(hour)}:00:00`),
    end,
    title,
    description: bring,
    status: days > 1 ? 'PENDING' : 'DONE',
    meeting: { id: `${555000100 + days}`, password: 'plum & pear' },
  });
  // Characters 11 and 12 of the moment hold the hour. At 14:20 the running lesson starts at 14:00
  // and ends at 15:59:59; at 23:40 it ends at 00:59:59 on the next day.
  const hour = Number(momentOf(now).slice(11, 13));
  // Whoever looks at the end of an hour, or of a day, still finds it under way.
  const late = `${momentOf(now + HOUR).slice(0, 13)}:59:59`;
  const crayon = words('帶上一支顏色筆。', '带上一支彩色笔。', 'Bring a crayon.');
  const paper = words(
    '請準備一張綠色的正方形紙，和一支黑色筆給青蛙畫眼睛。摺好了，我們來比賽誰的青蛙跳得最遠！',
    '请准备一张绿色的正方形纸，和一支黑色笔给青蛙画眼睛。折好了，我们来比赛谁的青蛙跳得最远！',
    'Please have a square of green paper and a black pen for the eyes. Then we will see whose frog jumps the farthest!',
  );
  // The morning lesson must be over: from nine it is today's, and before that yesterday's. The
  // order isn't strictly by time: at 20:00 the running lesson still stands before the one at
  // 19:00.
  return [
    lesson(-30, 16, words('認識新朋友', '认识新朋友', 'Meet your new friends')),
    lesson(-3, 16, words('一起唱歌', '一起唱歌', 'Singing together')),
    lesson(hour > 8 ? 0 : -1, 8, words('早安，小朋友', '早安，小朋友', 'Good morning, everyone'), crayon),
    lesson(0, hour, words('和雪老師畫畫', '和雪老师画画', 'Draw with Miss Suet'), crayon, late),
    lesson(0, 19, words('睡前故事', '睡前故事', 'A story before bed')),
    lesson(1, 10, words('影子遊戲', '影子游戏', 'Games with shadows')),
    lesson(2, 16, words('摺紙青蛙', '折纸青蛙', 'Fold a paper frog'), paper),
    lesson(9, 16, words('親子體操', '亲子体操', 'Stretch with your family')),
    lesson(31, 16, words('花園裏的小蟲', '花园里的小虫', 'Bugs in the garden'), crayon),
  ];
}
