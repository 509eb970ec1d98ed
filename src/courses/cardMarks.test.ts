/*
 * Feeds cardMarks and typeIcon rows that differ in a few fields and checks what comes out. The
 * first table compares whole results, so a mark where none belongs fails as well as a missing one.
 */
import type { CourseItemRecord } from '../api/records';
import { pictures } from '../ui/pictures';
import { cardMarks, typeIcon } from './cardMarks';

/**
 * `more` is spread last, so a case can replace the type or the id. The ref_id '0012' turns into 12
 * through Number and so meets the bookmark 12, while '13' doesn't.
 */
const row = (more: object): CourseItemRecord =>
  ({ type: 'RESOURCE', id: 1, ref_id: '0012', name: '', ...more }) as never;

test.each([
  ['a course', { type: 'COURSE', is_hot: 'Y', is_seen: 'Y' }, { isHot: true }],
  [
    'a story kept and seen',
    { res_type: 'mix', is_seen: 'Y' },
    { isHot: false, isSeen: true, isBookmarked: true },
  ],
  ['another story', { res_type: 'mix', ref_id: '13' }, { isHot: false, isSeen: false, isBookmarked: false }],
  [
    'homework to do',
    { res_type: 'project', user_log: { user_record_file: '', comment: null, icon: null } },
    { isHot: false, isSeen: false, work: { isHandedIn: false, isMarked: false } },
  ],
  [
    'homework with a star',
    { res_type: 'eval', user_log: { user_record_file: 'a.pdf', comment: null, icon: 'star.png' } },
    { isHot: false, isSeen: false, work: { isHandedIn: true, isMarked: true }, award: 'star.png' },
  ],
  [
    'homework without a log',
    { res_type: 'eval' },
    { isHot: false, isSeen: false, work: { isHandedIn: false, isMarked: false } },
  ],
])('%s has its own marks', (_what, more, marks) => {
  // toEqual passes over undefined keys, so the `award: undefined` of homework without a picture
  // needs no entry in the table.
  expect(cardMarks(row(more), [12])).toEqual(marks);
});

test('while a work waits on the device, no tick says that all is done', () => {
  // The row has been seen, yet the waiting work must turn isSeen to false.
  const opened = row({ res_type: 'project', is_seen: 'Y' });
  expect(cardMarks(opened, [], true)).toMatchObject({ isSeen: false, isWaiting: true });
});

test.each([
  [null, pictures.iconCourse],
  ['eval', pictures.iconProject],
  ['song_zh', pictures.iconMovie],
])('the type %s has its icon', (res_type, icon) => expect(typeIcon(row({ res_type }))).toBe(icon));
