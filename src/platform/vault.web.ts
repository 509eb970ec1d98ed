import { fileExtension, mimeOf } from './fileTypes';

type Content = Blob | ReadableStream<Uint8Array>;

/** Where a browser keeps files for the page. Paths read "/caches/name". */
interface Vault {
  /** Fails when there is no such file. */
  read(path: string): Promise<Blob>;
  /** A file is in its place only when all of it is. */
  write(path: string, content: Content): Promise<void>;
  remove(path: string): Promise<void>;
  list(folder: string): Promise<string[]>;
}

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

/** The private file system. The browser passes a blob on by itself, however large. */
const fileSystem: Vault = {
  read: async (path) => (await handleOf(path)).getFile(),
  async write(path, content) {
    try {
      const writable = await (await handleOf(path, true)).createWritable();
      if (content instanceof Blob) {
        await writable.write(content);
        await writable.close();
      } else await content.pipeTo(writable);
    } catch (error) {
      // Of one that broke off an empty one may stay.
      if ((await this.read(path).catch(() => undefined))?.size === 0) await this.remove(path);
      throw error;
    }
  },
  async remove(path) {
    const { folder, name } = split(path);
    await (await folderOf(folder)).removeEntry(name);
  },
  async list(folder) {
    const names: string[] = [];
    for await (const name of (await folderOf(folder)).keys()) names.push(name);
    return names;
  },
};

const NAME = 'plumgrove';
const FILES = 'files';
let database: Promise<IDBDatabase> | undefined;
function open(): Promise<IDBDatabase> {
  database ??= new Promise((done, fail) => {
    const opening = indexedDB.open(NAME);
    opening.onupgradeneeded = () => opening.result.createObjectStore(FILES);
    opening.onsuccess = () => done(opening.result);
    opening.onerror = () => fail(opening.error);
  });
  return database;
}
/** Answers once the change is on the device. */
async function ask<Answer>(
  mode: IDBTransactionMode,
  put: (files: IDBObjectStore) => IDBRequest<Answer>,
): Promise<Answer> {
  const exchange = (await open()).transaction(FILES, mode);
  const asked = put(exchange.objectStore(FILES));
  return new Promise((done, fail) => {
    exchange.oncomplete = () => done(asked.result);
    exchange.onabort = () => fail(exchange.error);
  });
}

const fileBase: Vault = {
  async read(path) {
    const found = await ask<Blob | ArrayBuffer | undefined>('readonly', (files) => files.get(path));
    if (!found) throw new Error('no such file');
    return new Blob([found], { type: mimeOf(fileExtension(path)) });
  },
  async write(path, content) {
    const whole = content instanceof Blob ? content : await new Response(content).blob();
    const put = (value: Blob | ArrayBuffer) => ask('readwrite', (files) => files.put(value, path));
    // Some private windows take no blobs.
    await put(whole).catch(async () => put(await whole.arrayBuffer()));
  },
  remove: (path) => ask('readwrite', (files) => files.delete(path)),
  async list(folder) {
    const paths = await ask('readonly', (files) => files.getAllKeys());
    return paths.map((path) => split(`${path}`)).flatMap((one) => (one.folder === folder ? one.name : []));
  },
};

/** Safari writes into its file system since version 26 only, and private windows have none. */
const mayWrite = async (): Promise<boolean> =>
  'createWritable' in FileSystemFileHandle.prototype && Boolean(await navigator.storage.getDirectory());

async function choose(): Promise<Vault> {
  if (!(await mayWrite().catch(() => false))) return fileBase;
  await moveHouse().catch(() => undefined);
  return fileSystem;
}
/** What an older version of the same browser had to keep in its database. */
async function moveHouse(): Promise<void> {
  const kept = await indexedDB.databases();
  if (!kept.some(({ name }) => name === NAME)) return;
  for (const key of await ask('readonly', (files) => files.getAllKeys())) {
    const path = `${key}`;
    await fileSystem.write(path, await fileBase.read(path));
    await fileBase.remove(path);
  }
}

let chosen: Promise<Vault> | undefined;
export function vault(): Promise<Vault> {
  chosen ??= choose();
  return chosen;
}
