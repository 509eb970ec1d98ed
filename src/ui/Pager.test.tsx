/*
 * Drives a pager of nine pages, opened at page 2, with made-up layout, touch and scroll events.
 * Fake timers decide when a swipe counts as at rest, and places are given in pages of 300 points.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text, View } from 'react-native';
import { Pager } from './Pager';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  const onTurn = jest.fn();
  const pager = (page: number) => (
    <Pager count={9} page={page} onTurn={onTurn} draw={(place) => <Text>{`page ${place}`}</Text>} />
  );
  const { rerender } = render(pager(2));
  const layout = { width: 300, height: 500 };
  // Nothing is laid out in a test, and without a width the pager draws no `ScrollView` to send
  // events to.
  fireEvent(screen.UNSAFE_getAllByType(View)[0], 'layout', { nativeEvent: { layout } });
  const pages = () => screen.UNSAFE_getByType(ScrollView);
  /** It comes to rest there, so many pages from the start. */
  const rest = (at: number) => {
    fireEvent.scroll(pages(), { nativeEvent: { contentOffset: { x: at * 300 } } });
    // Longer than the 100 ms without a move after which the pager takes the list to be at rest.
    act(() => jest.advanceTimersByTime(200));
  };
  return {
    onTurn,
    rest,
    begin: () => pages().props.contentOffset.x / 300,
    moved: () => pages().instance.scrollTo.mock.lastCall?.[0],
    touch: (how: 'touchStart' | 'touchEnd' = 'touchStart') =>
      fireEvent(pages(), how, { nativeEvent: { touches: [] } }),
    choose: (page: number) => rerender(pager(page)),
  };
}

test('a swipe turns the page, once the finger has gone', () => {
  const { onTurn, touch, rest } = open();
  touch();
  // Rounds to page 3, but while the finger is down the pager only goes on waiting.
  rest(2.6);
  expect(onTurn).not.toHaveBeenCalled();
  touch('touchEnd');
  rest(3);
  expect(onTurn.mock.calls).toEqual([[3]]);
});

test('a list that the system makes anew begins at the page in view', () => {
  const { touch, rest, begin } = open();
  expect(begin()).toBe(2);
  // A touch ends the screen's own turn, so the pager doesn't send the list back to page 2.
  touch();
  touch('touchEnd');
  rest(0);
  expect(begin()).toBe(0);
});

test('a page that the screen has chosen comes, however long the device takes for the way', () => {
  const { onTurn, choose, rest, moved } = open();
  choose(3);
  // Stops at 660 on the way to 900, and the next one at 960: both are more than a point off, so
  // the pager jumps to the goal without reporting a turn.
  rest(2.2);
  rest(3.2);
  expect(moved()).toEqual({ x: 900, animated: false });
  rest(3);
  expect(onTurn).not.toHaveBeenCalled();
});
