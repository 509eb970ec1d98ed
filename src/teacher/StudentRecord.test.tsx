/*
 * Exercises the overview of a teacher's homework against a simulated cloud, from narrowing by
 * grade and class to recounts and failed requests. `open` stages the page for a given person and
 * can break a request or change the cloud's world; `choose` answers the picker that a button
 * opens. Counts are read from the accessibility labels of the cards, where a question mark takes
 * the place of a number that the cloud did not give. Mocks and replaced properties are restored
 * after each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import type { Cloud, Fault } from '../../cloud';
import type { SessionRecord } from '../api/records';
import * as picker from '../app/picker';
import type { AppState } from '../app/state';
import { waits } from '../app/waits';
import { onStage } from '../testing/onStage';
import { StudentRecord } from './StudentRecord';
import { StudentRecord2 } from './StudentRecord2';

// Nobody looks at what the list draws ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
afterEach(() => jest.restoreAllMocks());

/**
 * The entry in `staff` makes her a teacher here: the same id with an empty list gets no further
 * than the start page.
 */
const teacher: SessionRecord = { id: 7, staff: [{ user_id: '7', merchant_id: 'orchard' }] };

interface Visit {
  fault?: Fault;
  prepare?: (cloud: Cloud) => void;
  who?: SessionRecord;
}
const open = ({ fault, prepare, who = teacher }: Visit = {}) =>
  onStage(StudentRecord, {}, {}, ({ app, cloud, signInAs }) => {
    signInAs('teacher@plumgrove.test');
    // Spread last, so that `who` overrides what signing in has stored.
    app.put({ asyncStorage: { ...app.state.asyncStorage, ...who } });
    if (fault) cloud.fail(fault);
    prepare?.(cloud);
  });
const choose = (button: string, label: RegExp) => {
  // The mock must be in place before the press, since it answers at once with the first label that
  // matches. Without a match it would hand over -1.
  jest
    .spyOn(picker, 'openPicker')
    .mockImplementation((_app, { labels, onChoose }) => onChoose(labels.findIndex((one) => label.test(one))));
  fireEvent.press(screen.getByLabelText(button));
};

test('a class narrows the courses and what waits; the marking list opens there', async () => {
  const { navigation, cloud } = open();
  // The word boundary keeps "Not Marked 9" from matching a count such as 90.
  await screen.findByLabelText(/^1\. Frog · My task, Not Marked 9\b/);
  await screen.findByLabelText(/^2\. Rabbit, Not Marked 4\b/);
  choose('All Grades', /K3/);
  await screen.findByLabelText(/^1\. Frog · My task, Not Marked 3\b/);
  expect(screen.queryByLabelText(/Rabbit/)).toBeNull();
  choose('All Classes', /Peach/);
  // The class chosen ends the text that the cloud is asked with: k3a here, the same id that the
  // marking list is given below.
  await waitFor(() => expect(cloud.seen.at(-1)?.fields.grade).toBe('K3-K3-k3a'));
  fireEvent.press(await screen.findByLabelText(/^1. Frog/));
  await waitFor(() => expect(navigation.push).toHaveBeenCalledTimes(1));
  expect(navigation.push.mock.lastCall).toMatchObject([
    'StudentRecordList',
    { courseId: '501', resourceTitle: 'Frog · My task', classId: 'k3a', displayNavBar: true },
  ]);
});

test('a course inside the school’s own opens a page of its own, for the classes chosen', async () => {
  const { navigation, cloud, unmount } = open();
  await screen.findByLabelText(/^2\. Rabbit, Not Marked 4\b/);
  choose('All Classes', /K2 Apricot/);
  fireEvent.press(await screen.findByLabelText(/^2\. Rabbit, Not Marked 2\b/));
  const [route, params] = navigation.push.mock.lastCall ?? [];
  expect([route, params]).toMatchObject(['StudentRecord2', { courseId: '511', courseName: 'Rabbit' }]);
  // The first page leaves before the second is staged with the very params that were pushed. So
  // the test also shows that these params are enough for the second page.
  unmount();
  expect(cloud.seen.filter(({ fields }) => fields.grade === 'K2-K2-k2b')).toHaveLength(1);

  onStage(StudentRecord2, params, {}, ({ app, signInAs }) => {
    signInAs('teacher@plumgrove.test');
    app.put({ asyncStorage: { ...app.state.asyncStorage, ...teacher } });
  });
  await screen.findByLabelText(/^1\. Rabbit · My task, Not Marked 2\b/);
  expect(screen.queryByLabelText(/Game|Exercise/)).toBeNull();
});

