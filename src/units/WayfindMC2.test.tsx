/*
 * Checks the riddle screen from the outside: a riddle leads to its film and back, one without a
 * film opens again, and two films take turns. The video player is replaced by a bare element whose
 * props tell which film would play, and each sound fails at once so that no test waits for one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { startSound } from '../platform/sound';
import type { SoundEvents } from '../platform/sound.types';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindMC2 } from './WayfindMC2';

// No sound can be played: nothing waits for one.
jest.mock('../platform/sound', () => ({
  startSound: jest.fn((_source: unknown, { onError }: SoundEvents) => {
    // Reported on the next timer rather than at once, so the caller already holds the function
    // that stops it.
    const telling = setTimeout(onError);
    return () => clearTimeout(telling);
  }),
}));
// A string serves as the component, which lets the tests find it by that name and read its props.
jest.mock('../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * riddle('N', 'Y') makes two options, of which 'option 1' is the right one.
 */
const riddle = (...right: ('Y' | 'N')[]) => ({
  item_type: 'mc_question',
  name: 'Who am I?',
  answer: right.map((is_correct, place) => ({ name: `option ${place}`, is_correct })),
});
/**
 * The file to expect is the first English one: not the film's own file, not the Chinese version
 * listed before it, and not the second English one after it.
 */
const film = (name: string) => ({
  item_type: 'video',
  file: `https://host/${name}.mp4`,
  lang: [
    { lang: 'zh', vo_lang: 'ENGLISH', file: `https://host/${name}-with-chinese.mp4` },
    { lang: 'english', vo_lang: 'ENGLISH', file: `https://host/${name}-english.mp4` },
    { lang: 'english', vo_lang: 'ENGLISH', file: `https://host/${name}-later.mp4` },
  ],
});

async function open(item: object[]) {
  const params = { region: 'hk', rsLanguage: 'english', resourceId: '7', resourceType: 'mc' };
  const stage = onStage(WayfindMC2, params, {}, ({ cloud }) =>
    cloud.fail({ path: '/main/get_full_info', how: { result: 1, data: { name: 'Frog', item } } }),
  );
  await pass(100);
  const tap = (name: string) => {
    layOut();
    fireEvent.press(screen.getByRole('button', { name }));
  };
  // The addresses of all players on the screen. An empty list means no film, and a list of one
  // also proves that no second film is there.
  const shown = () => {
    layOut();
    return stage.UNSAFE_queryAllByType('Player' as never).map(({ props }) => props.video);
  };
  return { ...stage, tap, shown };
}
/**
 * Reads the raw prop, so an option on which it isn't set gives undefined rather than false.
 */
const isChosen = (name: string) => screen.getByRole('button', { name }).props['aria-selected'];

// The tests tap 'option 1' each time; the list decides whether that is wrong, right, or one of two
// wrong ones. The film must come in all three cases.
test.each([
  ['wrong', ['Y', 'N'] as const],
  ['right', ['N', 'Y'] as const],
  ['one of none that is right', ['N', 'N'] as const],
])(
  'after an answer (%s) comes the film, and from there the way back to an open riddle',
  async (_what, right) => {
    const { tap, shown } = await open([riddle(...right), film('frog')]);
    tap('option 1');
    tap('Confirm');
    await pass(3000);
    expect(shown()).toEqual(['https://host/frog-english.mp4']);
    tap('Return to Question');
    await pass(1000);
    tap('option 0');
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  },
);

test('a riddle without a film can be solved again', async () => {
  const { tap, shown } = await open([riddle('Y', 'N')]);
  tap('option 1');
  tap('Confirm');
  // Locked while the verdict is out, and open again below after three seconds and a tap.
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await pass(3000);
  tap('option 0');
  expect([shown(), isChosen('option 0')]).toEqual([[], undefined]);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
});

test('where nobody has spoken there is silence', async () => {
  // The mock is shared by the whole file, so calls from earlier tests must be dropped before
  // counting none.
  jest.mocked(startSound).mockClear();
  const { tap } = await open([riddle('Y', 'N')]);
  await pass(3000);
  // The riddle's data names no sound for the question or its options, so tapping either must not
  // start one.
  tap('Who am I?');
  tap('option 1');
  await pass(1000);
  expect(startSound).not.toHaveBeenCalled();
});

test('of two films one plays at a time, and each leads to the other', async () => {
  const { tap, shown, cloud } = await open([film('ask'), film('tell')]);
  // The voice from the params has to reach the cloud with the request.
  expect(cloud.seen.map(({ fields }) => fields.lang)).toContain('english');
  expect(shown()).toEqual(['https://host/ask-english.mp4']);
  tap('See the answer');
  expect(shown()).toEqual(['https://host/tell-english.mp4']);
  tap('See the question');
  expect(shown()).toEqual(['https://host/ask-english.mp4']);
});
