/*
 * Checks how windows are stacked, how a fault inside one travels, and which contexts reach its
 * content. Windows on floor 0 are drawn by `OverAllHost`, away from the place in the tree where
 * they are declared, while higher floors are drawn where they stand. So each test renders a host
 * of its own, and the last two put it outside the wrapper whose effect they check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Guarded } from '../stack/Guarded';
import { OverAll, OverAllHost, useBelow } from './OverAll';
import { NetworkBack, useSecondTry } from './secondTry';

// The real module has to run here, even where a mock of it is set up for all tests.
jest.unmock('./OverAll');

const Home = () => <Text {...useBelow()}>Home</Text>;

test('a question lies over all other windows, whichever came first; only the uppermost can be read aloud', () => {
  const draw = (hasSheet: boolean, hasQuestion: boolean, hasDialog = false) => (
    <>
      <Home />
      <OverAll isShown={hasSheet} floor={0}>
        <Text>Sheet</Text>
      </OverAll>
      <OverAllHost />
      <OverAll isShown={hasDialog} floor={1}>
        <Text>Dialog</Text>
      </OverAll>
      <OverAll isShown={hasQuestion} floor={2}>
        <Text>Question</Text>
      </OverAll>
    </>
  );
  // Leaves out what is hidden from screen readers, while `all` below counts that too, in the order
  // of the tree.
  const heard = () =>
    screen.queryAllByText(/./, { includeHiddenElements: false }).map(({ children }) => children[0]);
  const all = () =>
    screen.queryAllByText(/./, { includeHiddenElements: true }).map(({ children }) => children[0]);
  jest.useFakeTimers();
  render(draw(false, true));
  // The sheet opens after the question, yet its floor 0 puts it before floor 2 in the list of open
  // windows, so the question stays uppermost.
  screen.rerender(draw(true, true));
  act(() => void jest.advanceTimersByTime(1000));
  expect(all()).toEqual(['Home', 'Sheet', 'Question']);
  expect(heard()).toEqual(['Question']);
  screen.rerender(draw(true, true, true));
  expect(all()).toEqual(['Home', 'Sheet', 'Dialog', 'Question']);
  expect(heard()).toEqual(['Question']);
  screen.rerender(draw(true, false));
  expect(heard()).toEqual(['Sheet']);
  screen.rerender(draw(false, false));
  expect(heard()).toEqual(['Home']);
  expect(all()).toEqual(['Home']);
});

test('a window that can’t be drawn is a fault of its screen: the app stays, and it can be tried again', () => {
  // React logs errors that a boundary has caught; this keeps them out of the test's output.
  const log = jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Sheet = () => {
    if (isBroken) throw new Error('There is nothing to draw.');
    return <Text>Sheet</Text>;
  };
  // The sheet is drawn in the host, outside `Guarded`. Its error gets there only because `OverAll`
  // takes it over as state and throws it again in its own place.
  render(
    <>
      <Text>App</Text>
      <Guarded instead={(again) => <Text onPress={again}>Retry</Text>}>
        <OverAll isShown floor={0}>
          <Sheet />
        </OverAll>
      </Guarded>
      <OverAllHost />
    </>,
  );
  expect(screen.getByText('App')).toBeTruthy();
  // Must come before the press, or the second try would throw as well.
  isBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('Sheet', { includeHiddenElements: true })).toBeTruthy();
  log.mockRestore();
});

test('what a screen shows over everything hears, too, that there is a network again', () => {
  // Holds what the film has subscribed with, so that the test itself can announce the network.
  let tell: () => void = () => undefined;
  const retry = jest.fn();
  const Film = () => {
    useSecondTry(retry);
    return null;
  };
  const whenBack = (does: () => void) => {
    tell = does;
    return () => undefined;
  };
  // The host lies outside `NetworkBack`, so the film gets `whenBack` only if `OverAll` passes the
  // context on along with the content.
  render(
    <>
      <NetworkBack value={whenBack}>
        <OverAll isShown floor={0}>
          <Film />
        </OverAll>
      </NetworkBack>
      <OverAllHost />
    </>,
  );
  tell();
  expect(retry).toHaveBeenCalledTimes(1);
});
