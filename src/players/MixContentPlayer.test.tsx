/*
 * Opens MixContentPlayer with a prepared list of items and looks at what its web frame is given to
 * load. WebView is replaced by a plain name, so its props can be read and its events called by
 * hand. The tests cover the choice of address, a sign-in form that stays the same over redraws,
 * addresses that are refused, and the way on from a finished game.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ResourceItemRecord } from '../api/records';
import { onStage } from '../testing/onStage';
import { MixContentPlayer } from './MixContentPlayer';

// No sound is made, but the caller still gets a function back with which to stop it.
jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// Promises need these two to be real, as the items arrive through them while all other timers wait
// for pass.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Each item gets its place as id and sort, so the pieces keep the order of the list; fields given
 * by a test come last and win.
 */
async function open(items: Partial<ResourceItemRecord>[]) {
  const params = {
    region: 'hk',
    rsLanguage: 'english',
    resourceId: '7',
    resourceType: 'mix',
    fullscreen: false,
  };
  const stage = onStage(MixContentPlayer, params, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    const data = items.map((item, place) => ({ id: place, sort: `${place}`, ...item }));
    cloud.fail({ path: '/main/get_display_item', how: { result: 1, data } });
  });
  await pass(600);
  // Gives undefined when there is no frame at all, which the test of refused addresses relies on.
  const frame = () => stage.UNSAFE_queryAllByType('WebView' as never)[0]?.props.source;
  const turn = async (tab: number) => {
    fireEvent.press(screen.getAllByRole('tab')[tab]);
    await pass(100);
  };
  return { ...stage, frame, turn };
}
/**
 * Makes the English version of an item, with whatever fields the test wants to see preferred.
 */
const english = (more: object) => [{ lang: 'english', vo_lang: 'ENGLISH', ...more }];

test('games, pages and the older platform each show in a frame of their own, in the language of the lesson', async () => {
  const { app, frame, turn } = await open([
    { item_type: 'game', file: 'https://host/zh', lang: english({ file: 'https://host/game' }) },
    { item_type: 'redirect', link: 'https://host/zh', lang: english({ link: 'https://host/page' }) },
    { item_type: 'redirect_rs', resource_id: 'a&b' },
  ]);
  // The item's own file ends in /zh, so seeing /game shows that the version in the lesson's
  // language came first.
  expect(frame()).toEqual({ uri: 'https://host/game' });
  fireEvent.press(screen.getByLabelText('Next'));
  await pass(100);
  expect(frame()).toEqual({ uri: 'https://host/page' });
  await turn(2);
  const form = frame();
  expect(form).toMatchObject({ method: 'POST', uri: expect.stringMatching(/token_login$/) });
  // The & in the id comes back whole after parsing, so it was encoded in the form; left bare it
  // would cut the value off after 'a'.
  expect(new URLSearchParams(form.body).get('redirect')).toBe('resource/all_resources/a&b');
  // The sign-in is not repeated whenever something is drawn.
  act(() => app.setState({ isRefreshing: true }));
  await pass(5000);
  // Compares by identity: a form built anew with the same content would fail here, and that is
  // what would send the sign-in again.
  expect(frame()).toBe(form);
});

test('an address that is none of the web is no page', async () => {
  const { frame } = await open([{ item_type: 'game', file: 'javascript:alert(1)' }]);
  // No frame is drawn for such an address, and the offer to try again takes its place.
  expect(frame()).toBeUndefined();
  expect(screen.getByText('Retry')).toBeTruthy();
});

test('a game that fills the screen gives way to the next piece when it is over', async () => {
  const { UNSAFE_getByType, navigation, opened } = await open([
    { item_type: 'game', file: 'https://host/game' },
    { item_type: 'vocab', text: '鯨魚', lang: [{ lang: 'english', text: 'whale' }] },
  ]);
  // Full screen is kept in the navigation params, which the mock alone would not change. It writes
  // them and forces a redraw, as real navigation would.
  navigation.setParams.mockImplementation((fields) => {
    Object.assign(navigation.params, fields);
    (opened.current as MixContentPlayer).forceUpdate();
  });
  fireEvent.press(screen.getByLabelText('Full screen'));
  // With the tabs gone there is no way by hand to the next piece, so the end of the game has to
  // bring it.
  expect(screen.queryAllByRole('tab')).toEqual([]);
  const game = UNSAFE_getByType('WebView' as never).props;
  act(() => game.onLoad({ nativeEvent: { url: 'https://host/game' } }));
  // The frame is looked up again because its props may have changed since the load. Asking for
  // about:blank in the top frame is how the game says that it is over.
  act(() => {
    UNSAFE_getByType('WebView' as never).props.onShouldStartLoadWithRequest({
      url: 'about:blank',
      isTopFrame: true,
    });
  });
  // Both tabs are back, so full screen has ended, and the word shown belongs to the second item.
  expect([screen.getAllByRole('tab').length, screen.getByText('whale')]).toEqual([2, expect.anything()]);
});
