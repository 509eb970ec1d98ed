/*
 * Checks which rows exist after a first look, a jump and a shortened list. Animation frames are
 * replaced by a queue, so a test can run one frame or all of them and read `range` in between.
 */
import { DrawnRows, lineTops } from './DrawnRows';

const frames: (() => void)[] = [];
/**
 * Also runs the frames that are asked for meanwhile, until a step changes nothing and asks for no
 * more.
 */
const runFrames = () => {
  while (frames.length) frames.shift()?.();
};
beforeEach(() => {
  frames.length = 0;
  // `push` returns the new length, which is never 0: `look` takes a frame of 0 to mean that none
  // is pending.
  globalThis.requestAnimationFrame = (work) => frames.push(() => work(0));
  globalThis.cancelAnimationFrame = () => void frames.splice(0);
});

/** A window of two and a half lines on 100 lines of two, below a header that is one line high. */
function open(count = 200) {
  const onChange = jest.fn();
  const drawn = new DrawnRows({ offset: 0, height: 250, header: 100 }, onChange);
  const tops = lineTops(Array.from({ length: Math.ceil(count / 2) }, () => 100));
  drawn.arrange({ tops, columns: 2, count });
  return { drawn, onChange };
}

test('what is in view is there at once, what lies around it comes a line a frame', () => {
  const { drawn, onChange } = open();
  // The header takes 100 of the 250, which leaves 150 for rows: two lines of two.
  expect(drawn.range).toEqual({ from: 0, until: 4 });
  drawn.look();
  expect(onChange).not.toHaveBeenCalled();
  frames.shift()?.();
  expect(drawn.range).toEqual({ from: 0, until: 6 });
  runFrames();
  // 0.4 of the window adds 100 below, so 250 is covered by three lines, and the second frame finds
  // nothing to change.
  expect(drawn.range).toEqual({ from: 0, until: 6 });
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('a jump draws only where it lands', () => {
  const { drawn } = open();
  drawn.look({ offset: 5100 });
  expect(drawn.range).toEqual({ from: 100, until: 106 });
  runFrames();
  expect(drawn.range).toEqual({ from: 98, until: 108 });
});

test('a list that becomes shorter or empty leaves nothing behind', () => {
  const { drawn } = open();
  drawn.look({ offset: 5100 });
  drawn.arrange({ tops: lineTops([100, 100]), columns: 2, count: 3 });
  // The offset still lies far beyond the new end, so both places are held to the count.
  expect(drawn.range).toEqual({ from: 3, until: 3 });
  drawn.look({ offset: 0 });
  runFrames();
  expect(drawn.range).toEqual({ from: 0, until: 3 });
  drawn.arrange({ tops: [0], columns: 2, count: 0 });
  expect(drawn.range).toEqual({ from: 0, until: 0 });
});
