/*
 * Runs the device's file functions against a simulated disk and cloud, once as Android and once as
 * iOS. Every test builds a phone of its own, calls those functions on it, and checks what they
 * return as well as what is left on the disk. Faults are arranged just before the call that meets
 * them: a broken connection, a web page in place of the file, an answer that never comes, a full
 * device.
 */
import { createCloud } from '../../cloud';
import { Disk } from '../../phones/Disk';
import type { Files } from './files.types';
import { plainName } from './fileTypes';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The factory reads this one when the module is first loaded, so `phone`
 * sets it before requiring anything.
 */
let mockModule: object;
jest.mock('../../node_modules/expo-file-system/src/ExpoFileSystem', () => ({
  __esModule: true,
  default: mockModule,
}));

const PAPER = 'http://localhost/media/documents/count-and-trace.pdf';
const NAME = 'count-and-trace.pdf';

/** The files of a phone, as its own system looks after them. */
function phone(os: 'android' | 'ios', before?: Disk) {
  const cloud = createCloud();
  const disk = new Disk(cloud, os, before);
  mockModule = disk.module;
  let files!: Files;
  jest.isolateModules(() => {
    // The system has to be set before files.ts is loaded, which reads it once for `outliveApp`.
    // Both come from the same isolated registry, so each phone keeps its own modules.
    require('./device').device.os = os;
    files = require('./files').files;
  });
  const path = files.at('temporary', 'paper.pdf');
  const asked = () => cloud.seen.length;
  return { cloud, disk, files, path, asked };
}

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  test('a file that is copied onto itself stays, and a copy may be called as somebody likes', async () => {
    const { disk, files } = phone(os);
    disk.put('file:///cache/drawing.png', 'a frog');
    const named = files.at('caches', `${plainName('[K2] 勞作: "100%" | a/b?#')}.png`);
    // The first round copies the drawing onto itself; if that destroyed it, the second would have
    // nothing to copy.
    for (const place of [files.at('caches', 'drawing.png'), named])
      await files.copy('file:///cache/drawing.png', place);
    expect([await files.text('file:///cache/drawing.png'), await files.text(named)]).toEqual([
      'a frog',
      'a frog',
    ]);
  });

  test('a download whose connection breaks comes whole, and tells how much is there', async () => {
    const { cloud, disk, files, path } = phone(os);
    cloud.fail({ path: NAME, how: 'broken', times: 1 });
    const parts: number[] = [];
    const onProgress = (loaded: number, total: number) => parts.push(loaded / total);
    expect(await files.download(PAPER, path, { onProgress })).toBe(true);
    // The one break is used up by now, so this answer is the whole file to compare with.
    const { body } = await cloud.handle({ method: 'GET', url: PAPER, headers: {} });
    expect(disk.read(path).equals(body as Uint8Array)).toBe(true);
    expect(parts).toEqual([0.5, 1, 1].map((part) => expect.closeTo(part)));
    // No ".part" file may be left beside the finished one.
    expect([...disk.files.keys()]).toEqual([path]);
  });

  test('of what is written anew the old or the new is there, wherever the app ends, and on a full device', async () => {
    const { cloud, disk, files } = phone(os);
    const path = files.at('documents', 'drawing.json');
    await files.write(path, ['a ', 'frog']);
    const moments: Disk[] = [];
    // Wrapped only after the first write, so that each moment falls within the second: after every
    // change to the map a further disk is made from this one, as if the app had ended there.
    for (const step of ['set', 'delete'] as const) {
      const take = disk.files[step].bind(disk.files) as (...what: unknown[]) => never;
      disk.files[step] = (...what: unknown[]) => {
        const done = take(...what);
        moments.push(new Disk(cloud, os, disk));
        return done;
      };
    }
    await files.write(path, ['a frog', ' that leaps']);
    const found = moments.map((moment) => phone(os, moment).files.text(path));
    // Comparing sets demands two things: no moment shows any other text, and both the old and the
    // new are seen at least once.
    expect(new Set(await Promise.all(found))).toEqual(new Set(['a frog', 'a frog that leaps']));
    disk.isFull = true;
    await expect(files.write(path, ['a toad'])).rejects.toThrow();
    expect(await files.text(path)).toBe('a frog that leaps');
  });

  test('a page in place of a file isn’t kept, nor what nobody waits for', async () => {
    const { cloud, disk, files, path } = phone(os);
    cloud.fail({ path: NAME, how: 'html', times: 1 });
    expect(await files.download(PAPER, path)).toBe(false);
    // The promise never settles, so the download is still waiting when the signal aborts.
    cloud.fail({ path: NAME, how: 'late', until: new Promise(() => {}) });
    const leaving = new AbortController();
    const coming = files.download(PAPER, path, { signal: leaving.signal });
    leaving.abort();
    expect([await coming, disk.files.size]).toEqual([false, 0]);
  });
});
