import type { GestureResponderEvent } from 'react-native';
import { Hand } from './Hand';
import { NEW_PEN } from './pen';
import { Sketch } from './Sketch';

type Touches = Record<string, [x: number, y: number]>;

/** A square sheet in the middle of a wide window: left of 100 and right of 300 there is no paper. */
function board() {
  const sketch = new Sketch();
  const hand = new Hand(() => ({ sketch, pen: NEW_PEN, sheet: { ratio: 1 } }));
  hand.measure({ width: 400, height: 200 });
  let time = 0;
  const tell = (handler: keyof typeof hand.handlers, now: Touches) => {
    const touches = Object.entries(now).map(([identifier, [locationX, locationY]]) => ({
      identifier,
      locationX,
      locationY,
    }));
    const touchHistory = { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: ++time };
    const event = { nativeEvent: { ...touches[0], touches }, touchHistory, persist: () => undefined };
    (hand.handlers[handler] as (event: GestureResponderEvent) => void)(event as never);
  };
  let down: Touches = {};
  return {
    hand,
    lines: () => sketch.marks.get().map(({ path }) => path.length),
    put(finger: string, x: number, y: number) {
      if (!Object.keys(down).length) tell('onResponderGrant', { ...down, [finger]: [x, y] });
      down = { ...down, [finger]: [x, y] };
      tell('onResponderStart', down);
    },
    /** So many points in ten steps, all those fingers at once. */
    drag(ways: Touches) {
      for (let step = 0; step < 10; step += 1) {
        const moved = Object.entries(ways).map(([finger, [x, y]]) => {
          const [fromX, fromY] = down[finger];
          return [finger, [fromX + x / 10, fromY + y / 10]];
        });
        down = { ...down, ...Object.fromEntries(moved) };
        tell('onResponderMove', down);
      }
    },
    /** Nobody tells when a hand outside the board is lifted. */
    lift(finger: string, isTold = true) {
      const { [finger]: _lifted, ...others } = down;
      down = others;
      if (isTold) tell('onResponderEnd', down);
      if (!Object.keys(down).length) tell('onResponderRelease', down);
    },
  };
}

test.each([
  ['beside the paper', 20],
  ['on the paper', 120],
])('a hand that rests %s doesn’t hold up the finger that draws, line after line', (_where, x) => {
  const { put, drag, lift, lines, hand } = board();
  put('palm', x, 180);
  for (const finger of ['first line', 'second line']) {
    put(finger, 150, 50);
    drag({ [finger]: [100, 40], palm: [2, 1] });
    lift(finger);
  }
  lift('palm');
  expect(lines().filter((length) => length > 5)).toHaveLength(2);
  expect(hand.zooming.view.scale).toBe(1);
});

test('two fingers that part draw the page closer, however slowly, and leave no line', () => {
  const { put, drag, lift, lines, hand } = board();
  put('thumb', 20, 180);
  lift('thumb', false);
  put('thumb', 190, 100);
  put('finger', 210, 100);
  for (let time = 0; time < 5; time += 1) drag({ thumb: [-8, 0], finger: [8, 0] });
  lift('thumb');
  lift('finger');
  expect([lines(), hand.zooming.view.scale > 1.5]).toEqual([[], true]);
});

test('a touch beside the paper draws nothing; one on it leaves a dot', () => {
  const { put, lift, lines } = board();
  put('finger', 50, 100);
  lift('finger');
  expect(lines()).toEqual([]);
  put('finger', 200, 100);
  lift('finger');
  expect(lines()).toEqual([1]);
});
