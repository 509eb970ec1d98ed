import { base64Of } from './base64';
import type { Files } from './files.types';
import { isWebPage } from './fileTypes';
import { patience } from './patience';

/** Paths read "/caches/name"; the files lie in the private file system that a browser keeps for the page. */
const folderOf = async (name: string): Promise<FileSystemDirectoryHandle> =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(name, { create: true });

function split(path: string): { folder: string; name: string } {
  const [, folder = '', ...rest] = path.split('/');
  return { folder, name: rest.join('/') };
}
async function handleOf(path: string, create = false): Promise<FileSystemFileHandle> {
  const { folder, name } = split(path);
  return (await folderOf(folder)).getFileHandle(name, { create });
}
/** Pictures and sounds that come with the app have addresses that begin with "/" as well. */
const isOwn = (path: string): boolean => /^\/(temporary|library|documents|caches)\//.test(path);
const contentOf = async (path: string): Promise<Blob> =>
  isOwn(path) ? (await handleOf(path)).getFile() : (await fetch(path)).blob();

/** Gives back what `files.source` has made for a path. An address that was there before belongs to somebody else. */
export const giveBack = (address: string, path: string): void => {
  if (address !== path) URL.revokeObjectURL(address);
};

/**
 * The browser passes a blob on by itself, however large. A file is in its place only when its writer closes; of one that
 * broke off an empty one may stay.
 */
async function write(path: string, content: Blob | ReadableStream<Uint8Array>): Promise<void> {
  try {
    const writable = await (await handleOf(path, true)).createWritable();
    if (content instanceof Blob) {
      await writable.write(content);
      await writable.close();
    } else await content.pipeTo(writable);
  } catch (error) {
    if ((await files.exists(path)) && (await files.size(path)) === 0) await files.remove(path);
    throw error;
  }
}

/** A stream that tells how much has passed. It fails when less came than was announced, or a page in place of the file. */
function checked(reply: Response, onProgress: (loaded: number, total: number) => void) {
  const total = Number(reply.headers.get('content-length') ?? 0);
  let loaded = 0;
  return new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, next) {
      if (loaded === 0 && isWebPage(chunk)) return next.error(new Error('a page'));
      loaded += chunk.byteLength;
      onProgress(loaded, total);
      next.enqueue(chunk);
    },
    flush(next) {
      if (loaded === 0 || loaded < total) next.error(new Error('broken off'));
    },
  });
}

export const files: Files = {
  at: (folder, name) => `/${folder}/${name}`,
  async list(folder) {
    const names: string[] = [];
    for await (const name of (await folderOf(folder)).keys()) names.push(name);
    return names;
  },
  exists: (path) =>
    handleOf(path).then(
      () => true,
      () => false,
    ),
  size: async (path) => (await contentOf(path)).size,
  async remove(path) {
    const { folder, name } = split(path);
    await (await folderOf(folder)).removeEntry(name);
  },
  copy: async (from, to) => write(to, await contentOf(from)),
  write: async (path, parts) => write(path, new Blob(parts as BlobPart[])),
  text: async (path) => (await contentOf(path)).text(),
  source: async (path) => (isOwn(path) ? URL.createObjectURL(await contentOf(path)) : path),
  base64: async (path) => base64Of(await contentOf(path)),
  async download(url, path, onProgress) {
    const { signal, moved, end } = patience();
    const tell = (loaded: number, total: number) => {
      moved();
      onProgress?.(loaded, total);
    };
    try {
      const reply = await fetch(url, { signal });
      if (!reply.ok || !reply.body) return false;
      await write(path, reply.body.pipeThrough(checked(reply, tell)));
      return true;
    } catch {
      return false;
    } finally {
      end();
    }
  },
  async upload({ url, headers, file, onStart, onProgress }) {
    const content = await contentOf(file.path);
    const { signal, moved, end } = patience();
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
      onStart?.();
      // Without a type of its own the browser sends no Content-Type, as the signed address expects.
      request.send(content.slice(0, content.size, ''));
    });
    return sending.finally(end);
  },
};
