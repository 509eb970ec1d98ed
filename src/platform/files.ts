import {
  Directory,
  type DownloadProgress,
  DownloadTask,
  type DownloadTaskOptions,
  File,
  FileMode,
  Paths,
  UploadType,
} from 'expo-file-system';
import { base64OfBytes, piecesOf } from './base64';
import { device } from './device';
import { type Files, type Folder, ROOM } from './files.types';
import { isWebAddress, isWebPage, writtenOut } from './fileTypes';
import { patience } from './patience';
import { persist } from './persist';

/** "library" exists on Apple devices only; there it is a folder beside the documents. */
const folders: Record<Folder, () => Directory> = {
  temporary: () => new Directory(Paths.cache, 'temporary'),
  library: () => new Directory(Paths.document, '..', 'Library'),
  documents: () => Paths.document,
  caches: () => Paths.cache,
};
/** What the system's library and the cameras hand over lies in folders of its own. */
const INNER = ['ImagePicker', 'Camera', 'ImageManipulator'];
function namesIn(place: Directory, inner: string[] = []): string[] {
  const folders = inner.map((name) => new Directory(place, name)).filter(({ exists }) => exists);
  const within = folders.flatMap((one) => namesIn(one).map((name) => `${one.name}/${name}`));
  return [...place.list().map(({ name }) => name), ...within];
}
const fileAt = (path: string): File => new File(path.includes('://') ? path : `file://${path}`);

/** Where a file is about to come; its folder may not be there yet. */
function placeAt(path: string): File {
  const file = fileAt(path);
  if (!file.parentDirectory.exists) file.parentDirectory.create({ intermediates: true });
  return file;
}

/** What isn't whole yet lies beside: the app may end, or the device be full, before it is. */
const besideOf = (path: string): File => fileAt(`${path}.part`);
function putParts(file: File, parts: (string | Uint8Array)[]): void {
  file.create({ overwrite: true });
  const handle = file.open();
  try {
    for (const part of parts)
      handle.writeBytes(typeof part === 'string' ? new TextEncoder().encode(part) : part);
  } finally {
    handle.close();
  }
}
function clear(file: File): void {
  if (file.exists) file.delete();
}

/** What has come before a break lies there on Android only. */
function fetchRest(url: string, part: File, options: DownloadTaskOptions): Promise<unknown> {
  const loaded = part.exists ? part.size : 0;
  if (!loaded) return File.createDownloadTask(url, part, options).downloadAsync();
  const begun = { url, fileUri: part.uri, isDirectory: false, resumeData: `${loaded}` };
  return DownloadTask.fromSavable(begun, options).resumeAsync();
}
/** A download that Android has ended may never say so. */
const until = (signal: AbortSignal): Promise<never> =>
  new Promise((_, fail) => signal.addEventListener('abort', () => fail(new Error('ended'))));

function pieceOf(file: File, begin: number, end: number): Uint8Array {
  const handle = file.open(FileMode.ReadOnly);
  try {
    handle.offset = begin;
    return handle.readBytes(end - begin);
  } finally {
    handle.close();
  }
}

/** The device tells neither the type of what came nor that nothing did. */
function hasContent(part: File): boolean {
  const start = pieceOf(part, 0, 200);
  return start.length > 0 && !isWebPage(start);
}

export const files: Files = {
  at: (folder, name) => new File(folders[folder](), name).uri,
  list: async (folder) => namesIn(folders[folder](), folder === 'caches' ? INNER : []),
  exists: async (path) => fileAt(path).exists,
  size: async (path) => fileAt(path).size ?? 0,
  changedAt: async (path) => fileAt(path).lastModified ?? Number.NaN,
  async remove(path) {
    clear(besideOf(path));
    fileAt(path).delete();
  },
  isFull: async () => Paths.availableDiskSpace < ROOM,
  async copy(from, to) {
    const [original, whole] = [fileAt(from), placeAt(to)];
    // The systems make room for a copy first: one that lies there already would be deleted.
    if (original.uri === whole.uri) return;
    const part = besideOf(to);
    try {
      await original.copy(part, { overwrite: true });
    } catch (error) {
      clear(part);
      throw error;
    }
    await part.move(whole, { overwrite: true });
  },
  source: async (path) => (path.startsWith('/') ? `file://${path}` : path),
  base64: async (path) => fileAt(path).base64(),
  async open(path) {
    if (isWebAddress(path)) return piecesOf(await (await fetch(path)).blob());
    const file = fileAt(path);
    if (!file.exists) throw new Error('not there');
    return { size: file.size, piece: async (begin, end) => base64OfBytes(pieceOf(file, begin, end)) };
  },
  async download(url, path, { onProgress, signal: stop } = {}) {
    const whole = placeAt(path);
    const part = besideOf(path);
    clear(part);
    const { signal, moved, end } = patience({ stop });
    // An iPhone's system, which is slow to begin, takes up by itself what breaks off, also while the phone is locked.
    let sessionType: 'foreground' | 'background' = 'foreground';
    const goOn = async (tell: (loaded: number) => void) => {
      const tellAll = ({ bytesWritten, totalBytes }: DownloadProgress) => {
        moved();
        tell(bytesWritten);
        onProgress?.(bytesWritten, totalBytes);
      };
      const coming = fetchRest(writtenOut(url), part, { signal, sessionType, onProgress: tellAll });
      sessionType = 'background';
      await Promise.race([coming, until(signal)]);
    };
    try {
      await persist(goOn, signal);
      if (!hasContent(part)) throw new Error('not the file');
      await part.move(whole, { overwrite: true });
      return true;
    } catch {
      clear(part);
      return false;
    } finally {
      end();
    }
  },
  async write(path, parts) {
    const whole = placeAt(path);
    const part = besideOf(path);
    try {
      putParts(part, parts);
    } catch (error) {
      clear(part);
      throw error;
    }
    await part.move(whole, { overwrite: true });
  },
  async text(path) {
    const whole = fileAt(path);
    // The systems take away the older one before the new one has its name.
    return (whole.exists ? whole : besideOf(path)).text();
  },
  outliveApp: device.os === 'ios',
  async upload({ url, headers, file, onStart, onProgress, signal: stop }) {
    onStart?.();
    const { signal, moved, end } = patience({ stop });
    const tell = ({ bytesSent, totalBytes }: { bytesSent: number; totalBytes: number }) => {
      moved();
      onProgress?.(bytesSent, totalBytes);
    };
    const uploadType = UploadType.BINARY_CONTENT;
    const sending = { httpMethod: 'PUT', uploadType, headers, signal, onProgress: tell } as const;
    return fileAt(file.path).upload(url, sending).finally(end);
  },
};
