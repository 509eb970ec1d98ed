/*
 * Checks how `WayfindAnimation` goes from piece to piece: after a film's end, by tab, with the
 * automatic mode on or off, and by way of a game. `open` mounts the screen with the given items as
 * the cloud's reply and returns helpers that read the props of a mocked player. No film runs:
 * `end` calls the player's `onEnd`, and the clock moves only when `pass` pushes it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ResourceItemRecord } from '../api/records';
import { modeTitle } from '../lessons/playMode';
import { startSound } from '../platform/sound';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindAnimation } from './WayfindAnimation';

// Each call returns a stop function of its own, so a test can see whether exactly that sound was
// stopped.
jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
// Keeps of a toast only its end. The timeout is a fake one, so `onHidden` comes once a test has
// passed 2000 ms.
jest.mock('../ui/toast', () => ({
  showToast: (_text: string, { onHidden }: { onHidden: () => void }) => setTimeout(onHidden, 2000),
}));
// A plain string becomes an element of that name, which can be found by type and shows the props
// it was given.
jest.mock('../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));
// These two stay real, so that what depends on them goes on while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
/**
 * The async form lets promises settle between the timers, and `act` applies the state they set.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * `name` becomes the file name, from which `shown` reads it back.
 */
const film = (name: string, more: Partial<ResourceItemRecord> = {}): ResourceItemRecord => ({
  item_type: 'video',
  section: 'MAIN',
  file: `https://host/${name}.mp4`,
  ...more,
});
const word: ResourceItemRecord = {
  item_type: 'vocab',
  text: '青蛙',
  lang: [{ lang: 'english', text: 'frog' }],
  sound: [
    { vo_lang: 'ENGLISH', file: 'https://host/frog.mp3' },
    { vo_lang: 'CANTONESE', file: 'https://host/cing1.mp3' },
  ],
};
/**
 * Has two addresses. The lesson below is in English, so the one under `lang` is expected to open.
 */
const game: ResourceItemRecord = {
  item_type: 'game',
  file: 'https://host/game',
  lang: [{ lang: 'english', vo_lang: 'ENGLISH', file: 'https://host/game/english' }],
};

async function open(items: ResourceItemRecord[], params: object = {}) {
  const lesson = { region: 'hk', rsLanguage: 'english' } as const;
  const stage = onStage(
    WayfindAnimation,
    {
      ...lesson,
      resourceId: '7',
      resourceType: 'trekway',
      rightButtonTitle: modeTitle(lesson, false),
      ...params,
    },
    {},
    ({ cloud }) => {
      // `sort` follows the order in which the test lists its items and overrides one of their own.
      const data = items.map((item, sort) => ({ ...item, sort }));
      // `fail` serves here to plant a reply: `how` carries the items themselves.
      cloud.fail({ path: '/main/get_item', how: { result: 1, data } });
    },
  );
  const { navigation, opened } = stage;
  // A mock alone would change nothing. The fields have to reach the params, and the screen has to
  // render again, or neither the sheet nor the mode would ever change.
  navigation.setParams.mockImplementation((fields) => {
    Object.assign(navigation.params, fields);
    (opened.current as WayfindAnimation | null)?.forceUpdate();
  });
  await pass(600);
  const player = () => {
    layOut();
    // Undefined when no film shows, for instance on the page of a word.
    return stage.UNSAFE_queryAllByType('Player' as never)[0]?.props;
  };
  const shown = () => player()?.video.replace(/.*\/(.*)\.mp4/, '$1');
  const rewind = jest.fn();
  /** The film has been seen to its end. */
  const end = async () => {
    // `onEnd` is taken afresh from the player that shows now. It gets `rewind` as its first
    // argument, so a test can tell whether the screen used it.
    const { onEnd } = player();
    act(() => onEnd(rewind, jest.fn(), false, false));
    await pass(0);
  };
  // The mode is read from the button's title in the params, where the screen writes it.
  const isAuto = () => navigation.params.rightButtonTitle === modeTitle(lesson, true);
  return { ...stage, player, shown, end, rewind, isAuto };
}

