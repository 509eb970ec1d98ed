import type { CourseMenuRecord, LiveLessonRecord } from '../../api/records';
import { arrangeLessons, countUpcoming } from '../../app/lessons';
import { schoolMenuIdOf } from '../../courses/schoolMenu';
import { arrangeCategories, categoryName, categoryPicture, firstCategory } from './categoryOrder';

const category = (id: string, menu_type: string, more: Partial<CourseMenuRecord> = {}): CourseMenuRecord => ({
  id,
  name: id,
  file: '',
  menu_type,
  status: 'VALID',
  num_of_item: '5',
  ...more,
});
const closed = { status: 'CLOSED' };
const rows = [
  category('3', 'ZOA'),
  category('8', 'SCHOOL', closed),
  category('9', 'ZOA', closed),
  category('7', 'CLUB'),
];

test("the school's categories come first, closed ones only outside the mainland", () => {
  const ids = (region: 'hk' | 'cn') => arrangeCategories(rows, region).map(({ id }) => id);
  expect(ids('hk')).toEqual(['8', '7', '3']);
  expect(ids('cn')).toEqual(['7', '3']);
  expect(schoolMenuIdOf(rows)).toBe('7');
});

test.each([
  ['a filled school', [category('8', 'SCHOOL'), category('3', 'ZOA')], '8'],
  ['an empty school', [category('8', 'SCHOOL', { num_of_item: '0' }), category('3', 'ZOA')], '3'],
  ['an empty school and no series', [category('8', 'SCHOOL', { num_of_item: 0 }), category('4', 'ZOA')], '8'],
  ['nothing', [], undefined],
])('with %s the home opens on the right category', (_what, categories, id) => {
  expect(firstCategory(categories)?.id).toBe(id);
});

test('names and pictures of categories lose what is not for families', () => {
  expect(categoryName('2024 - 校本課程', 'zh')).toBe('2024-校本課程');
  expect(categoryName('2024 - 校本課程', 'english')).toBe('2024- School Curriculum ');
  expect(categoryPicture('http:\\/\\/cloud/a.png!small')).toBe('http://cloud/a.png');
});

test('the lessons of today come first, each day’s latest at the top; all of today count until midnight', () => {
  const lessons = ['05-04 10', '05-01 09', '05-03 10', '05-01 19', '04-28 08', '04-30 08'].map(
    (hour): LiveLessonRecord => ({ start: `2024-${hour}:00:00`, end: `2024-${hour}:30:00` }),
  );
  const arranged = arrangeLessons(lessons, '2024-05-01');
  expect(arranged.map(({ start }) => start.slice(5, 13))).toEqual([
    ...['05-01 19', '05-01 09'],
    ...['05-04 10', '05-03 10', '04-30 08', '04-28 08'],
  ]);
  expect(countUpcoming(lessons, '2024-05-01')).toBe(4);
  expect(countUpcoming(lessons, '2024-05-05')).toBe(0);
});
