/*
 * Plays the community screens against a pretend cloud and checks what a parent sees and what the
 * cloud has kept. Most tests go through asMum, which signs in, lets the test arrange failures or
 * data, and puts the screen on stage. Then they press buttons as a user would, and wait for texts,
 * alerts or the shared works store to change. Failures are arranged by path, often for one request
 * only, so that the next attempt gets through. The order matters: a failure must be in place
 * before the press that is to meet it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Cloud } from '../../cloud';
import type { WorkComment } from '../../cloud/world/types';
import type { HighlightRecord, Reaction } from '../api/showcase';
import * as pickers from '../app/picker';
import type { ScreenClass } from '../app/Screen';
import * as back from '../platform/back';
import { onStage } from '../testing/onStage';
import { signal } from '../testing/signal';
import { MessageCenter } from './MessageCenter';
import { Showcase } from './Showcase';
import { Showone } from './Showone';
import { withReaction, works } from './showcase/works';
import { ZoomList } from './ZoomList';

// Nobody looks at what the lists draw ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
// Gives back Date.now, the picker and the other spied functions, so that no test's clock or picker
// reaches the next.
afterEach(jest.restoreAllMocks);

/**
 * The type of the function that onStage takes as its fourth argument, read from onStage itself so
 * that the two can't drift apart.
 */
type Prepare = NonNullable<Parameters<typeof onStage>[3]>;
/**
 * Signing in comes before prepare, so whatever a test arranges finds mum already there.
 */
const asMum = (Screen: ScreenClass, params = {}, prepare?: Prepare) =>
  onStage(Screen, params, {}, (behind) => {
    behind.signInAs('mum@plumgrove.test');
    prepare?.(behind);
  });
