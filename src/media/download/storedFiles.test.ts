import { memoryFiles } from '../../testing/memoryFiles';
import { fetchLatest, fetchOnce, mediaCacheName } from './storedFiles';

const cat = 'https://host/words/cat.mp3';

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

test('a document is fetched with every visit, and read from the last copy without a network', async () => {
  const disk = memoryFiles();
  const path = await fetchLatest(cat);
  expect(await fetchLatest(cat)).toBe(path);
  disk.broken.add(cat);
  expect([await fetchLatest(cat), await fetchOnce(cat)]).toEqual([path, path]);
  expect(disk.fetched).toEqual([cat, cat, cat]);
});
