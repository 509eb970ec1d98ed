/*
 * Puts the Bookmark screen on a stage with a cloud of its own and checks that bookmarks open, go,
 * and come after trouble. meiLooks serves the tests that need a signed-in person and perhaps a
 * fault; the others prepare the cloud or the app themselves. Besides the screen, some look at the
 * cloud's set and at the shared bookmarks.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { bookmarks } from '../courses/bookmarks';
import { onStage } from '../testing/onStage';
import { Bookmark } from './Bookmark';

// Nobody looks at what the list draws ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));

const LIST = '/user_favourite/get_list';
const meiLooks = (fault?: Fault) =>
  onStage(Bookmark, {}, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    if (fault) cloud.fail(fault);
  });
const songs = 'Pitter-Patter Rain · Cantonese song';

test('a bookmark opens by a tap and goes by its mark; the last one leaves a word', async () => {
  const stage = meiLooks();
  // The set the cloud itself works with, so its size at the end tells whether the removals got
  // there.
  const mine = stage.cloud.world.bookmarks.get(stage.personNamed('mei').id) as Set<string>;
  // These are the first two of the set; the second is the last only after the loop below has
  // removed the rest.
  const [first, last] = mine;
  for (const id of mine) if (id !== first && id !== last) mine.delete(id);

  fireEvent.press(await stage.findByLabelText(songs));
  await waitFor(() => expect(stage.cloud.seen.at(-1)?.fields.id).toBe(first));
  // One removal a round, with 1 and then 0 left. Waiting in between keeps the second press from
  // hitting a mark that is about to go.
  for (const left of [1, 0]) {
    fireEvent.press(stage.getAllByRole('checkbox')[0]);
    await waitFor(() => expect(stage.queryAllByRole('checkbox')).toHaveLength(left));
  }
  expect(mine.size).toBe(0);
  // The cards of the home go by these.
  expect(bookmarks.get()).toEqual([]);
  stage.getByText('No Content');
});

test('however many there are, none is missing', async () => {
  const stage = onStage(Bookmark, {}, {}, ({ cloud, signInAs, app }) => {
    signInAs('mei');
    cloud.world.bookmarks.set(`${app.state.asyncStorage.id}`, new Set(cloud.world.resources.keys()));
  });
  const { size } = stage.cloud.world.resources;
  await waitFor(() => expect(bookmarks.get()).toHaveLength(size));
  // Keeps the test meaningful: a handful of resources would prove little about a long list.
  expect(size).toBeGreaterThan(200);
});

// Each kind of failure must be told in its own words, and none may look like an empty list.
test.each([
  ['broken', 'Timeout'],
  [{ result: 0 }, 'Fail to get data'],
  [{ result: 24 }, 'Please login again'],
] as const)('a list that does not come (%p) is not taken for an empty one', async (how, says) => {
  // The fault strikes once, so the retry below meets a cloud that answers.
  const stage = meiLooks({ path: LIST, how, times: 1 });
  const retry = await stage.findByLabelText('Retry');
  expect(stage.queryByText('No Content')).toBeNull();
  expect(stage.alert.mock.lastCall?.[1]).toMatch(says);
  fireEvent.press(retry);
  await stage.findByLabelText(songs);
  expect(stage.app.state.isRefreshing).toBe(false);
});

test('a list that did not come without a network comes with it', async () => {
  const stage = onStage(Bookmark, {}, {}, ({ app, signInAs }) => {
    signInAs('mei');
    app.put({ isNetworkConnected: false });
  });
  await stage.findByLabelText('Retry');
  // Nobody presses Retry here: the network's return alone must bring the list.
  act(() => stage.app.setState({ isNetworkConnected: true }));
  await stage.findByLabelText(songs);
});

test('a bookmark that cannot be removed stays, with another try', async () => {
  const stage = meiLooks({ path: '/user_favourite/delete', how: { result: 0 }, times: 1 });
  const mark = `Remove the bookmark: ${songs}`;
  fireEvent.press(await stage.findByLabelText(mark));
  await waitFor(() => expect(stage.alert).toHaveBeenCalled());
  // Throws if the mark has gone, so the refused bookmark must still be on the screen.
  stage.getByLabelText(mark);
  // This Retry is an answer to the alert, not the button of a list that failed.
  await stage.answer('Retry');
  await waitFor(() => expect(stage.queryByLabelText(mark)).toBeNull());
});
