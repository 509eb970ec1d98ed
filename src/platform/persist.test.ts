/*
 * Plays broken transfers against `persist` with fake timers and compares how each ends and how
 * many tries it took.
 */
import { persist } from './persist';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A transfer whose tries come to these points in turn; a lone number breaks off there, and 100 is all. */
async function transfer(...tries: number[][]) {
  const begun: number[][] = [];
  // Both ends become words before the clock moves, so a rejection always has its handler.
  const outcome = persist(async (tell) => {
    // Once the list is used up, a further try tells nothing and breaks off.
    const told = tries.shift() ?? [];
    begun.push(told);
    told.forEach(tell);
    if (told.at(-1) !== 100) throw new Error('broken off');
  }, new AbortController().signal).then(
    () => 'whole',
    () => 'broken',
  );
  // Long enough for all rests: with [50], [], [], [] they take 500 + 2000 + 6000 ms, and the
  // fourth break is final.
  await jest.advanceTimersByTimeAsync(60_000);
  return [await outcome, begun.length];
}

test.each<[string, number[][], [string, number]]>([
  ['goes on from where it broke off, as often as more comes', [[50], [60], [70], [80], [100]], ['whole', 5]],
  ['waits a moment for the network', [[50], [], [], [100]], ['whole', 4]],
  [
    'begins anew',
    [
      [0, 50],
      [0, 100],
    ],
    ['whole', 2],
  ],
  ['begins anew once only', [[0, 50], [0, 60], [100]], ['broken', 2]],
  ['gives up when nothing more comes', [[50], [], [], [], [100]], ['broken', 4]],
  ['doesn’t try again what never began', [[], [100]], ['broken', 1]],
])('it %s', async (_what, tries, expected) => expect(await transfer(...tries)).toEqual(expected));
