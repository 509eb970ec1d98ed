/*
 * Runs `prepareMedia` against files in memory and a clock that the tests move by hand. A helper
 * starts it, lets the time pass and returns both the result and the percents that were told. The
 * disk keeps a list of what was fetched and a set of addresses that break off, which is how the
 * tests tell a new download from a copy already here.
 */
import { memoryFiles } from '../../testing/memoryFiles';
import { type PlayedFrom, type Preparation, prepareMedia } from './prepareMedia';
import { storedPath } from './storedFiles';

const film = 'https://host/v/film.mp4';
let place: string;
let disk: ReturnType<typeof memoryFiles>;
beforeEach(() => {
  jest.useFakeTimers();
  disk = memoryFiles();
  place = storedPath(film);
});
afterEach(() => jest.useRealTimers());

async function prepare(addresses: string[], options: Partial<Preparation> = {}) {
  const onProgress = jest.fn();
  const found = prepareMedia(addresses, { onProgress, isWanted: () => true, ...options });
  // The clock moves before the result is awaited: a download ends with a pause, which doesn't pass
  // by itself under fake timers.
  await jest.advanceTimersByTimeAsync(5000);
  return { found: await found, percents: onProgress.mock.calls.flat() };
}

test('what is here already is not fetched again, unless that is wished', async () => {
  // The percents are rounded down to steps of five: a share of 0.37 would give floor(7.4) * 5 =
  // 35. The 100 comes after the loop, and without a download nothing is told, as the next call
  // shows.
  expect(await prepare([film])).toEqual({ found: [place], percents: [0, 35, 100] });
  expect(await prepare([film])).toEqual({ found: [place], percents: [] });
  expect(disk.fetched).toEqual([film]);
  await prepare([film], { force: true });
  expect(disk.fetched).toEqual([film, film]);
});

test('a film that breaks off is never taken for whole, and an older copy stays', async () => {
  disk.broken.add(film);
  expect((await prepare([film])).found).toBeUndefined();
  disk.broken.clear();
  await prepare([film]);

  disk.broken.add(film);
  expect((await prepare([film], { force: true })).found).toBeUndefined();
  // The address is still broken, so a path can only come from the copy that outlived the failed
  // download.
  expect((await prepare([film])).found).toEqual([place]);
});

test('a film comes from where it is wished, and whoever is asked hears whether it is here', async () => {
  const streaming = 'https://host/film.m3u8';
  const ask = jest.fn<Promise<PlayedFrom>, [boolean]>();
  const from = async (source: PlayedFrom, options = {}) => {
    ask.mockResolvedValueOnce(source);
    return (await prepare([film], { ask, ...options })).found?.[0];
  };
  // 'address' passes over the stream even where there is one, and 'stream' without one falls back
  // to the address. Neither downloads anything, so the count below starts at 1.
  expect([await from('address', { streaming }), await from('stream')]).toEqual([film, film]);
  expect([await from('anew'), disk.fetched.length]).toEqual([place, 1]);
  expect([await from('here'), disk.fetched.length]).toEqual([place, 1]);
  expect([await from('anew'), disk.fetched.length]).toEqual([place, 2]);
  expect(await from('stream', { streaming })).toBe(streaming);
  // The answers up to the first 'anew' were asked for before a file lay here, the later ones after
  // it.
  expect(ask.mock.calls.flat()).toEqual([false, false, false, true, true, true]);
});

test('two screens wait for one download, and a closed one asks and begins nothing more', async () => {
  const [one, other] = [prepare([film]), prepare([film])];
  expect([(await one).found, (await other).found]).toEqual([[place], [place]]);
  expect(disk.fetched).toEqual([film]);

  const ask = jest.fn().mockResolvedValue('anew');
  let isOpen = true;
  const closing = prepare(['https://host/b.mp4', 'https://host/c.mp4'], { ask, isWanted: () => isOpen });
  // The first check of `isWanted` has already passed when this runs, so the question is still put
  // once. Its 'anew' then meets the second check and ends everything before c.mp4 has its turn.
  isOpen = false;
  expect((await closing).found).toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(disk.fetched).toEqual([film]);
});
