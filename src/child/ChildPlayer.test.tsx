/*
 * Plays lessons in `ChildPlayer` on a staged film, whose events the tests fire by hand. `watch`
 * opens the lesson whale between frog and bus and returns the stage with helpers for the newest
 * film; `tap` presses whatever bears a label. Timers are faked, so a wait ends only when a test
 * moves the clock. The tests cover the order of parts, films that fail, the choice of the next
 * lesson, what holds a film, and when a lesson counts as seen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CourseItemRecord } from '../api/records';
import { limitMedia } from '../app/runningMedia';
import { films, pass } from '../testing/filmStage';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { ChildPlayer } from './ChildPlayer';
import type { ChildPlayerParams } from './lesson/lesson';

// Jest lifts this above the imports, so the player already gets the staged film. It is the same
// module from which `films` comes, which lets the tests see what the player has mounted.
jest.mock('../platform/film', () => jest.requireActual('../testing/filmStage'));
jest.mock('../ui/Dance', () => ({ Dance: () => null }));
beforeEach(() => {
  // These two stay real, so that work queued through them still runs while the clock stands.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  // Emptied in place, since the stage holds on to this same array.
  films.length = 0;
});
afterEach(() => jest.useRealTimers());

const row = (name: string) =>
  ({ type: 'RESOURCE', ref_id: name, res_type: 'learn', name }) as CourseItemRecord;
const [frog, whale, bus] = ['frog', 'whale', 'bus'].map(row);
const silent = { cantonese: [], putonghua: [], english: [] };

const lookout = {
  // Names that start with 'papers' need a grown-up; everything else can be played alone. The other
  // two functions rest on this one, so the three can't disagree.
  obstacleTo: ({ name }: CourseItemRecord) => (name?.startsWith('papers') ? 'withGrownUp' : undefined),
  canPlay: (row: CourseItemRecord) => !lookout.obstacleTo(row),
  firstOf: async (rows: CourseItemRecord[]) => rows.find(lookout.canPlay),
};
/**
 * `more` replaces whole params and isn't merged into them, so a test that sets games for one voice
 * has to spread `silent` for the others.
 */
function watch(english: string[], more: Partial<ChildPlayerParams> = {}) {
  const play = jest.fn(async () => undefined);
  const params: ChildPlayerParams = {
    videos: { ...silent, english },
    games: silent,
    thisResourceData: whale,
    otherResourceData: [frog, whale, bus],
    resourceType: 'learn',
    defaultLanguage: 'english',
    fromView: { play, onSeen: jest.fn(), lookout },
    ...more,
  };
  const stage = onStage(ChildPlayer, params);
  // Looked up at each call, because a film that is fetched again is a new entry at the end.
  const film = () => films[films.length - 1];
  const tell = (event: 'onLoadStart' | 'onEnd') => act(() => film().events[event]());
  // Riddles and lessons of games alone mount no film and have nothing to start.
  if (films.length) tell('onLoadStart');
  return { ...stage, play, film, tell };
}
const tap = (name: string) => act(async () => fireEvent.press(screen.getByLabelText(name)));

test('the parts follow each other; after the last one the child chooses how to go on', async () => {
  const { film, tell, play } = watch(['one', 'two']);
  tell('onEnd');
  // Comes at once after the first end and must not count for the second part: the film goes on,
  // unpaused, with 'two' as its latest source. Only the end after the pause of 1000 closes the
  // lesson.
  tell('onEnd');
  expect([film().sources, film().state.paused]).toEqual([['one', 'two'], false]);
  pass(1000);
  tell('onEnd');
  tell('onLoadStart');
  // After the last part the first is loaded again but held, ready for a replay.
  expect([film().sources.at(-1), film().state.paused]).toEqual(['one', true]);
  await tap('Watch Again');
  expect(film().state.paused).toBe(false);
  pass(1000);
  tell('onEnd');
  pass(1000);
  tell('onLoadStart');
  tell('onEnd');
  await tap('Next Courseware');
  expect(play).toHaveBeenCalledWith(bus);
});

