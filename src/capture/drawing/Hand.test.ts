/*
 * Plays touches to a Hand through its handlers and checks which lines end up in the sketch.
 * `board` joins a real hand and sketch with a faked view and remembers which fingers are down;
 * putting, dragging, lifting and cancelling change that and send the matching events. What was
 * drawn is told in points of the window, so it can be compared directly with the ways of the
 * fingers. The cases cover resting palms, a second child, zooming, the edge of the paper and a
 * turned device.
 */
import type { GestureResponderEvent } from 'react-native';
import { Hand } from './Hand';
import { NEW_PEN } from './pen';
import { Sketch } from './Sketch';

/**
 * By the name of the finger. The pair is a place in the window for `put`, but a distance for
 * `drag`.
 */
type Touches = Record<string, [x: number, y: number]>;

/** A square sheet in the middle of a wide window: left of 100 and right of 300 there is no paper. */
function board() {
  const sketch = new Sketch();
  const sheet = { ratio: 1 };
  const hand = new Hand(() => ({ sketch, pen: NEW_PEN, sheet }));
  // Where the window lies on the page. `tell` adds this to each finger, so mistaking places on the
  // page for places in the window would shift the lines.
  const [left, top] = [60, 68];
  const view = { measure: (tell: (...place: number[]) => void) => tell(0, 0, 400, 200, left, top) };
  hand.zooming.ref(view as never);
  hand.measure({ width: 400, height: 200 });
  let time = 0;
  let down: Touches = {};
  // True at the start and after a finger has gone: the next touch or move is then granted first.
  let isAsked = true;
  /** Phones name the fingers in any order, and measure their location in any view. */
  const tell = (about: Touches, ...handlers: (keyof typeof hand.handlers)[]) => {
    time += 1;
    const touchesOf = (fingers: Touches) =>
      Object.entries(fingers).map(([identifier, [x, y]]) => {
        const location = { locationX: time, locationY: time };
        return { identifier, pageX: left + x, pageY: top + y, ...location };
      });
    const [touches, changedTouches] = [touchesOf(down), touchesOf(about)];
    if (time % 2) touches.reverse();
    // PanResponder ignores a move whose time stamp it has already dealt with, so the time has to
    // grow with each event.
    const touchHistory = { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: time };
    const event = { nativeEvent: { ...changedTouches[0], touches, changedTouches }, touchHistory };
    for (const handler of handlers)
      (hand.handlers[handler] as (event: GestureResponderEvent) => void)(event as never);
  };
  /** Who is asked whether the touches are its own gets them all, until any finger is lifted or taken back. */
  const grant = (about: Touches) => {
    if (isAsked) tell(about, 'onResponderGrant');
    isAsked = false;
  };
  const end = (finger: string, how: 'onResponderRelease' | 'onResponderTerminate') => {
    const { [finger]: ended, ...others } = down;
    // The finger must be gone from `touches` by the time its end is told, and be named in
    // `changedTouches` only.
    down = others;
    const about = { [finger]: ended };
    // After one finger has ended and before another touch or move, the board holds no grant. A
    // further finger that goes is then told by the plain touch event alone.
    if (isAsked) tell(about, 'onTouchEnd');
    else tell(about, 'onResponderEnd', how, 'onTouchEnd');
    isAsked = true;
  };
  return {
    hand,
    /** From where to where each leads, in points of the window. */
    lines: () =>
      sketch.marks.get().map(({ path }) => {
        // The square sheet fills the height of 200 and begins at 100 from the left. Five units of
        // a mark make one point: an x of 250 is 100 + 250 / 5 = 150 in the window.
        const ends = [path[0], path[path.length - 1]];
        return ends.flatMap(({ x, y }) => [Math.round(100 + x / 5), Math.round(y / 5)]);
      }),
    put(finger: string, x: number, y: number) {
      const about: Touches = { [finger]: [x, y] };
      down = { ...down, ...about };
      grant(about);
      tell(about, 'onResponderStart');
    },
    /** So many points in ten steps, all those fingers at once. */
    drag(ways: Touches) {
      for (let step = 0; step < 10; step += 1) {
        const moved = Object.entries(ways).map(([finger, [x, y]]) => {
          const [fromX, fromY] = down[finger];
          return [finger, [fromX + x / 10, fromY + y / 10]];
        });
        const about: Touches = Object.fromEntries(moved);
        down = { ...down, ...about };
        // A finger that stayed down when another was lifted gets its new grant here, by moving.
        grant(about);
        tell(about, 'onResponderMove');
      }
    },
    lift: (finger: string) => end(finger, 'onResponderRelease'),
    /** The system has found out that it was no finger. */
    cancel: (finger: string) => end(finger, 'onResponderTerminate'),
  };
}

type Board = ReturnType<typeof board>;
/** A line from (150, 50) to (250, 90), while others do what they do. */
function drawWith({ put, drag, lift }: Board, others: Touches = {}, finger = 'finger') {
  put(finger, 150, 50);
  drag({ ...others, [finger]: [100, 40] });
  lift(finger);
}
/**
 * The x and y of the start, then those of the end.
 */
const LINE = [150, 50, 250, 90];

