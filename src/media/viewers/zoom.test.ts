import { FITTED, moveWith } from './zoom';

const window = { width: 400, height: 600 };
const grip = (x: number, y: number, width = 0) => ({ x, y, width });

test.each([
  ['two fingers draw it closer around them', FITTED, grip(100, 0, 50), grip(100, 0, 100), [2, -100, 0]],
  ['never closer than five times', FITTED, grip(0, 0, 10), grip(0, 0, 900), [5, 0, 0]],
  ['never smaller than its place', FITTED, grip(0, 0, 100), grip(0, 0, 10), [1, 0, 0]],
  ['one finger moves it', { scale: 2, x: 0, y: 0 }, grip(0, 0), grip(30, -40), [2, 30, -40]],
  ['but not beyond its edges', { scale: 2, x: 150, y: 0 }, grip(0, 0), grip(300, 900), [2, 200, 300]],
  ['and not while it fits', FITTED, grip(0, 0), grip(50, 50), [1, 0, 0]],
])('%s', (_what, view, from, to, [scale, x, y]) =>
  expect(moveWith(view, from, to, window)).toEqual({ scale, x, y }),
);
