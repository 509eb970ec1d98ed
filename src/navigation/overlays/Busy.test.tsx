/*
 * Checks the two ways in which the busy sign gives way: to a tap that comes late enough, and to an
 * open window.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '../../app/App';
import { beginBusy } from '../../app/busy';
import { openWindows } from '../../ui/openWindows';
import { Busy } from './Busy';

// With faked timers the clock stands still between render and the first tap, so that tap comes
// after 0 ms and is ignored; the second comes after 1000 ms and counts.
jest.useFakeTimers();

test('the sign can be tapped away, but not by the second of two quick taps', () => {
  const app = new App();
  beginBusy(app);
  render(<Busy app={app} hasTabBar={false} />);
  const tap = () => fireEvent.press(screen.getByRole('button', { name: 'Please wait' }));
  tap();
  expect(app.state.isRefreshing).toBe(true);
  jest.advanceTimersByTime(1000);
  tap();
  expect(app.state.isRefreshing).toBe(false);
});

test('no sign shows behind a question', () => {
  render(<Busy app={new App()} hasTabBar={false} />);
  const isShown = () => screen.queryByRole('button', { name: 'Please wait' }) !== null;
  // The store changes outside of React, so act is needed to have the sign rendered anew before it
  // is looked for.
  act(() => openWindows.set(1));
  expect(isShown()).toBe(false);
  act(() => openWindows.set(0));
  expect(isShown()).toBe(true);
});
