/*
 * Checks how films follow each other in SuccessivePlayer, and when the film players and the
 * introduction note a resource at '/main/set_log'. The video player is replaced by a bare element,
 * so the tests read its props through playerIn and call onEnd and onLoad themselves, as a real
 * film would. Time is faked and moves on only through pass.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScreenClass } from '../app/Screen';
import { AVPlayerWithDownload } from '../media/screens/AVPlayerWithDownload';
import { KTVPlayer } from '../media/screens/KTVPlayer';
import { memoryFiles } from '../testing/memoryFiles';
import { onStage } from '../testing/onStage';
import { CourseIntroduction } from './CourseIntroduction';
import { DrQuillInfo } from './DrQuillInfo';
import { SuccessivePlayer } from './SuccessivePlayer';

// A string as component is drawn as an element of that type, which findAllByType can then find by
// its name.
jest.mock('../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));
beforeEach(() => {
  // These two stay real, so that work queued through them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  memoryFiles();
});
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The ids in the order in which they were noted; one noted twice would stand here twice.
 */
const notedIn = ({ cloud }: ReturnType<typeof onStage>) =>
  cloud.seen.filter(({ path }) => path === '/main/set_log').map(({ fields }) => fields.id);

/**
 * Nothing is measured in a test, so each listening View is told a size of 300 by 400 before the
 * player is looked for. The result is the props of the first player as they are now, or undefined
 * without one; after a change they must be fetched again.
 */
function playerIn({ UNSAFE_root }: ReturnType<typeof onStage>) {
  for (const view of UNSAFE_root.findAll(
    ({ type, props }: { type: unknown; props: { onLayout?: unknown } }) =>
      type === 'View' && Boolean(props.onLayout),
  ))
    fireEvent(view, 'layout', { nativeEvent: { layout: { width: 300, height: 400 } } });
  return UNSAFE_root.findAllByType('Player' as never)[0]?.props;
}

test('films follow each other, the same one twice too, and rest after the last', () => {
  const stage = onStage(SuccessivePlayer, {
    videos: ['/frog.mp4', '/frog.mp4', '/duck.mp4'],
    resourceName: 'Three',
  });
  const rewind = jest.fn();
  // The first end meets the same address again and begins a new round, the second just moves on to
  // the duck. At the third, next is 3, the number of films, so rewind is called for the only time.
  const seen = [0, 1, 2].map(() => {
    const { video, onEnd } = playerIn(stage);
    act(() => onEnd(rewind));
    return video;
  });
  expect([seen, rewind.mock.calls.length]).toEqual([['/frog.mp4', '/frog.mp4', '/duck.mp4'], 1]);
  // The strip counts from one: this is the film at index 0, chosen while the last one rests.
  fireEvent.press(screen.getByLabelText('1'));
  expect(playerIn(stage).video).toBe('/frog.mp4');
});

test.each([
  ['a home, that has no resource', undefined, []],
  ['a resource', '7', ['7']],
])('an introduction without a film, opened from %s', async (_from, resourceId, noted) => {
  // With no player there is no onLoad to wait for: the resource is noted within the three seconds
  // that pass, and without an id nothing is.
  const stage = onStage(CourseIntroduction, { videos: [''], descs: ['Hello!'], resourceId });
  await pass(3000);
  expect(screen.getByText('Hello!')).toBeTruthy();
  expect(stage.UNSAFE_root.findAllByType('Player' as never)).toEqual([]);
  expect(notedIn(stage)).toEqual(noted);
});

const film = 'https://host/film.mp4';
const seriesOf = (item: object[]) => ({ path: '/main/get_full_info', how: { result: 1, data: { item } } });
// The film reaches each player in its own way: inside myData, in videos, or for the doctor from
// the series that the cloud sends.
test.each<[string, ScreenClass, object]>([
  ['a song', KTVPlayer as ScreenClass, { language: 'english', myData: { lang: [{ file: film }] } }],
  ['what is attached', AVPlayerWithDownload as ScreenClass, { videos: [film] }],
  ['an introduction', CourseIntroduction as ScreenClass, { videos: ['/film.mp4'], descs: [] }],
  ['the doctor', DrQuillInfo as ScreenClass, { region: 'hk', rsLanguage: 'english', voLanguage: 'english' }],
])('the film of %s has been seen once it has come, and not before', async (_whose, Player, params) => {
  const stage = onStage(Player, { resourceId: '7', ...params }, {}, ({ cloud }) =>
    cloud.fail(seriesOf([{ item_type: 'video', section: 'MAIN', file: film }])),
  );
  await pass(100);
  // Five more seconds with the player in place must note nothing, as time alone doesn't count as
  // seen.
  await pass(5000);
  const { onLoad } = playerIn(stage);
  expect(notedIn(stage)).toEqual([]);
  act(() => onLoad());
  // A film may report more than once that it has loaded; the resource is still noted once.
  act(() => onLoad());
  await pass(100);
  expect(notedIn(stage)).toEqual(['7']);
});
