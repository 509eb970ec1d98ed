/*
 * Plays through a child's home against a fake cloud: opening courses, lessons and folders, coming
 * back from the player, and getting over faults and lost networks. `meiAtHome` signs a child in
 * and opens the home, on request with a fault in the cloud. Navigation is a mock, so no other
 * screen opens: tests count the calls to it and report a return through `comeBack`. Dialogs are
 * read from the app's state, and their callbacks are taken from the props kept there.
 */
import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { closeDialog, isDialogOpen } from '../app/openDialogs';
import type { Route } from '../app/routes';
import { waits } from '../app/waits';
import { onStage } from '../testing/onStage';
import { ChildHome } from './ChildHome';
import { LessonAway } from './LessonAway';
import type { ChildPlayerParams } from './lesson/lesson';

// Jest lifts this above the imports, so whatever imports the dance gets one that draws nothing.
jest.mock('../ui/Dance', () => ({ Dance: () => null }));
// Nobody looks at what the lists draw ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
afterEach(jest.restoreAllMocks);

async function meiAtHome(fault?: Fault) {
  const stage = onStage(ChildHome, {}, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    // Set during the setup, so that the very first requests already meet it.
    if (fault) cloud.fail(fault);
  });
  // Lets the answers that are already on their way arrive; what takes longer is awaited in the
  // tests.
  await act(async () => undefined);
  return stage;
}
const comeBack = ({ opened }: ReturnType<typeof onStage>, from: Route) =>
  act(async () => (opened.current as ChildHome).onReturn(from));
/**
 * Counts over the whole test and is not set back, so a second opening makes 2.
 */
const opensPlayer = ({ navigation }: ReturnType<typeof onStage>) =>
  navigation.navigate.mock.calls.filter(([route]) => route === 'ChildPlayer').length;

test('a card opens the player once; then nothing opens until the child has been welcomed back', async () => {
  const stage = await meiAtHome();
  fireEvent.press(await stage.findByLabelText('Plum Explorers'));
  const card = await stage.findByLabelText('Frog');
  fireEvent.press(card);
  // The second tap follows before anything could be awaited, and must not open a second player.
  fireEvent.press(card);
  await waitFor(() => expect(opensPlayer(stage)).toBe(1));
  expect(stage.navigation.navigate.mock.lastCall?.[1]).toMatchObject({
    defaultLanguage: 'english',
    thisResourceData: { english_name: 'Frog' },
  });

  await comeBack(stage, 'ChildPlayer');
  // The child is still being welcomed back, so this tap has to come to nothing.
  fireEvent.press(stage.getByLabelText('Whale'));
  await comeBack(stage, 'KidHome');
  // Pressing within the wait tries again until the card is there, since the query throws as long
  // as it isn't.
  await waitFor(() => fireEvent.press(stage.getByLabelText('Plum Explorers')));
  await waitFor(() => fireEvent.press(stage.getByLabelText('Whale')));
  // One for the first card and one for the last tap; the tap during the welcome has added none.
  await waitFor(() => expect(opensPlayer(stage)).toBe(2));
});

test('a medal that is tapped while the child is welcomed back leads to cards that open', async () => {
  const stage = await meiAtHome();
  stage.app.put({ asyncStorage: { ...stage.app.state.asyncStorage, role_group_list: ['USER_RESOURCE'] } });
  fireEvent.press(await stage.findByLabelText('Plum Explorers'));
  fireEvent.press(await stage.findByLabelText('Frog'));
  await waitFor(() => expect(opensPlayer(stage)).toBe(1));
  await comeBack(stage, 'ChildPlayer');
  fireEvent.press(stage.getByLabelText('My medals'));
  await stage.findByText('2 / 13');
  // The course's name can be on the screen more than once, and the last one drawn is the medal's.
  fireEvent.press(stage.getAllByText('Plum Explorers').at(-1) as never);
  fireEvent.press(await stage.findByLabelText('Whale'));
  await waitFor(() => expect(opensPlayer(stage)).toBe(2));
});

test('what needs a grown-up calls for one, and a folder opens with its neighbours', async () => {
  const stage = await meiAtHome();
  fireEvent.press(await stage.findByLabelText('Frog · My task'));
  // The lists have to be equally long to match, so this is the only dialog.
  expect(stage.app.state.dialogs).toMatchObject([
    { name: 'LessonShut', props: { picture: expect.stringContaining('frog') } },
  ]);
  fireEvent.press(stage.getByLabelText('Fish'));
  expect(stage.navigation.push).toHaveBeenCalledWith(
    'ChildHome2',
    expect.objectContaining({ menuName: 'Our lessons', menuType: 'SCHOOL' }),
  );
});

test('a lesson of nothing but papers is known before the child comes to it, and passed over', async () => {
  const stage = await meiAtHome();
  const paper = { type: 'document', items: [] };
  // The first lesson of this type is the one that the cards call Frog; the steps below rely on it.
  const frog = [...stage.cloud.world.resources.values()].find(({ type }) => type === 'trekway');
  Object.assign(frog as object, paper);
  fireEvent.press(await stage.findByLabelText('Plum Explorers'));
  await stage.findByLabelText('Frog');
  const lookedInto = () =>
    stage.cloud.seen
      .filter(({ path }) => path === '/main/get_full_display_info')
      .map(({ fields }) => fields.id);
  // Nobody has tapped a lesson yet: the home has looked into this one ahead, and into no other.
  await waitFor(() => expect(lookedInto()).toEqual([frog?.id]));

  fireEvent.press(stage.getByLabelText('Frog'));
  // Checked without a wait, because the home already knows the answer when the tap comes.
  expect(stage.app.state.dialogs).toMatchObject([{ name: 'LessonShut' }]);
  fireEvent.press(stage.getByLabelText('Whale'));
  await waitFor(() => expect(opensPlayer(stage)).toBe(1));
  const lesson = stage.navigation.navigate.mock.lastCall?.[1] as unknown as ChildPlayerParams;
  // Were the papers not passed over, the frog would stand first here.
  expect(lesson.otherResourceData[0]).toMatchObject({ english_name: 'Whale' });
});

