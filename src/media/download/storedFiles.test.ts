import { memoryFiles } from '../../testing/memoryFiles';
import { fetchAll, fetchLatest, fetchOnce, mediaCacheName } from './storedFiles';

const cat = 'https://host/words/cat.mp3';
const dog = 'https://host/words/dog.mp3';

test.each([
  ['https://host/v/frog.mp4', 'frog', 'mp4'],
  ['https://host/v/Frog.MP4?Expires=1&Signature=a.b/c', 'Frog', 'mp4'],
  ['https://host/%E5%B7%A5%E4%BD%9C%E7%B4%99%201.pdf', '工作紙-1', 'pdf'],
  [`https://host/100%/${'long'.repeat(99)}.docx`, 'long'.repeat(10), 'docx'],
  ['https://host.org/folder.v2/film', 'film', undefined],
])('the file of %s has a name that people and apps understand', (address, title, extension) => {
  const [name, ending] = mediaCacheName(address).split('.');
  expect([name?.replace(/-\w+$/, ''), ending]).toEqual([title, extension]);
});

test.each([
  [`${cat}?Expires=1&Signature=x`, `${cat}?Expires=2&Signature=y`, true],
  [`${cat}?v=1&Signature=x`, `${cat}?v=2&Signature=x`, false],
  ['https://host/a/cat.mp3', 'https://host/b/cat.mp3', false],
])('%s and %s lead to one file: %s', (one, other, isSame) =>
  expect(mediaCacheName(one) === mediaCacheName(other)).toBe(isSame),
);

test('several files come one after the other, each once, and what is no address of the web never', async () => {
  const disk = memoryFiles();
  disk.broken.add(dog);
  const parts: number[] = [];
  const found = await fetchAll([cat, dog, cat, './voUnavailable.mp3', 'File Unavailable'], {
    onProgress: (part) => parts.push(part),
  });
  expect([...found.keys()]).toEqual([cat]);
  expect(disk.fetched).toEqual([cat, dog]);
  expect(parts).toEqual([0.0925, 0.25, 0.3425, 0.5, 0.75, 1].map((part) => expect.closeTo(part)));

  disk.broken.clear();
  await fetchAll([cat, dog], { isWanted: () => disk.fetched.length < 3 });
  expect(disk.fetched).toEqual([cat, dog, dog]);
});

test('a document is fetched with every visit, and read from the last copy without a network', async () => {
  const disk = memoryFiles();
  const path = await fetchLatest(cat);
  expect(await fetchLatest(cat)).toBe(path);
  disk.broken.add(cat);
  expect([await fetchLatest(cat), await fetchOnce(cat)]).toEqual([path, path]);
  expect(disk.fetched).toEqual([cat, cat, cat]);
});
