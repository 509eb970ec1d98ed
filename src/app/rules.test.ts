import { clock, momentIn } from '../api/clock';
import type { SessionRecord } from '../api/records';
import { App } from './App';
import { isCleared } from './cache';
import { cleanRecord, companionLink } from './companion';
import { cloudDay, cloudTime, dateDiff, dateFormatter, datetimeFormatter, timeFormatter } from './dates';
import { languageFor } from './settingKeys';
import { isSchoolUser, type UserKind, userKindOf } from './users';

const listRole = { type: 'STAFF', module: 'resource', ctrl: 'main', action: 'get_list' };
const staff = (...roles: object[][]) =>
  roles.map((role_list) => ({ user_id: 1, merchant_id: 2, role_list })) as never;

const lessons = { role_group_list: ['USER_RESOURCE'] };
test.each<[string, SessionRecord, UserKind]>([
  ['a parent', { type: 'PARENT' }, 'parent'],
  ['a parent with the right', { type: 'PARENT', ...lessons }, 'parentWithLessons'],
  ['a teacher', { type: 'PARENT', staff: staff([listRole]) }, 'parentWithLessons'],
  [
    'a teacher whose second school gives the right',
    { type: 'PARENT', staff: staff([], [listRole]) },
    'parent',
  ],
  ['a pupil of a school', { type: 'STUDENT', ...lessons, intranet: { school_id: 9 } }, 'pupilWithLessons'],
  ['a pupil whose school gives none', { type: 'STUDENT', intranet: { school_id: 9 } }, 'pupil'],
  ['a pupil whose school is not known', { type: 'STUDENT', ...lessons, intranet: {} }, 'pupil'],
  ['a child with the right', { type: 'STUDENT', ...lessons, intranet: null }, 'childWithLessons'],
  ['a child', { type: 'STUDENT', intranet: null }, 'child'],
  ['nobody', {}, 'nobody'],
])('%s is told apart', (_who, record, kind) => {
  expect(userKindOf(record)).toBe(kind);
});

test('a school user has both a school and an account there; ids match as number and as text', () => {
  const row = {
    family_id: 1,
    permit_user: 57,
    permit_user_name: '',
    permit_school_id: 9,
    permit_kid_acc: 'mei',
  };
  expect(isSchoolUser({ id: '57', family: [row] })).toBe(true);
  expect(isSchoolUser({ id: '57', family: [{ ...row, permit_kid_acc: '' }] })).toBe(false);
  expect(isSchoolUser({ id: '58', family: [row] })).toBe(false);
});

test('the sign-in for the companion app keeps its parameters whatever a name holds', () => {
  const app = new App();
  const account = { first_name: 'Mei & 梅=1', token_uid: 5, intranet: { acc_passport: 'k2#mei' } };
  const link = companionLink(app, { token: 't', region: 'hk', lang: 'zh', account });
  const fields = new URLSearchParams(link.slice(link.indexOf('?')));
  expect([fields.get('name'), fields.get('userId')]).toEqual(['Mei & 梅=1(k2#mei)', '5']);
  expect(link).toContain('(k2');
});
test('a record of the companion app loses its quotes and any region that there is not', () => {
  const found = JSON.stringify({ token: '"abc"', region: 'mars', uuid: '"u"' });
  expect(cleanRecord(found)).toEqual({ token: 'abc', region: 'hk', language: 'zh', uuid: 'u' });
});

test.each([
  ['cn', 'mo', 'zh'],
  ['zh', 'my', 'cn'],
  ['english', 'cn', 'english'],
] as const)('%s in region %s reads %s', (language, region, expected) => {
  expect(languageFor(region, language)).toBe(expected);
});

test('dates and times', () => {
  const morning = new Date(2025, 0, 1, 9, 5, 7);
  expect([dateFormatter(morning), datetimeFormatter(morning)]).toEqual(['2025-01-01', '2025-01-01 09:05:07']);
  expect([3599, 86_400, 360_000, 59.9].map(timeFormatter)).toEqual([
    '00:59:59',
    '24:00:00',
    '100:00:00',
    '00:00:59',
  ]);
  expect(dateDiff('05 Mar 2024 09:00:00', '06 Mar 2024 10:01:02')).toMatchObject({ d: 1, h: 1, m: 1, s: 2 });
  expect(dateDiff('someday', '05 Mar 2024 09:00:00')).toBeNaN();
});

test('the cloud has a time of its own, wherever the device is', () => {
  jest.useFakeTimers({ now: new Date('2024-12-31T16:05:07Z') });
  expect(cloudTime()).toBe('2025-01-01 00:05:07');
  expect([momentIn(cloudTime()), momentIn(Date.now()), momentIn()]).toEqual([
    Date.now(),
    Date.now(),
    Number.NaN,
  ]);
  // A child has put the device's clock back.
  clock.set(Date.now() + 3 * 3_600_000);
  expect([cloudTime(), cloudDay()]).toEqual(['2025-01-01 03:05:07', '2025-01-01']);
  clock.set(Date.now());
  jest.useRealTimers();
});

test('clearing takes downloads and copies that broke off, and leaves recordings', () => {
  const cleared = ['PHOTO.JPG', 'song.mp3', 'txt', 'film.mp4.part', 'b_unsent.mp4.part'];
  const names = [...cleared, 'a_myvoice.mp4', 'b_unsent.mp4', 'list.json', 'lesson.zip'];
  expect(names.filter(isCleared)).toEqual(cleared);
});
