/*
 * Plays the quiz screen through from outside, with a pretended cloud, pretended sounds and a clock
 * that only moves when a test says so. The open helper loads the quiz and returns the means to
 * answer it and to read which scores were sent. Most tests hang on timing: how long after the last
 * verdict the score card comes, and what happens if somebody leaves or covers the screen in
 * between.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SoundEvents } from '../platform/sound.types';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindMC } from './WayfindMC';

/** Without a length no sound can be played: the quiz goes on all the same. */
let mockLength = 0;
// Jest lifts this call above the imports and lets the factory use mockLength only because of the
// prefix in its name. The value is read at each sound, so a test can change it midway.
jest.mock('../platform/sound', () => ({
  startSound: (_source: unknown, { onError, onEnd }: SoundEvents) => {
    // With a length of 0 the sound reports an error on the next timer; with 2000 it reports its
    // end after two seconds.
    const telling = setTimeout(mockLength ? onEnd : onError, mockLength);
    // A sound that is stopped calls back neither way, as its timer is gone.
    return () => clearTimeout(telling);
  },
}));
beforeEach(() => {
  mockLength = 0;
  // These two stay real, so that what is queued through them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());
/**
 * The async form lets promises settle between timers, and act lets the resulting updates reach the
 * screen before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const questions = [
  { id: 1, name: 'Who says ribbit?' },
  { id: 2, name: 'Who has a long neck?' },
];
/**
 * Frog and swan are right: frog then fly makes 1, frog then swan makes 2.
 */
const answers = [
  { question_id: 1, name: 'frog', is_correct: 'Y' },
  { question_id: 1, name: 'snail', is_correct: 'N' },
  { question_id: 2, name: 'swan', is_correct: 'Y' },
  { question_id: 2, name: 'fly', is_correct: 'N' },
];

async function open(params: object = {}, its = { questions, answers }) {
  const lesson = { region: 'hk', rsLanguage: 'english', resourceId: '7', resourceType: 'trekway' };
  const stage = onStage(WayfindMC, { ...lesson, sectionCompleted: false, ...params }, {}, ({ cloud }) => {
    // Whatever its name, fail is used here to set plain answers: result 1 with the data is what
    // the quiz loads from.
    cloud.fail({ path: '/trek/get_mc_question', how: { result: 1, data: its.questions } });
    cloud.fail({ path: '/trek/get_mc_answer', how: { result: 1, data: its.answers } });
    cloud.fail({ path: '/main/set_log', how: { result: 1 } });
  });
  await pass(600);
  const tap = (name: string | RegExp) => {
    layOut();
    fireEvent.press(screen.getByRole('button', { name }));
  };
  /** Chooses an option, and waits until all has been said of it. */
  const answer = async (name: string) => {
    tap(name);
    // The button is named differently on the last question than on those before it, so either name
    // will do.
    tap(/^(Confirm|Submit)/);
    await pass(4500);
  };
  // The values sent to the log, in order. An empty list means that nothing has been counted yet.
  const scores = () =>
    stage.cloud.seen.filter(({ path }) => path === '/main/set_log').map(({ fields }) => fields.value);
  layOut();
  return { ...stage, tap, answer, scores };
}

test('a quiz goes to its end though nothing can be heard, and counts with its score', async () => {
  const { answer, scores, navigation, tap } = await open();
  await answer('frog');
  await answer('fly');
  expect(screen.getByText("You've got 1 answer(s) correct.")).toBeTruthy();
  // The card is in view, but the score is sent only after it has been closed and a short wait has
  // passed.
  expect(scores()).toEqual([]);
  tap('I Got It');
  await pass(1100);
  expect([scores(), navigation.goBack.mock.calls.length]).toEqual([['1'], 1]);
});

test('who leaves right after the last answer keeps the score, and nothing closes the menu below', async () => {
  const { tap, answer, scores, navigation, unmount } = await open();
  await answer('frog');
  tap('swan');
  tap(/^(Confirm|Submit)/);
  await pass(1000);
  // Covers what happens on leaving: the close still sends the score, but with the screen no longer
  // on top it must not go back, or the menu would be closed as well.
  navigation.isOnTop.mockReturnValue(false);
  unmount();
  await pass(10_000);
  expect([scores(), navigation.goBack.mock.calls.length]).toEqual([['2'], 0]);
});

// The number says how many sounds of 2000 ms must end before the wait for the card begins. Three
// of them run out at 6000 ms: at 8100 there is no card yet, at 8700 there is. When the verdict is
// cut short, the wait begins at once instead.
test.each([
  ['once all has been said of the last answer', 'heard', 3],
  ['though another question is looked at meanwhile', 'turned', 1],
  ['though another screen has cut that short', 'covered', 1],
])('the score comes %s', async (_when, how, sounds) => {
  const { tap, answer, app, navigation, opened } = await open();
  await answer('frog');
  mockLength = 2000;
  tap('fly');
  tap(/^(Confirm|Submit)/);
  await pass(mockLength + 100);
  if (how === 'turned') fireEvent.press(screen.getAllByRole('tab')[0]);
  if (how === 'covered') {
    navigation.isOnTop.mockReturnValue(false);
    act(() => app.setState({}));
    // Far longer than the wait for the card, which shows that the wait is counted anew from the
    // return.
    await pass(20_000);
    navigation.isOnTop.mockReturnValue(true);
    act(() => (opened.current as WayfindMC).onReturn());
  }
  await pass((sounds - 1) * mockLength + 2000);
  expect(screen.queryByText(/^You've got/)).toBeNull();
  await pass(600);
  expect(screen.getByText("You've got 1 answer(s) correct.")).toBeTruthy();
});

test('nobody gets stuck: a question without answers is passed, one without a choice waits with a reminder, and a given answer stays', async () => {
  // Only the answers to the second question are left, so the first one has no options and
  // confirming it leads straight on.
  const { tap, alert, scores } = await open({}, { questions, answers: answers.slice(2) });
  tap(/^(Confirm|Submit)/);
  await pass(3000);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Question(2)');
  tap(/^(Confirm|Submit)/);
  await pass(10_000);
  expect([alert.mock.lastCall?.[1], screen.queryByText(/^You've got/)]).toEqual([
    'Please select the option.',
    null,
  ]);
  tap('fly');
  tap(/^(Confirm|Submit)/);
  // Swan would be right, but the answer has been given: the result stays at 0.
  tap('swan');
  tap('Who has a long neck?');
  await pass(4500);
  expect(screen.getByText("You've got 0 answer(s) correct.")).toBeTruthy();
  tap('I Got It');
  await pass(3000);
  // A score of 0 is never sent, even after the card has been closed.
  expect(scores()).toEqual([]);
});

test('another screen that cuts the verdict short doesn’t end the quiz', async () => {
  const { tap, navigation, app, opened } = await open();
  tap('frog');
  tap(/^(Confirm|Submit)/);
  navigation.isOnTop.mockReturnValue(false);
  act(() => app.setState({}));
  await pass(10_000);
  navigation.isOnTop.mockReturnValue(true);
  // The answer was given before the screen was covered, so the return leads to the next question
  // without asking again.
  act(() => (opened.current as WayfindMC).onReturn());
  await pass(2000);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Question(2)');
});

test('the questions of the news are only there to talk about: their pages turn, and they count at once, every time', async () => {
  const { scores, navigation } = await open({ resourceType: 'news', sectionCompleted: true });
  expect(screen.queryByRole('button', { name: 'frog' })).toBeNull();
  fireEvent.press(screen.getAllByRole('tab')[1]);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Question(2)');
  await pass(3000);
  // Counted once on opening although the section was completed already, and the screen stays open.
  expect([scores(), navigation.goBack.mock.calls.length]).toEqual([['1'], 0]);
});
