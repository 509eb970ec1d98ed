/*
 * Tests the opera screen and the `operaOf` that sorts its items. The first tests call `operaOf`
 * directly; the later ones put a family type in storage, answer the request with items and look at
 * the props that reach the mocked player and web view.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ResourceItemRecord } from '../api/records';
import { onStage } from '../testing/onStage';
import { CantoneseOperaInfo } from './CantoneseOperaInfo';
import { operaOf } from './opera/operaOf';

// A string in place of a component renders as an element of that name, so its props can be found
// by type and nothing plays.
jest.mock('../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// `nextTick` and `queueMicrotask` stay real, so that work waiting on them goes on without the
// clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Without a version `lang` is empty, as for an item that has nothing to show.
 */
const item = (section: string, version?: object, play_type?: string): ResourceItemRecord => ({
  item_type: 'video',
  section,
  play_type,
  lang: version ? [{ lang: 'zh', ...version }] : [],
});
const dance = (section: string, code: string) =>
  item(section, { file: `https://host/${section}-${code}` }, code);
const page = item('STORYBOOK', { file: 'https://host/grown-ups' });
const pupilsPage = item('VOCAB', { file: 'https://host/pupils' });

// The order of the items counts: a page after the dance opens first, a dance after the page goes
// before it. In the last row the EXTEND item has no version, so one video is counted and not two.
test.each<[string, ResourceItemRecord[], string, number]>([
  ['the page, when that comes last', [dance('MAIN', 'PN'), page], 'iSpring', 1],
  ['the dance that comes last', [page, dance('MAIN', 'PN'), dance('EXTEND', 'ON')], 'extend', 2],
  ['what there is besides an item without a version', [dance('MAIN', 'PN'), item('EXTEND')], 'main', 1],
])('opens with %s', (_what, items, first, numberOfVideos) => {
  expect(operaOf({ item: items })).toMatchObject({ first, numberOfVideos });
});

test('only pages of the web can be opened from a list', () => {
  const links = ['javascript:alert(1)', 'zoafamily://x', 'https://host/game'].map((link) =>
    item('GAME', { link }),
  );
  expect(operaOf({ item: links }).lists.game.map(({ link }) => link)).toEqual(['https://host/game']);
});

async function open(type: 'STUDENT' | 'PARENT', items: ResourceItemRecord[]) {
  const params = { region: 'hk', rsLanguage: 'english', resourceId: '7', resourceTitle: 'Opera' };
  const stage = onStage(CantoneseOperaInfo, params, {}, ({ app, cloud }) => {
    app.put({ asyncStorage: { familyToken: 'x', type } });
    cloud.fail({ path: '/main/get_full_info', how: { result: 1, data: { item: items } } });
  });
  await pass(100);
  // Nothing is laid out in a test, so each view that asks for its size is told 300 by 400 by hand.
  const measure = () => {
    for (const view of stage.UNSAFE_root.findAll(
      ({ type, props }: { type: unknown; props: { onLayout?: unknown } }) =>
        type === 'View' && Boolean(props.onLayout),
    ))
      fireEvent(view, 'layout', { nativeEvent: { layout: { width: 300, height: 400 } } });
  };
  const player = () => {
    // Measured anew at each look, since a press may have brought views that have no size yet.
    measure();
    return stage.UNSAFE_queryAllByType('Player' as never)[0]?.props;
  };
  return { ...stage, player };
}
const lesson = [page, pupilsPage, item('GAME', { name: 'Fish', link: 'https://host/fish' })];

test('a grown-up chooses how the dance is shown; it waits while a list is read', async () => {
  const { player } = await open('PARENT', [
    ...lesson,
    dance('MAIN', 'PS'),
    dance('MAIN', 'PURE'),
    dance('MAIN', 'PN'),
  ]);
  expect(player().video).toBe('https://host/MAIN-PN');
  fireEvent.press(screen.getByLabelText('Forwards, music only'));
  expect(player()).toMatchObject({ video: 'https://host/MAIN-PURE', paused: false });
  fireEvent.press(screen.getByLabelText('Games'));
  // The player is still there behind the list, only paused.
  expect(player().paused).toBe(true);
});

test('pupils see the dance as it is, and a page of their own', async () => {
  // The items hold both pages and a second way of showing the dance, so what is missing below is
  // left out because of the type STUDENT.
  const { UNSAFE_getByType } = await open('STUDENT', [...lesson, dance('MAIN', 'PN'), dance('MAIN', 'PS')]);
  expect(screen.queryByLabelText('Forwards')).toBeNull();
  fireEvent.press(screen.getByLabelText('Read'));
  await pass(100);
  expect(UNSAFE_getByType('WebView' as never).props.source).toEqual({ uri: 'https://host/pupils' });
});