test('a film that doesn’t come is fetched again, and there is a way out beside it', async () => {
  const { film, navigation, tell } = watch(['one']);
  expect(screen.queryByLabelText('Tap to exit')).toBeNull();
  act(() => film().events.onError());
  // The second film comes by waiting alone, the third by a tap without any wait.
  pass(3000);
  expect(films.length).toBe(2);
  tell('onLoadStart');
  act(() => film().events.onError());
  await tap('Play');
  expect(films.length).toBe(3);
  // One that breaks off on its way goes on from there.
  const last = () => films.at(-1) as (typeof films)[0];
  const begin = () =>
    act(() => {
      last().events.onLoadStart();
      last().events.onLoad({ duration: 60 });
    });
  begin();
  act(() => last().events.onProgress({ currentTime: 40, playableDuration: 41, seekableDuration: 60 }));
  act(() => last().events.onError());
  // After a break at 40 of 60 seconds the fourth film comes by itself and has to stand at 40, not
  // at 0.
  pass(21_000);
  begin();
  expect([films.length, last().currentTime]).toEqual([4, 40]);
  await tap('Tap to exit');
  expect(navigation.goBack).toHaveBeenCalled();
});

test('the next lesson is one that a child can play alone', async () => {
  const [first, second, last] = ['papers 1', 'papers 2', 'papers 3'].map(row);
  // Before whale lies only 'papers 1', so there is no way back at all. After it 'papers 2' is
  // skipped and bus is next.
  const { film, tell, play } = watch(['one'], { otherResourceData: [first, whale, second, bus, last] });
  tell('onEnd');
  expect(film().state.paused).toBe(true);
  expect(screen.queryByLabelText('Previous Courseware')).toBeNull();
  await tap('Next Courseware');
  expect(play).toHaveBeenCalledWith(bus);
});

test('what holds a film doesn’t let it go on by itself', async () => {
  const { app, film, navigation, tell } = watch(['one', 'two']);
  await act(async () => undefined);
  const isPaused = () => film().state.paused;
  act(() => app.setState({ appState: 'background' }));
  act(() => app.setState({ appState: 'active' }));
  // Coming back to the foreground is not enough: the film stays paused.
  expect(isPaused()).toBe(true);

  // A part that begins just as the recess does.
  const release = limitMedia(app, 'still');
  tell('onLoadStart');
  expect(isPaused()).toBe(true);
  release();
  // With the limit released, being covered by another screen has to hold the film by itself.
  navigation.isOnTop.mockReturnValue(false);
  tell('onLoadStart');
  expect(isPaused()).toBe(true);
});

test('a child has seen the films that came, and the games and riddles that it has begun', async () => {
  const noted = ({ cloud }: ReturnType<typeof onStage>) =>
    cloud.seen.filter(({ path }) => path === '/main/set_log').length;
  const stage = watch(['one']);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  // Time alone doesn't count while the film hasn't loaded; once it has, one note follows.
  expect(noted(stage)).toBe(0);
  act(() => stage.film().events.onLoad({ duration: 60 }));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(noted(stage)).toBe(1);

  const toBegin: Partial<ChildPlayerParams>[] = [
    { games: { ...silent, english: ['https://host/game'] } },
    { resourceType: 'mc' },
  ];
  for (const lesson of toBegin) {
    const begun = watch([], lesson);
    layOut();
    await act(() => jest.advanceTimersByTimeAsync(5000));
    // Here 5000 pass with the lesson merely open. The clock for the note starts with the tap on
    // 'Start'.
    expect(noted(begun)).toBe(0);
    await tap('Start');
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(noted(begun)).toBe(1);
    begun.unmount();
  }
});

test('the games of a lesson without a film come back with all that lies around them', async () => {
  watch([], { games: { ...silent, english: ['https://host/1', 'https://host/2'] } });
  layOut();
  // Counts the numbered tiles only; the button in the bar is labelled 'Interaction' without a
  // number. A query is used because none may be there.
  const others = () => screen.queryAllByLabelText(/^Interaction\(\d\)$/).length;
  await tap('Start');
  pass(1000);
  expect(others()).toBe(0);
  await tap('Interaction');
  layOut();
  expect(others()).toBe(2);
});

test('a riddle plays no film before it is solved', async () => {
  // The lesson has a film too, yet its type 'mc' wins.
  const riddle = watch(['one'], { resourceType: 'mc' });
  layOut();
  await tap('Start');
  expect(riddle.navigation.navigate).toHaveBeenCalledWith('ChildWonderNook', {
    resourceId: 'whale',
    region: 'hk',
    rsLanguage: 'english',
  });
  expect(films).toEqual([]);
});
