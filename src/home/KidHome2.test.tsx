import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { Cloud } from '../../cloud';
import { bookmarks } from '../courses/bookmarks';
import type { CoursePageParams } from '../courses/CourseScreen';
import { onStage } from '../testing/onStage';
import { KidHome2 } from './KidHome2';

const school = { courseId: '501', courseName: 'Our lessons', isSchoolBaseCourse: true, courseImage: 'a.png' };

// Nobody looks at what the list draws ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));

/** `trouble` is what the cloud does from the beginning. */
const open = (name: string, params: object, trouble?: Parameters<Cloud['fail']>[0]) =>
  onStage(KidHome2, { fullscreen: false, ...params }, {}, ({ cloud, signInAs }) => {
    signInAs(name);
    if (trouble) cloud.fail(trouble);
  });
const isDone = ({ app }: { app: { state: { isRefreshing: boolean } } }) =>
  waitFor(() => expect(app.state.isRefreshing).toBe(false));

/** A course of the school that is shown before its time. */
const toCome = ({ world }: Cloud) => {
  const isShown = ({ course = '' }) => world.courses.get(course)?.period?.before === 'Y';
  const row = world.courses.get('501')?.rows.find((one) => one.status === 'SOON' && isShown(one));
  return {
    courseId: row?.course ?? '',
    courseName: world.courses.get(row?.course ?? '')?.name.english ?? '',
  };
};
const NOT_YET = 'Today is not within the specified release period.';

test('a pupil sees what comes later, but opens it only when it is time', async () => {
  const stage = open('mei', school);
  await stage.findByText('1. Frog · My task');
  await fireEvent.press(stage.getByLabelText('Scheduled 9'));
  await isDone(stage);
  fireEvent.press(await stage.findByLabelText(new RegExp(`^\\d+\\. ${toCome(stage.cloud).courseName},`)));
  expect(stage.alert.mock.lastCall?.[1]).toBe(NOT_YET);
  expect(stage.navigation.push).not.toHaveBeenCalled();
});

test('a link to what comes later opens none of its lessons', async () => {
  const params: Partial<CoursePageParams> = {};
  const stage = onStage(KidHome2, params, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    Object.assign(params, toCome(cloud));
  });
  fireEvent.press(await stage.findByLabelText(/^1\. /));
  expect(stage.alert.mock.lastCall?.[1]).toBe(NOT_YET);
});

test('a course inside a course opens a page of its own that keeps the picture', async () => {
  const { findByLabelText, navigation } = open('mum@plumgrove.test', school);
  fireEvent.press(await findByLabelText(/^\d+\. Rabbit,/));
  expect(navigation.push).toHaveBeenCalledWith('KidHome2', {
    ...school,
    courseId: expect.any(String),
    courseName: 'Rabbit',
  });
});

test.each([
  ['/course/get', 'minus'],
  ['/course/get', { result: 7 }],
  ['/user_favourite/get_list', 'html'],
  ['/course_item/get_list', 'broken'],
] as const)('%s answered with %j: one is told, and may try again', async (path, how) => {
  const stage = open('mum@plumgrove.test', school, { path, how });
  await waitFor(() => expect(stage.alert).toHaveBeenCalledTimes(1));
  expect(stage.app.state.isRefreshing).toBe(false);
  stage.cloud.heal();
  await stage.answer('Retry');
  await stage.findByText('1. Frog · My task');
});

test('a bookmark turns green when the cloud has it, and stays grey when it hasn’t', async () => {
  const stage = open('mum@plumgrove.test', { courseId: '3', courseName: 'Plum Explorers' });
  const mark = () => stage.getByLabelText('Bookmark: 2. Whale');
  await stage.findByLabelText('Bookmark: 2. Whale');
  stage.cloud.fail({ path: '/user_favourite/add', how: { result: 0 }, times: 1 });
  await act(async () => fireEvent.press(mark()));
  await waitFor(() => expect(stage.alert).toHaveBeenCalledTimes(1));
  expect(mark().props.accessibilityState).toMatchObject({ checked: false });
  await stage.answer('Retry');
  await waitFor(() => expect(mark().props.accessibilityState).toMatchObject({ checked: true }));
});

test('nobody is shown the bookmarks of whoever was there before', async () => {
  const mei = open('mei', school);
  await waitFor(() => expect(bookmarks.get()).not.toEqual([]));
  mei.unmount();
  const mum = open('mum@plumgrove.test', school, { path: '/user_favourite/get_list', how: { result: 0 } });
  await mum.findByText('1. Frog · My task');
  expect(bookmarks.get()).toEqual([]);
});

test('whoever has left the page hears nothing more of it', async () => {
  const stage = open('mum@plumgrove.test', school, { path: '/course/get', how: 'minus', ms: 2000 });
  await waitFor(() => expect(stage.cloud.seen).not.toEqual([]));
  stage.unmount();
  await isDone(stage);
  expect(stage.alert).not.toHaveBeenCalled();
});

test('another try for a page that has closed holds up nobody', async () => {
  const stage = open('mum@plumgrove.test', school, { path: '/course/get', how: 'minus' });
  await waitFor(() => expect(stage.alert).toHaveBeenCalled());
  stage.unmount();
  stage.cloud.heal();
  await stage.answer('Retry');
  await isDone(stage);
});
