/*
 * Plays through long use on a fake clock and counts what is left over. The home comes first, with
 * five lessons opened and returned from, then a player by itself, started with the parameters of
 * the last lesson. `pass` moves the time along for both.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { films } from '../testing/filmStage';
import { onStage } from '../testing/onStage';
import { ChildHome } from './ChildHome';
import { ChildPlayer } from './ChildPlayer';

jest.mock('../platform/film', () => jest.requireActual('../testing/filmStage'));
jest.mock('../ui/Dance', () => ({ Dance: () => null }));
// `pass` waits for a real `setImmediate` before it advances the clock; a faked one would never
// fire and the test would hang.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const MINUTE = 60_000;
/** Lets time pass, and the cloud answer in between. */
async function pass(ms: number) {
  // Ten short steps, so that answers arriving midway can set new timers that still run within the
  // same stretch.
  for (let step = 0; step < 10; step++) {
    await act(async () => new Promise(setImmediate));
    await act(() => jest.advanceTimersByTimeAsync(ms / 10));
  }
}

test('an hour of films and welcomes leaves no clock running and no film open', async () => {
  const home = onStage(ChildHome, {}, {}, ({ signInAs }) => signInAs('mei'));
  await pass(MINUTE);
  fireEvent.press(home.getByLabelText('Plum Explorers'));
  await pass(3000);
  // Each round takes 11 minutes, 55 in all. Whale comes twice, so a lesson is also opened a second
  // time.
  for (const lesson of ['Whale', 'Frog', 'Whale', 'Rain', 'Bus']) {
    fireEvent.press(home.getByLabelText(lesson));
    await pass(10 * MINUTE);
    expect(home.navigation.navigate.mock.lastCall?.[1]).toMatchObject({
      thisResourceData: { english_name: lesson },
    });
    // `navigate` is a mock, so the return from the player has to be reported by hand.
    await act(async () => (home.opened.current as ChildHome).onReturn('ChildPlayer'));
    await pass(MINUTE);
    expect(jest.getTimerCount()).toBe(0);
  }

  const player = onStage(ChildPlayer, home.navigation.navigate.mock.lastCall?.[1]);
  await pass(60 * MINUTE);
  // Shows that the player does keep timers, which gives the zero after unmounting its meaning.
  expect(jest.getTimerCount()).toBeGreaterThan(0);
  player.unmount();
  await pass(MINUTE);
  expect([jest.getTimerCount(), films.map(({ isClosed }) => isClosed)]).toEqual([0, [true]]);
});
