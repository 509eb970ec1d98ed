import { base64Of, piecesOf } from './base64';
import { type Files, ROOM } from './files.types';
import { fileExtension, mimeOf } from './fileTypes';
import { patience } from './patience';
import { renewal } from './renewal';
import { vault } from './vault.web';

/** Pictures and sounds that come with the app have addresses that begin with "/" as well. */
const isOwn = (path: string): boolean => /^\/(temporary|library|documents|caches)\//.test(path);
/** What the device didn't take is there for as long as the page is open. */
const held = new Map<string, Blob>();
const stored = async (path: string): Promise<Blob> => held.get(path) ?? (await vault()).read(path);
const contentOf = async (path: string): Promise<Blob> =>
  isOwn(path) ? stored(path) : (await fetch(path)).blob();

/** Gives back what `files.source` has made for a path. An address that was there before belongs to somebody else. */
export const giveBack = (address: string, path: string): void => {
  if (address !== path) URL.revokeObjectURL(address);
};

async function store(path: string, content: Blob | ReadableStream<Uint8Array>): Promise<void> {
  await (await vault()).write(path, content);
  held.delete(path);
}
const storeOrHold = (path: string, content: Blob): Promise<unknown> =>
  store(path, content).catch(() => held.set(path, content));
/** In bytes: larger ones aren't held, and pass through the page in pieces. */
const MOST_HELD = 20_000_000;

export const files: Files = {
  at: (folder, name) => `/${folder}/${name}`,
  list: async (folder) => (await vault()).list(folder),
  exists: (path) =>
    stored(path).then(
      () => true,
      () => false,
    ),
  size: async (path) => (await contentOf(path)).size,
  changedAt: async (path) => ((await contentOf(path)) as Partial<File>).lastModified ?? Number.NaN,
  async remove(path) {
    const removing = (await vault()).remove(path);
    await (held.delete(path) ? removing.catch(() => undefined) : removing);
  },
  async isFull() {
    const { quota = Infinity, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {};
    return quota - usage < ROOM;
  },
  copy: async (from, to) => store(to, await contentOf(from)),
  async write(path, parts) {
    await storeOrHold(path, new Blob(parts as BlobPart[], { type: mimeOf(fileExtension(path)) }));
  },
  text: async (path) => (await contentOf(path)).text(),
  source: async (path) => (isOwn(path) ? URL.createObjectURL(await contentOf(path)) : path),
  base64: async (path) => base64Of(await contentOf(path)),
  open: async (path) => piecesOf(await contentOf(path)),
  async download(url, path, transfer = {}) {
    const { receive } = await renewal.fetchPart(() => import('./receive.web'));
    return receive(url, transfer, async (content, size) =>
      size > MOST_HELD
        ? store(path, content.body as ReadableStream<Uint8Array>)
        : storeOrHold(path, await content.blob()),
    );
  },
  outliveApp: false,
  async upload({ url, headers, file, onStart, onProgress, signal: stop }) {
    const content = await contentOf(file.path);
    const { signal, moved, end } = patience({ stop });
    const sending = new Promise<{ status: number; body: string }>((done, fail) => {
      const request = new XMLHttpRequest();
      request.open('PUT', url);
      for (const [name, value] of Object.entries(headers)) if (value) request.setRequestHeader(name, value);
      request.upload.onprogress = ({ loaded, total }) => {
        moved();
        onProgress?.(loaded, total);
      };
      request.onload = () => done({ status: request.status, body: request.responseText });
      request.onerror = request.onabort = () => fail(new Error('no answer'));
      signal.addEventListener('abort', () => request.abort());
      if (signal.aborted) return fail(new Error('stopped'));
      onStart?.();
      // Without a type of its own the browser sends no Content-Type, as the signed address expects.
      request.send(content.slice(0, content.size, ''));
    });
    return sending.finally(end);
  },
};