test('a lesson that isn’t out yet says so, and opens once it is', async () => {
  const stage = await meiAtHome();
  const frog = [...stage.cloud.world.resources.values()].find(({ type }) => type === 'trekway');
  Object.assign(frog as object, { isComing: true });
  const tap = async () => fireEvent.press(await stage.findByLabelText('Frog'));
  fireEvent.press(await stage.findByLabelText('Plum Explorers'));
  await tap();
  await waitFor(() =>
    expect(stage.app.state.dialogs).toMatchObject([{ name: 'LessonShut', props: { why: 'notYet' } }]),
  );
  // Nobody asks for it again as long as the home is only drawn anew.
  const asked = stage.cloud.seen.length;
  await act(async () => stage.app.setState({}));
  // The same number as before, so drawing the home anew has sent no request.
  expect(stage.cloud.seen.length).toBe(asked);
  Object.assign(frog as object, { isComing: false });
  // “Not yet” isn't remembered for good: the next tap finds that the lesson is out and opens it.
  await tap();
  await waitFor(() => expect(opensPlayer(stage)).toBe(1));
});

test.each(['/course/get_menu', '/course_item/get_list'])('without %s there is another try', async (path) => {
  const stage = await meiAtHome({ path, how: 'broken' });
  const retry = await stage.findByLabelText('Retry');
  // A failed load has to end the refresh as well, or the home would seem to be loading for ever.
  expect(stage.app.state.isRefreshing).toBe(false);
  stage.cloud.heal();
  fireEvent.press(retry);
  await stage.findByLabelText('Frog · My task');
});

test('once the cloud is back, the home that comes into view again shows lessons', async () => {
  const stage = await meiAtHome({ path: '/course/get_menu', how: 'broken' });
  await stage.findByLabelText('Retry');
  stage.cloud.heal();
  act(() => stage.app.setState({ appState: 'background' }));
  const now = Date.now();
  // Moved between sleeping and waking, so that more than the wait seems to have passed. Nobody
  // presses Retry here.
  jest.spyOn(Date, 'now').mockReturnValue(now + waits.othersChange + 1);
  act(() => stage.app.setState({ appState: 'active' }));
  await stage.findByLabelText('Frog · My task');
});

test('a lesson that doesn’t come says so, and can be opened again', async () => {
  const stage = await meiAtHome();
  fireEvent.press(await stage.findByLabelText('Plum Explorers'));
  // Fails only once, so that the second try goes through.
  stage.cloud.fail({ path: '/main/get_full_display_info', how: 'broken', times: 1 });
  fireEvent.press(await stage.findByLabelText('Frog'));
  await waitFor(() => expect(isDialogOpen(stage.app, 'LessonAway')).toBe(true));
  // Taken from the dialog's props and called directly, in place of a tap on its button.
  const { onRetry } = stage.app.state.dialogs[0].props as { onRetry: () => void };
  await act(async () => onRetry());
  await waitFor(() => expect(opensPlayer(stage)).toBe(1));
});

test('with the network comes the lesson that the child has wanted last', async () => {
  const stage = await meiAtHome();
  fireEvent.press(await stage.findByLabelText('Plum Explorers'));
  await stage.findByLabelText('Frog');
  act(() => stage.app.setState({ isNetworkConnected: false }));
  for (const name of ['Frog', 'Whale']) {
    // The dialog of the tap before is closed first, or the wait below would be content with that
    // one.
    act(() => closeDialog(stage.app, 'LessonAway'));
    fireEvent.press(stage.getByLabelText(name));
    await waitFor(() => expect(isDialogOpen(stage.app, 'LessonAway')).toBe(true));
  }
  // Belongs to the dialog of the last tap, and so to the whale.
  const { onRetry } = stage.app.state.dialogs[0].props as { onRetry: () => void };
  // Drawn by hand, as the dialog has to be on the screen to notice that the network is back.
  render(<LessonAway app={stage.app} onRetry={onRetry} />);
  await act(async () => stage.app.setState({ isNetworkConnected: true }));
  // Just one opening: the lesson that was wanted before doesn't come along.
  await waitFor(() => expect(opensPlayer(stage)).toBe(1));
  expect(stage.navigation.navigate.mock.lastCall?.[1]).toMatchObject({
    thisResourceData: { english_name: 'Whale' },
  });
});

test.each([
  ['Parent-Child Mode', 'ParentalGate'],
  ['Timer Setup', 'ParentUnlocker'],
])('%s asks for a parent first', async (item, question) => {
  const stage = await meiAtHome();
  fireEvent.press(stage.getByLabelText('Parent Menu'));
  fireEvent.press(stage.getByLabelText(item));
  // The last in the list lies on top, whether or not the menu is still open beneath it.
  expect(stage.app.state.dialogs.at(-1)?.name).toBe(question);
  expect(stage.navigation.navigate).not.toHaveBeenCalledWith('KidHome', expect.anything());
  // So far there is only the question: the app hasn't gone to KidHome, and nobody counts as a
  // parent yet.
  expect(stage.app.state.isParent).toBe(false);
});
