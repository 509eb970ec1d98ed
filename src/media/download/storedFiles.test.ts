/*
 * Checks how downloaded files are named, when a stored one is fetched again, and how several
 * waiting callers share one download. Files live in memory, and a replaced `fetch` plays the host
 * whose headers decide whether a file has changed. Downloads that must be caught halfway are moved
 * on by hand.
 */
import { memoryFiles } from '../../testing/memoryFiles';
import { fetchLatest, fetchOnce, mediaCacheName } from './storedFiles';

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
  // Takes off the digest at the end and leaves the title: of '工作紙-1-' and eight hex digits,
  // '工作紙-1' remains. Titles are cut at 40 characters, which is 'long' ten times.
  expect([name?.replace(/-\w+$/, ''), ending]).toEqual([title, extension]);
});

// Expires and Signature are dropped before the address is hashed, while `v` counts. The folder
// counts too, so two files with the title cat still get different names.
test.each([
  [`${cat}?Expires=1&Signature=x`, `${cat}?Expires=2&Signature=y`, true],
  [`${cat}?v=1&Signature=x`, `${cat}?v=2&Signature=x`, false],
  ['https://host/a/cat.mp3', 'https://host/b/cat.mp3', false],
])('%s and %s lead to one file: %s', (one, other, isSame) =>
  expect(mediaCacheName(one) === mediaCacheName(other)).toBe(isSame),
);

/** What the host says of a file; nothing when it keeps silent. */
function hostSays(headers?: Record<string, string>): void {
  globalThis.fetch = (async () => {
    if (!headers) throw new Error('no network');
    return { ok: true, headers: new Headers(headers) };
  }) as unknown as typeof fetch;
}

test('a document that lies here is fetched again only when it has changed, under whatever signature', async () => {
  const disk = memoryFiles();
  const visit = (signature: number) => fetchLatest(`${cat}?Signature=${signature}`);
  hostSays();
  const path = await visit(1);
  const size = `${disk.stored.get(path ?? '')?.length}`;
  // A stored file passes as current only if the host's date is strictly earlier than its own. An
  // hour to either side keeps the result clear of the moment of storing.
  const before = new Date(Date.now() - 3_600_000).toUTCString();
  const later = new Date(Date.now() + 3_600_000).toUTCString();
  hostSays({ 'content-length': size, 'last-modified': before });
  expect([await visit(2), disk.fetched.length]).toEqual([path, 1]);
  hostSays({ 'content-length': size, 'last-modified': later });
  expect([await visit(3), disk.fetched.length]).toEqual([path, 2]);
  // The date alone would let the file stay; a different size is enough to fetch it again.
  hostSays({ 'content-length': '7', 'last-modified': before });
  expect([await visit(4), disk.fetched.length]).toEqual([path, 3]);
  // Without a network it is read as it was.
  hostSays();
  expect([await visit(5), disk.fetched.length]).toEqual([path, 3]);
  // `isAgain` skips the comparison with the host. The bare address leads to the same stored file
  // as the signed ones.
  await fetchLatest(cat, { isAgain: true });
  expect(disk.fetched.length).toBe(4);
});

test('a download ends with the last one who waits for it, and comes for whoever asks next', async () => {
  const disk = memoryFiles();
  let isOpen = true;
  const leaving = fetchOnce(cat, { isWanted: () => isOpen });
  const staying = fetchOnce(cat);
  // Lets both calls get past their look at the disk, so that they wait for the same download
  // before one of them leaves.
  await new Promise(setImmediate);
  isOpen = false;
  disk.move();
  // The one who left gets the path as well, since the shared download goes on while one of its
  // wishes is still wanted.
  expect([await leaving, await staying]).toEqual([expect.stringContaining('cat'), expect.anything()]);

  isOpen = true;
  const left = fetchOnce(dog, { isWanted: () => isOpen });
  isOpen = false;
  await new Promise(setImmediate);
  disk.move();
  // With its only wish gone the first download of dog is stopped and gives nothing. The new call
  // needs a second one, hence dog twice in the list.
  expect([await fetchOnce(dog), await left, disk.fetched]).toEqual([
    expect.stringContaining('dog'),
    undefined,
    [cat, dog, dog],
  ]);
});
