/*
 * Checks how lesson times become a status, a meeting to enter and spoken text, how many weeks a
 * month takes, and under what name and link somebody joins. The time tests call pure functions
 * with fixed strings, so no clock is involved. The joining tests run `joinMeeting` on an app from
 * `appInCloud` and replace the two ways out, `callApp` and `openLink`, with spies. What those
 * spies resolve to decides whether the store is opened, offered or left alone.
 */
import type { SessionRecord } from '../../api/records';
import { weeksOf } from '../../courses/calendar/months';
import { waysOut } from '../../platform/out/waysOut';
import { appInCloud } from '../../testing/appInCloud';
import { displayName, joinMeeting } from './joinMeeting';
import { elapsedText, lessonStatus, openMeeting, periodText } from './status';

/**
 * The space, `&` and `=` are there on purpose: unescaped, this password would end early and add a
 * second `uname` to the link.
 */
const meeting = { meeting_id: '555 1', pwd: 'a&uname=b' };
const lesson = (start: string, end: string) => ({ start, end, status: 'DONE', third_party: [meeting] });
const morning = lesson('2027-03-05 10:00:00', '2027-03-05 11:00:00');
/**
 * Starts on one day and ends on the next, so comparing days alone would not do.
 */
const midnight = lesson('2027-03-04 23:00:00', '2027-03-05 01:00:00');

test.each([
  [morning, '2027-03-04 10:30:00', 'comingSoon'],
  [morning, '2027-03-05 09:59:59', 'comingToday'],
  [morning, '2027-03-05 10:00:00', 'inProgress'],
  [morning, '2027-03-05 11:00:00', 'inProgress'],
  [morning, '2027-03-05 11:00:01', 'finished'],
  // Who is up so late still gets in.
  [midnight, '2027-03-05 00:30:00', 'inProgress'],
])('a lesson can be entered while it is held: %j at %s', (one, now, status) => {
  expect(lessonStatus(one, now)).toBe(status);
  // `toBe` asks for the very record out of `third_party`, not a copy.
  expect(openMeeting(one, now)).toBe(status === 'inProgress' ? meeting : undefined);
  expect(openMeeting({ ...one, status: 'PENDING' }, now)).toBeUndefined();
  expect(openMeeting({ ...one, third_party: null }, now)).toBeUndefined();
});

test('times read as people say them', () => {
  const day = lesson('2027-03-05 09:05:00', '2027-03-05 18:30:00');
  expect(periodText(day, 'zh')).toBe('上午9:05至晚上6:30');
  expect(periodText(day, 'english')).toBe('9:05 a.m. to 6:30 p.m.');
  // Both ends of the 12-hour clock: 0 % 12 and 12 % 12 give 0, which is shown as 12.
  expect(periodText(lesson('2027-03-05 00:00:00', '2027-03-05 12:00:00'), 'cn')).toBe('上午12:00至下午12:00');
  expect(elapsedText(morning, '2027-03-05 11:05:03', 'zh')).toBe('1小時5分3秒');
  // Hours are left out at zero, minutes are not.
  expect(elapsedText(morning, '2027-03-05 10:00:09', 'english')).toBe('0 m 9 s');
});

test('a month begins on its own weekday and needs no more weeks than it has', () => {
  // The 1st of August 2026 is a Saturday, that of February 2026 a Sunday.
  expect(weeksOf('2026-08')[0].filter(Boolean)).toEqual(['2026-08-01']);
  // Six empty places before the Saturday and 31 days make 37, more than five weeks hold.
  expect(weeksOf('2026-08')).toHaveLength(6);
  expect(weeksOf('2026-02').flat()).toHaveLength(28);
});

describe('joining', () => {
  const called = (zh: string, english: string) => ({ name_zh: zh, name_cn: zh, name_english: english });
  // The Chinese name differs from the English one by default, so both are shown; equal or empty
  // names are passed in by the cases that need them.
  const pupil = (grade: string, className: string, user = called('陳美', 'Mei')): SessionRecord => ({
    type: 'STUDENT',
    first_name: 'Mimi',
    intranet: { user, grade: called(grade, grade), class: called(className, className) },
  });
  test.each<[SessionRecord, string]>([
    [{ type: 'PARENT', first_name: 'Wing' }, 'Wing'],
    [{ type: 'PARENT', first_name: 'Wing', intranet: null }, 'Wing'],
    [pupil('K2', 'Pear'), '(K2-Pear) 陳美(Mei)'],
    [pupil('K2', 'K2 Pear'), '(K2 Pear) 陳美(Mei)'],
    [pupil('', '', called('Mei', 'Mei')), 'Mei'],
    [pupil('K2', '', called('', '')), '(K2) Mimi'],
  ])('%j is seen as %s', (who, name) => {
    expect(displayName(who, { region: 'hk', language: 'english' })).toBe(name);
  });

  test('no name or password changes what the link says; without the meeting app its store opens', async () => {
    const { app } = appInCloud();
    app.put({ asyncStorage: { type: 'PARENT', first_name: 'Mum & Dad' } });
    const call = jest.spyOn(waysOut, 'callApp').mockResolvedValue(false);
    const open = jest.spyOn(waysOut, 'openLink').mockResolvedValue(true);
    await joinMeeting(app, meeting);
    expect(call.mock.lastCall?.[0]).toMatch(
      /^zoomus:\/\/.+\/join\?confno=555%201&pwd=a%26uname%3Db&uname=Mum%20%26%20Dad$/,
    );
    expect(open).toHaveBeenCalledWith(app.state.meetingStores.ios);
  });

  test.each([
    ['我知道了', 0],
    ['安裝會議程式', 1],
  ])('where nobody tells whether it has opened its store is offered: %s', async (answer, stores) => {
    const { app, press } = appInCloud();
    jest.spyOn(waysOut, 'callApp').mockResolvedValue('unknown');
    const open = jest.spyOn(waysOut, 'openLink').mockReset().mockResolvedValue(true);
    // Not awaited yet: it stays pending until the question is answered.
    const joined = joinMeeting(app, meeting);
    // Lets the waiting promises run, so that the question is there before an answer is pressed.
    await new Promise(setImmediate);
    press(answer);
    await joined;
    expect(open).toHaveBeenCalledTimes(stores);
  });
});
