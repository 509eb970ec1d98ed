/*
 * Puts jest spies on `files` that share one Map from path to content, so what one call writes
 * another can read. The test gets the same Map and may fill or inspect it directly.
 */
import { files } from '../platform/files';

/** For tests: the device's files lie in memory, and what is downloaded holds the address that it came from. */
export function memoryFiles() {
  const stored = new Map<string, string>();
  const fetched: string[] = [];
  const broken = new Set<string>();
  let move = () => {};
  jest.spyOn(files, 'at').mockImplementation((folder, name) => `/${folder}/${name}`);
  jest.spyOn(files, 'list').mockImplementation(async (folder) => {
    const start = `/${folder}/`;
    // A deeper path keeps its rest: `/a/b/c` is listed in `a` as `b/c`.
    return [...stored.keys()].flatMap((path) => (path.startsWith(start) ? path.slice(start.length) : []));
  });
  jest.spyOn(files, 'exists').mockImplementation(async (path) => stored.has(path));
  jest.spyOn(files, 'size').mockImplementation(async (path) => stored.get(path)?.length ?? 0);
  jest.spyOn(files, 'changedAt').mockImplementation(async () => Date.now());
  jest.spyOn(files, 'isFull').mockResolvedValue(false);
  jest
    .spyOn(files, 'copy')
    .mockImplementation(async (from, to) => void stored.set(to, stored.get(from) ?? ''));
  jest.spyOn(files, 'remove').mockImplementation(async (path) => void stored.delete(path));
  jest.spyOn(files, 'text').mockImplementation(async (path) => stored.get(path) ?? '');
  jest.spyOn(files, 'write').mockImplementation(async (path, parts) => void stored.set(path, parts.join('')));
  jest.spyOn(files, 'download').mockImplementation(async (address, path, { onProgress, signal } = {}) => {
    fetched.push(address);
    // Reports 37 of 100 at once, and again whenever the test calls `move`, until the next download
    // takes its place.
    move = () => onProgress?.(37, 100);
    move();
    await new Promise((done) => setTimeout(done, 100));
    // Looked at after the wait, so a test can still break or abort a running download; the address
    // is in `fetched` even then.
    if (broken.has(address) || signal?.aborted) return false;
    stored.set(path, address);
    return true;
  });
  /** More comes of the last download. */
  return { stored, fetched, broken, move: () => move() };
}