test.each<[string, (its: Board) => void, lines: number[][]]>([
  [
    'rests beside the paper',
    (its) => {
      // At 20 the palm is left of the paper, and it stays down through both lines.
      its.put('palm', 20, 180);
      drawWith(its, { palm: [2, 1] });
      drawWith(its, { palm: [2, 1] });
    },
    [LINE, LINE],
  ],
  [
    'shifts before, during and after each line',
    (its) => {
      // At 120 the palm lies on the paper, so its place alone does not rule it out; only its small
      // movements do.
      its.put('palm', 120, 180);
      its.drag({ palm: [3, 4] });
      for (const finger of ['first', 'second', 'third']) {
        drawWith(its, { palm: [-3, -2] }, finger);
        its.drag({ palm: [12, 3] });
      }
    },
    [LINE, LINE, LINE],
  ],
  [
    'settles while it comes down, and a finger makes dots',
    (its) => {
      its.put('palm', 120, 170);
      its.drag({ palm: [6, 9] });
      for (const x of [150, 200]) {
        its.put('finger', x, 50);
        its.lift('finger');
      }
    },
    [
      [150, 50, 150, 50],
      [200, 50, 200, 50],
    ],
  ],
  [
    'comes after the finger, and goes along with it',
    (its) => {
      // The finger goes 100 right and 40 down, then 100 back, so its line ends at (150, 90). The
      // palm makes the same first way and must neither take the line over nor start a zoom.
      its.put('finger', 150, 50);
      its.put('palm', 170, 120);
      its.drag({ finger: [100, 40], palm: [100, 40] });
      its.lift('palm');
      its.drag({ finger: [-100, 0] });
      its.lift('finger');
    },
    [[150, 50, 150, 90]],
  ],
  [
    'is another child’s, who draws, too',
    (its) => {
      // The first finger makes the whole line in two halves. The other leaves nothing, even when
      // it moves on after the first is lifted.
      its.put('finger', 150, 50);
      its.drag({ finger: [50, 20] });
      its.put('other', 250, 150);
      its.drag({ finger: [50, 20], other: [-80, -80] });
      its.lift('finger');
      its.drag({ other: [50, 50] });
    },
    [LINE],
  ],
  [
    'is taken back by the system, before a pencil comes and while it draws',
    (its) => {
      // The palm is cancelled once before the pencil and twice during its line. The three moves,
      // 50 + 25 + 25 across and 20 + 10 + 10 down, must still make one unbroken line.
      its.put('palm', 120, 180);
      its.cancel('palm');
      its.put('palm', 120, 180);
      its.put('pencil', 150, 50);
      its.drag({ pencil: [50, 20] });
      its.cancel('palm');
      its.drag({ pencil: [25, 10] });
      its.put('palm', 120, 180);
      its.cancel('palm');
      its.drag({ pencil: [25, 10] });
      its.lift('pencil');
    },
    [LINE],
  ],
])('the line follows the finger though a hand %s', (_what, draw, lines) => {
  const its = board();
  draw(its);
  expect(its.lines()).toEqual(lines);
  // No pair of touches may have been taken for a zoom.
  expect(its.hand.zooming.view.scale).toBe(1);
});

test('two fingers that part draw the page closer, however slowly, and leave no line; the next lies under its finger', () => {
  const { put, drag, lift, lines, hand } = board();
  put('thumb', 20, 180);
  lift('thumb');
  put('thumb', 130, 60);
  put('finger', 150, 60);
  // Each finger moves 0.8 points a step. Over all fifty steps the gap grows from 20 to 100 points.
  for (let time = 0; time < 5; time += 1) drag({ thumb: [-8, 0], finger: [8, 0] });
  lift('thumb');
  lift('finger');
  // Read in the order x, y, scale; the way through JSON makes plain numbers of the entries.
  const [x, y, scale] = hand.zooming.transform
    .flatMap((step) => Object.values(step))
    .map((value) => Number(JSON.stringify(value)));
  expect([lines(), scale > 1.5]).toEqual([[], true]);
  put('finger', 230, 150);
  drag({ finger: [60, -40] });
  lift('finger');
  /** Where it is seen: the page grows from the middle of the window, and is moved. */
  const [line] = lines();
  // Even entries are x and odd ones y, so they grow from 200 and 100, the middle of the window.
  const seen = line.map((at, side) =>
    side % 2 ? 100 + y + scale * (at - 100) : 200 + x + scale * (at - 200),
  );
  const ends = [230, 150, 290, 110];
  // Lines are told in whole points of the page.
  for (const [side, at] of seen.entries()) expect(Math.abs(at - ends[side])).toBeLessThanOrEqual(scale / 2);
});

test('a touch beside the paper draws nothing; one on it leaves a dot; a line runs off the edge', () => {
  const { put, drag, lift, lines } = board();
  put('finger', 50, 100);
  lift('finger');
  expect(lines()).toEqual([]);
  put('finger', 200, 100);
  lift('finger');
  put('finger', 250, 150);
  // This ends at 250, which is 50 below the paper. The line keeps that point and is not cut at the
  // edge.
  drag({ finger: [0, 100] });
  lift('finger');
  expect(lines()).toEqual([
    [200, 100, 200, 100],
    [250, 150, 250, 250],
  ]);
});

test('a line ends where the device is turned, though the finger stays', () => {
  const { hand, put, drag, lines } = board();
  put('finger', 150, 50);
  drag({ finger: [50, 0] });
  // Measuring ends the line at (200, 50) and forgets the finger, so the drag that follows adds
  // nothing and begins no second line.
  hand.measure({ width: 200, height: 400 });
  drag({ finger: [50, 50] });
  expect(lines()).toEqual([[150, 50, 200, 50]]);
});
