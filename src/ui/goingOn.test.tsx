/*
 * Checks which taps make `stillThere` report that somebody has gone on, with a clock that moves
 * only when told to.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { IsAnswer, stillThere } from './goingOn';
import { Tap } from './Tap';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('whoever taps goes on to something else, but neither with a double tap nor with an answer', () => {
  render(
    <>
      <Tap label="lesson" onPress={() => undefined} />
      <IsAnswer.Provider value={true}>
        <Tap label="answer" onPress={() => undefined} />
      </IsAnswer.Provider>
    </>,
  );
  const tap = (label: string) => fireEvent.press(screen.getByLabelText(label));
  tap('lesson');
  // Taken after the first tap: the second comes at the same moment and doesn't count, the one a
  // second later does.
  const isThere = stillThere();
  tap('lesson');
  jest.advanceTimersByTime(1000);
  tap('answer');
  expect(isThere()).toBe(true);
  tap('lesson');
  expect(isThere()).toBe(false);
});