/**
 * Also a check: getByRole throws if no button has this name, or if more than one has it.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test.each<[string, ScreenClass, string]>([
  ['Message Center', MessageCenter, '/device/get_list'],
  ['the wall', Showcase, '/user_record/get_highlight_list'],
  ['live lessons', ZoomList, '/event/get_list'],
])('%s lead to a new sign-in once the old one has ended', async (_what, Screen, path) => {
  // The sign-in counts as ended once the cloud answers the screen's own request with result 24.
  const { answer, alert, begun } = asMum(Screen, {}, ({ cloud }) =>
    cloud.fail({ path, how: { result: 24 } }),
  );
  // Exactly one alert, so that an ended sign-in isn't announced twice.
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  await answer('Login Again');
  await waitFor(() => expect(begun()).toEqual([{ entry: 'login' }]));
});

test.each<[ScreenClass, object, string, string]>([
  [MessageCenter, {}, '/device/get_list', 'No Message'],
  [Showcase, {}, '/user_record/get_highlight_list', 'No Data'],
  [Showone, { work: { ur_id: '903', is_comment: 'Y' } }, '/get_list', 'No Comment'],
])(
  'where the cloud says that nothing is there yet, so does the app: %p',
  async (Screen, params, path, says) => {
    // Result 2 must lead to the words for an empty list, not to a failure with its Retry.
    asMum(Screen, params, ({ cloud }) => cloud.fail({ path, how: { result: 2 } }));
    expect(await screen.findByText(says)).toBeOnTheScreen();
  },
);

test('the wall offers every class that has its grade and its name', async () => {
  // The picker is replaced by a function that does nothing; its last call still tells which labels
  // it was offered.
  const picker = jest.spyOn(pickers, 'openPicker').mockImplementation(() => undefined);
  const one = {
    year_status: 'CURRENT',
    grade_id: 1,
    grade_name: 'Little ones',
    class_id: 7,
    class_name: 'Plum',
  };
  // Here fail doesn't make the request fail: it replaces the answer by a good one, result 1 with
  // this single class.
  asMum(Showcase, {}, ({ cloud }) =>
    cloud.fail({ path: '/school/get_all_class_list', how: { result: 1, data: [one] } }),
  );
  await waitFor(() => expect(works.get()).not.toEqual([]));
  press('All Classes');
  // Grade and class are joined by a dash, and the choice of all classes stands before them.
  expect(picker.mock.lastCall?.[1].labels).toEqual(['All Classes', 'Little ones-Plum']);
});

test('live lessons that stay open go on to the next month', async () => {
  // One second before midnight, eight hours ahead of UTC. In UTC both moments of this test lie on
  // 31 January, 15:59:59 and 16:00:01, so a month reckoned in UTC would not change.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-01-31T23:59:59+08:00'));
  asMum(ZoomList);
  await screen.findByText('2027-01');
  // Nothing is pressed from here on: the screen's own tick has to notice the new time.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-02-01T00:00:01+08:00'));
  await screen.findByText('2027-02');
});

test('an outage is never taken for a month without lessons', async () => {
  // Only the first request fails, so the Retry below gets the lessons.
  asMum(ZoomList, {}, ({ cloud }) => cloud.fail({ path: '/event/get_list', how: 'minus', times: 1 }));
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findAllByText('Enter Classroom')).not.toEqual([]);
});

describe('the message centre', () => {
  // Puts copies of the first message into the cloud's world, each with its own id, before the
  // screen asks for them.
  const open = (more = 0) =>
    asMum(MessageCenter, {}, ({ cloud }) => {
      const { messages } = cloud.world;
      const own = messages[0];
      for (let count = 0; count < more; count++) messages.push({ ...own, id: `more${count}` });
    });

  test('all pages are there, and the badge counts what nobody has read', async () => {
    const { app, cloud } = open(41);
    // The world has three unread messages of its own, and the 41 copies are unread like their
    // model: 44.
    await waitFor(() => expect(app.state.messageBadge).toBe(44));
    const offsets = cloud.seen
      .filter(({ path }) => path === '/device/get_list')
      .map(({ fields }) => fields.offset);
    // Twenty to a page. The third page ends the list, so no request with offset 60 may follow.
    expect(offsets).toEqual(['0', '20', '40']);
  });

  test('an opened message counts as read, and leads to what it is about', async () => {
    const { app, navigation } = open();
    fireEvent.press(await screen.findByRole('button', { name: 'Story time today' }));
    // Looked for without waiting: the text must open at the press, not after an answer from the
    // cloud.
    expect(screen.getByText('See you at seven!\nBring your pillow.')).toBeOnTheScreen();
    // One of the three unread messages has been opened, so two are left.
    await waitFor(() => expect(app.state.messageBadge).toBe(2));
    press('Go');
    await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith('ZoomList'));
  });

  test('a message goes only when the cloud has taken it away', async () => {
    const { cloud, answer, alert } = open();
    fireEvent.press((await screen.findAllByRole('button', { name: /^Delete Message: / }))[0]);
    expect(alert.mock.lastCall?.[1]).toBe('Do you want to delete the message?');
    // Arranged while the question is still open, so that the first Yes meets it.
    cloud.fail({ path: '/device/archive', how: 'minus', times: 1 });
    await answer('Yes');
    // The second alert is the one about the failure. The message must still stand there, and goes
    // only after Retry has reached the cloud.
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
    expect(screen.getByText('My task: draw a frog')).toBeOnTheScreen();
    await answer('Retry');
    await waitFor(() => expect(screen.queryByText('My task: draw a frog')).toBeNull());
  });
});

// The counts are those of heart, like and fun, and start from 3, 2, 0. Going from HEART to FUN
// takes one from the hearts and adds one to the fun: 2, 2, 1. Feeling the same as before changes
// nothing.
test.each<[Reaction | undefined, Reaction | undefined, number[]]>([
  [undefined, 'LIKE', [3, 3, 0]],
  ['LIKE', undefined, [3, 1, 0]],
  ['HEART', 'FUN', [2, 2, 1]],
  ['FUN', 'FUN', [3, 2, 0]],
])('somebody who felt %s and now feels %s counts once', (before, now, counts) => {
  // The hearts are given as text, the others as numbers. All have to come out as numbers; adding 1
  // to the text '3' would make '31'.
  const work: HighlightRecord = {
    ur_id: 1,
    num_of_heart: '3',
    num_of_like: 2,
    num_of_fun: 0,
    user_like: before && { type: before },
  };
  const changed = withReaction(work, now);
  expect([changed.num_of_heart, changed.num_of_like, changed.num_of_fun]).toEqual(counts);
  expect(changed.user_like?.type).toBe(now);
});

describe('the wall', () => {
  const ADD = '/user_record_highlight_comment/add';
  const song: HighlightRecord = { ur_id: '903', name: 'Chloe', is_comment: 'Y' };
  // Gives the cloud's own array, not a copy, so a test can take it early and look into it later,
  // or push into it.
  const commentsIn = ({ world }: Cloud) => world.works.find(({ id }) => id === song.ur_id)?.comments;
  // Waits for the empty list first: only then has the screen's first request for comments been
  // answered, and a failure arranged afterwards can't be used up by it.
  const begin = async (text: string) => {
    await screen.findByText('No Comment');
    press('Add Comment');
    fireEvent.changeText(screen.getByLabelText('Add Comment'), text);
  };

  test('comes a page at a time, for a grade or by a word, and shows a reaction once the cloud has it', async () => {
    const { cloud, answer, alert } = asMum(Showcase);
    const picker = jest.spyOn(pickers, 'openPicker').mockImplementation(() => undefined);
    await waitFor(() => expect(works.get()).toHaveLength(28));
    // As many different ids as works, so no work came twice where two pages meet.
    expect(new Set(works.get().map(({ ur_id }) => ur_id)).size).toBe(28);

    cloud.fail({ path: '/user_record/add_like', how: 'minus', times: 1 });
    fireEvent.press(screen.getAllByRole('button', { name: 'Like' })[0]);
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
    await answer('Retry');
    await waitFor(() => expect(works.get()[0].user_like).toEqual({ type: 'LIKE' }));

    // The first work is liked by now, so the first button that isn't selected belongs to the
    // second one.
    const [like] = screen.getAllByRole('button', { name: 'Like', selected: false });
    // Empties the list in place, because the cloud goes on writing into this same array.
    cloud.seen.length = 0;
    // The like reaches the cloud but its answer is lost, and the button is pressed twice. The work
    // must still end up liked, with one request in all.
    cloud.fail({ path: '/user_record/add_like', how: 'lost', times: 1 });
    fireEvent.press(like);
    fireEvent.press(like);
    await waitFor(() => expect(works.get()[1].user_like).toEqual({ type: 'LIKE' }));
    expect(cloud.seen.filter(({ path }) => path === '/user_record/add_like')).toHaveLength(1);

    // The word has spaces around it and a small letter, and has to find Chloe all the same. The
    // search is expected after the field is left.
    const word = screen.getByLabelText('Search by Course/Student Name');
    fireEvent.changeText(word, ' chloe ');
    fireEvent(word, 'blur');
    await waitFor(() => expect(new Set(works.get().map(({ name }) => name))).toEqual(new Set(['Chloe'])));
    press('All Grades');
    const choice = picker.mock.lastCall?.[1];
    expect(choice?.labels).toEqual(['All Grades', 'K1', 'K2', 'K3']);
    // Called directly, as the picker is replaced; act lets the screen finish what the choice sets
    // off.
    act(() => choice?.onChoose(2));
    expect(await screen.findByText('No Data')).toBeOnTheScreen();
  });

  test('parents say something, change it and take it back; what they write outlives an outage', async () => {
    // The work is on the wall as well, so that its number of comments can be followed there.
    works.set([song]);
    // Spied on before the screen exists, so that the handler it registers can be called below. The
    // real onBack still runs.
    const listen = jest.spyOn(back, 'onBack');
    const { cloud, answer, alert } = asMum(Showone, { work: song, isWriting: true });
    const comments = commentsIn(cloud);
    fireEvent.changeText(await screen.findByLabelText('Add Comment'), ' Lovely! ');
    // Back closes the editor first, and what was written is there again.
    act(() => void listen.mock.lastCall?.[0]());
    expect(screen.queryByRole('button', { name: 'Post' })).toBeNull();
    // Nothing is typed again from here until the comment stands there: neither closing the editor
    // nor the failed post may lose the text.
    press('Add Comment');
    cloud.fail({ path: ADD, how: 'minus', times: 1 });
    press('Post');
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
    press('Post');
    expect(await screen.findByText('Lovely!')).toBeOnTheScreen();
    await waitFor(() => expect(works.get()[0].num_of_comment).toBe(1));

    press('Edit');
    fireEvent.changeText(screen.getByLabelText('Edit'), 'So lovely!');
    press('Post');
    expect(await screen.findByText('So lovely!')).toBeOnTheScreen();
    expect(comments).toMatchObject([{ text: 'So lovely!' }]);
    press('Delete');
    await answer('Yes');
    expect(await screen.findByText('No Comment')).toBeOnTheScreen();
    expect(works.get()[0].num_of_comment).toBe(0);
  });

  test('a comment stands there once, however its answer gets lost', async () => {
    const { app, cloud, alert } = asMum(Showone, { work: song });
    await begin('Lovely!');
    // The post below arrives but its answer is lost, and the list that could tell whether it
    // arrived fails too. So the app can only say that it may have been done or not.
    cloud.fail({ path: '/user_record_highlight_comment/get_list', how: 'minus', times: 1 });
    cloud.fail({ path: ADD, how: 'lost', times: 1 });
    press('Post');
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch('may have been done or not'));
    app.put({ isNetworkConnected: false });
    press('Post');
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch('Please check the network'));
    app.put({ isNetworkConnected: true });
    // The third press, after the lost answer and the time without network. The comment is already
    // in the cloud, and must not be added a second time.
    press('Post');
    expect(await screen.findByText('Lovely!')).toBeOnTheScreen();
    expect(commentsIn(cloud)).toHaveLength(1);
  });

  test('the wall counts a comment whose page has closed meanwhile', async () => {
    works.set([song]);
    const { cloud, unmount } = asMum(Showone, { work: song });
    await begin('Lovely!');
    const { given, give } = signal();
    // The answer is held back until give is called, which happens only after the page has closed.
    cloud.fail({ path: ADD, how: 'late', until: given });
    press('Post');
    unmount();
    give();
    await waitFor(() => expect(works.get()[0].num_of_comment).toBe(1));
  });

  test('a begun comment stays its writer’s, until it stands there', async () => {
    const { cloud, unmount } = asMum(Showone, { work: song });
    await begin('Bravo!');
    const answer = signal();
    // Holds the post open for the whole test, so the text is still a begun comment whenever
    // somebody comes back.
    cloud.fail({ path: ADD, how: 'late', until: answer.given });
    press('Post');
    unmount();
    /** Somebody comes back to the same device. */
    const findsIn = async (name: string, said: WorkComment[]) => {
      // Each visit is a new stage, where the given comments are put into the cloud before the list
      // is awaited. What it gives back is the text the editor opens with.
      const later = onStage(Showone, { work: song }, {}, ({ cloud, signInAs }) => {
        signInAs(name);
        commentsIn(cloud)?.push(...said);
      });
      await screen.findByText(said[0]?.text ?? 'No Comment');
      press('Add Comment');
      const { value } = screen.getByLabelText('Add Comment').props;
      later.unmount();
      return value;
    };
    expect(await findsIn('dad@plumgrove.test', [])).toBe('');
    // Mum finds her text again although dad has opened the same editor in between, and he saw
    // nothing of it.
    expect(await findsIn('mum@plumgrove.test', [])).toBe('Bravo!');
    const arrived = { id: '1', person: '101', text: 'Bravo!', time: '2027-01-01 08:00:00' };
    // Now the same text stands among the comments, so the editor must open empty.
    expect(await findsIn('mum@plumgrove.test', [arrived])).toBe('');
    // Lets the held post end, so that it isn't left waiting after the test.
    answer.give();
  });
});