test('a film leads to the next piece, whatever that is; after the last one it waits at the first', async () => {
  const { shown, end, rewind } = await open([film('one'), word, film('two')]);
  await end();
  expect(shown()).toBeUndefined();
  expect(screen.getByText('frog')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Next'));
  expect(shown()).toBe('two');
  expect(rewind).not.toHaveBeenCalled();
  await end();
  // 'two' was the last of three pieces, so the screen returns to the first, and only now is
  // `rewind` called.
  expect([shown(), rewind.mock.calls.length]).toEqual(['one', 1]);
});

test('a film that is chosen by its tab plays, though somebody has paused the one before', async () => {
  const { shown, UNSAFE_getByType } = await open([film('one'), film('two')]);
  // Called for its side effect: it lays out the page before the player is looked for.
  shown();
  const before = UNSAFE_getByType('Player' as never);
  fireEvent.press(screen.getAllByRole('tab')[1]);
  expect(shown()).toBe('two');
  // It has to be another player, not the old one with a new address, which could still be paused.
  expect(UNSAFE_getByType('Player' as never)).not.toBe(before);
});

test('film follows film: what lies between is left out and can’t be chosen, until all have been seen', async () => {
  const on = modeTitle({ region: 'hk', rsLanguage: 'english' }, true);
  // Words at the places 0 and 2, films at 1 and 3: the mode has to begin at 1 and go from there to
  // 3.
  const items = [word, film('one'), word, film('two')];
  const { shown, end, alert, rewind, isAuto } = await open(items, { rightButtonTitle: on });
  expect(shown()).toBe('one');
  fireEvent.press(screen.getAllByRole('tab')[2]);
  expect([shown(), alert.mock.lastCall?.[1]]).toEqual(['one', 'Please turn off the AutoPlay Next mode.']);
  await end();
  expect([shown(), isAuto()]).toEqual(['two', true]);
  await end();
  // After the last film the mode switches itself off, and so the word at place 0 can show again.
  expect([rewind.mock.calls.length, isAuto()]).toEqual([1, false]);
  expect(screen.getByText('frog')).toBeTruthy();
});

test('whoever turns the mode on while a word shows gets the first film; closing the sheet changes nothing', async () => {
  const { shown, navigation, isAuto } = await open([word, film('one'), film('two')]);
  const ask = () => act(() => navigation.setParams({ displayHiddenMenu: true }));
  ask();
  fireEvent.press(screen.getByText('Cancel'));
  expect([shown(), isAuto()]).toEqual([undefined, false]);
  ask();
  fireEvent.press(screen.getByText('Turn On AutoPlay Next'));
  expect([shown(), isAuto()]).toEqual(['one', true]);
});

test('after the film of an experiment comes its game, and then the next film from its beginning', async () => {
  const params = { resourceType: 'science', scienceSpecialGame: game };
  const { shown, end, player, navigation, opened, UNSAFE_getByType } = await open(
    [film('one'), film('two')],
    params,
  );
  await end();
  // The next film is already in place but must wait until the game is over.
  expect([shown(), player().paused]).toEqual(['two', true]);
  // Longer than the 2000 ms of the mocked toast, after which the game opens.
  await pass(3000);
  const page = { url: 'https://host/game/english', fullscreen: false };
  expect(navigation.navigate).toHaveBeenCalledWith('WayfindWebView', page);
  const before = UNSAFE_getByType('Player' as never);
  // `navigate` is a mock and opens no page, so the return from the game has to be reported by
  // hand.
  act(() => (opened.current as WayfindAnimation).onReturn('WayfindWebView'));
  await pass(3000);
  expect([shown(), player().paused]).toEqual(['two', false]);
  expect(UNSAFE_getByType('Player' as never)).not.toBe(before);
});

test('a word is heard in the voice that is tapped, and only as long as its page shows', async () => {
  await open([word, film('one')]);
  const heard = () => jest.mocked(startSound).mock.calls.map(([source]) => String(source));
  await pass(1000);
  // The whole list is compared: the word was said by itself, once, and in English.
  expect(heard()).toEqual([expect.stringContaining('frog')]);
  fireEvent.press(screen.getByLabelText('CANTONESE'));
  expect(heard().at(-1)).toContain('cing1');
  // The stop function of the sound started last, the Cantonese one.
  const stop = jest.mocked(startSound).mock.results.at(-1)?.value;
  fireEvent.press(screen.getByLabelText('Next'));
  expect(stop).toHaveBeenCalled();
});