/** Only a family task is left. */
function markLessons({ world }: Cloud): void {
  // A comment is what makes a work count as marked. Course 503 is left out, so one work still
  // waits there.
  for (const work of world.submissions) if (work.course !== '503') work.comment = 'Lovely!';
}
test('of a school’s courses it is the one in which works wait; its banner leads to the others', async () => {
  const { unmount, navigation } = open();
  await screen.findByText('Our lessons');
  fireEvent.press(await screen.findByLabelText('Family tasks, Not Marked 1'));
  expect(navigation.push.mock.lastCall).toMatchObject(['StudentRecord2', { courseName: 'Family tasks' }]);
  unmount();

  jest.replaceProperty(waits, 'worksAreFound', 5000 as never);
  // With works waiting in "Family tasks" alone, the two courses change places: it becomes the
  // heading, and "Our lessons" moves to the banner.
  open({ prepare: markLessons });
  await screen.findByRole('header', { name: 'Family tasks' });
  await screen.findByLabelText('Our lessons');
});

test('works are counted anew whenever the list comes into view, also after an outage', async () => {
  const { app, cloud, navigation } = open();
  // An inexact match looks for a part of the label. The comma in "Not Marked 9," marks the end of
  // the number.
  const frog = (count: string) => screen.findByLabelText(`1. Frog · My task, ${count}`, { exact: false });
  const tell = (state: Partial<AppState>) => act(async () => app.setState(state));
  await frog('Not Marked 9,');
  markLessons(cloud);
  // Another page lies on top while the works are marked. The new count is expected once this page
  // is on top again; the label then goes on with a month where the count had been.
  navigation.isOnTop.mockReturnValue(false);
  await tell({ currentScreen: 'StudentRecordList' });
  navigation.isOnTop.mockReturnValue(true);
  await tell({ currentScreen: 'StudentRecord' });
  await frog('January');

  // After an outage the card must show a question mark, not the count from before. Coming back
  // from the background then brings the real state.
  cloud.fail({ path: '/get_user_report', how: 'minus' });
  await tell({ isNetworkConnected: false });
  await tell({ isNetworkConnected: true });
  await frog('Not Marked ?,');
  cloud.heal();
  await tell({ appState: 'background' });
  await tell({ appState: 'active' });
  await frog('January');
});

test.each<[string, SessionRecord]>([
  ['nobody', { familyToken: '' }],
  ['a family', { id: 7, staff: [] }],
])('%s gets no further than the way in', async (_who, who) => {
  const { cloud, begun, app } = open({ who });
  expect(begun()).toEqual([{ entry: 'start' }]);
  // Neither a request nor a refresh may have begun for somebody who is sent to the start page.
  expect([cloud.seen, app.state.isRefreshing]).toEqual([[], false]);
});

test.each<[Fault['path'], Fault['how']]>([
  ['/course/get_menu', 'minus'],
  ['/school/get_class_list', 'html'],
  ['/course/get', { result: 7 }],
  ['/course_item/get_list', 'broken'],
])('%s answered with %j: she is told, and may try again', async (path, how) => {
  const { app, cloud, alert, answer } = open({ fault: { path, how } });
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(app.state.isRefreshing).toBe(false);
  // A failed request must not look like an answer that she has no classes.
  expect(screen.queryByText('-- No Teaching Class Assigned --')).toBeNull();
  cloud.heal();
  await answer('Retry');
  await screen.findByLabelText(/^1\. Frog · My task, Not Marked 9\b/);
});

test('where nobody said how much waits, the card doesn’t look done', async () => {
  const { cloud } = open({ fault: { path: '/get_user_report', how: 'minus' } });
  await screen.findByLabelText(/^1\. Frog · My task, Not Marked \?,/);
  cloud.heal();
  // Calls the handler that pulling the list down would call.
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await screen.findByLabelText(/^1\. Frog · My task, Not Marked 9\b/);
});

test('a teacher without classes, and a course without homework, say so', async () => {
  // This answer succeeds but carries no `rows` at all, whereas the one below carries an empty
  // list. Both have to be read as nothing there.
  const { cloud } = open({
    fault: { path: '/school/get_class_list', how: { result: 1, data: { total: 0 } } },
  });
  cloud.fail({ path: '/course_item/get_list', how: { result: 1, data: { total: 0, rows: [] } } });
  await screen.findByText('-- No Teaching Class Assigned --');
  await screen.findByText('There is no exploration activity.');
});
