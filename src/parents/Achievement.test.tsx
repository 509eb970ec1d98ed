/*
 * Puts the Achievement screen on a stage with a cloud that can be told to fail, and checks what is
 * shown, asked and opened. The screen's tests begin with learning(), which signs somebody in,
 * stores the session and sets the faults. The table at the end tests exactTime alone, without a
 * screen.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { onStage } from '../testing/onStage';
import { Achievement } from './Achievement';
import { exactTime } from './achievement/learning';

jest.mock('../ui/Dance', () => ({ Dance: () => null }));
// Nobody looks at what the list draws ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));

/**
 * Only the beginning is matched: a summary that depends on the replies follows the title in the
 * label.
 */
const WEEK = /^Statistics of Learning\(Recent/;
const WATCHED = /^Visited Learning Resource/;
const LEARNS = { type: 'STUDENT', role_group_list: ['USER_RESOURCE'] };
/**
 * The session is spread over what is stored already, so a test names only the fields that matter
 * to it.
 */
async function learning(name: string, session: object, ...faults: Fault[]) {
  const stage = onStage(Achievement, {}, {}, ({ app, cloud, signInAs }) => {
    signInAs(name);
    // A large window has room for all sides.
    app.put({ isTablet: false, asyncStorage: { ...app.state.asyncStorage, ...session } });
    for (const fault of faults) cloud.fail(fault);
  });
  // Gives replies that are ready a turn to reach the screen before the test looks at it.
  await act(async () => undefined);
  return stage;
}

test('every side says in a few words how it stands, and opens by a tap', async () => {
  const stage = await learning('mei', LEARNS);
  await stage.findByLabelText(/^My Learning Achievement: In all: 4$/);
  stage.getByLabelText('Parent-Child Learning Time: Half or more');
  stage.getByLabelText('Statistics of Learning(Recent 7 Days): 1 h 54 min');
  stage.getByLabelText('Statistics of Learning(By Course Type): Today: 13 min');
  fireEvent.press(stage.getByLabelText('Sing and dance, Diamond medal, 7 of 7'));
  expect(stage.navigation.push).toHaveBeenCalledWith(
    'KidHome2',
    expect.objectContaining({ courseId: '120', courseName: 'Sing and dance' }),
  );
  // Without a tablet only the medals start open, so the exact times of the week must wait for the
  // tap.
  expect(stage.queryByLabelText(/16 minutes 15 seconds/)).toBeNull();
  fireEvent.press(stage.getByLabelText(WEEK));
  stage.getByLabelText(/16 minutes 15 seconds/);
});

test('who has no courses finds the time with a parent open, and no medals', async () => {
  const stage = await learning('yan', { type: 'STUDENT', role_group_list: [] });
  await stage.findByText('30 Days');
  expect(stage.queryByText('My Learning Achievement')).toBeNull();
  // What is drawn doesn't tell what was asked, so the requests are looked through as well.
  expect(stage.cloud.seen.some(({ path }) => path === '/user_log/get_chart')).toBe(false);
});

test('what does not come is not taken for a week without learning, and leaves the others alone', async () => {
  const stage = await learning('mei', LEARNS, { path: '/user_log/get_weekly', how: 'broken' });
  await stage.findByLabelText(/^My Learning Achievement: In all: 4$/);
  // One reply is missing among several, and load tells of one trouble for the whole round.
  await waitFor(() => expect(stage.alert).toHaveBeenCalledTimes(1));
  fireEvent.press(stage.getByLabelText(WEEK));
  expect(stage.queryByText('No Record')).toBeNull();
  stage.cloud.heal();
  fireEvent.press(stage.getByLabelText('Retry'));
  await stage.findByLabelText(/16 minutes 15 seconds/);
  expect(stage.app.state.isRefreshing).toBe(false);
});

test('what was watched opens again; a task opens from its course only', async () => {
  const task = { ref_id: 9, res_type: 'eval', name: 'A kite', english_name: null, zh_name: '', cn_name: '' };
  const stage = await learning('mei', LEARNS, {
    path: '/user_log/get_list',
    how: { result: 1, data: { total: 1, rows: [task] } },
  });
  fireEvent.press(await stage.findByLabelText(WATCHED));
  // Compared with the number after the tap, this shows that the tap sent nothing to the cloud.
  const before = stage.cloud.seen.length;
  fireEvent.press(stage.getByLabelText('A kite'));
  expect(stage.alert.mock.lastCall?.[1]).toMatch('from the course');
  expect(stage.cloud.seen).toHaveLength(before);
});

// Minutes may be fractions or text. 1.15 minutes are 69 seconds, so "00:01:09", and 6000 minutes
// stay 100 hours instead of turning into days.
test.each([
  [75.5, '01:15:30'],
  ['0.25', '00:00:15'],
  [1.15, '00:01:09'],
  [6000, '100:00:00'],
])('%s minutes last %s', (minutes, time) => expect(exactTime(minutes)).toBe(time));
