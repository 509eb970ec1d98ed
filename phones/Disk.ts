import type { Cloud } from '../cloud';

type Content = string | Uint8Array;
interface Kept {
  bytes: Buffer;
  changed: number;
}
interface Place {
  uri: string;
}
interface Handle {
  offset: number;
  readBytes(count: number): Uint8Array;
  writeBytes(bytes: Uint8Array): void;
  close(): void;
}

const folderOf = (uri: string): string => uri.replace(/[^/]*\/?$/, '');
const ROOTS = ['file:///cache/', 'file:///documents/', 'file:///Library/'];

/** The files of a phone, for as long as the test wants them. Where the systems fail, it does, too. */
export class Disk {
  readonly files = new Map<string, Kept>();
  private readonly folders = new Set<string>(ROOTS);

  constructor(private readonly cloud: Cloud) {}

  put(uri: string, content: Content): void {
    this.folders.add(folderOf(uri));
    this.files.set(uri, { bytes: Buffer.from(content as string), changed: Date.now() });
  }
  read(uri: string): Buffer {
    const { bytes } = this.files.get(uri) ?? {};
    if (!bytes) throw new Error(`There is no ${uri}`);
    return bytes;
  }
  private readonly remove = (uri: string): void => {
    this.read(uri);
    this.files.delete(uri);
  };
  private copy(from: string, to: string, isWelcome = false): void {
    if (!this.folders.has(folderOf(to))) throw new Error(`There is no folder for ${to}`);
    // First room is made for it.
    if (isWelcome) this.files.delete(to);
    if (this.files.has(to)) throw new Error(`${to} is there already`);
    this.put(to, this.read(from));
  }
  private open(uri: string): Handle {
    this.read(uri);
    const disk = this;
    return {
      offset: 0,
      readBytes(count) {
        const piece = disk.read(uri).subarray(this.offset, this.offset + count);
        this.offset += piece.length;
        return new Uint8Array(piece);
      },
      writeBytes(bytes) {
        const before = disk.read(uri);
        const [start, end] = [before.subarray(0, this.offset), before.subarray(this.offset + bytes.length)];
        disk.put(uri, Buffer.concat([start, Buffer.from(bytes), end]));
        this.offset += bytes.length;
      },
      close() {},
    };
  }

  /** What `expo-file-system` asks for. */
  get module(): object {
    const disk = this;
    const { SharedObject } = globalThis.expo;
    class FileSystemFile extends SharedObject {
      constructor(public uri: string) {
        super();
      }
      validatePath() {}
      get exists() {
        return disk.files.has(this.uri);
      }
      get size() {
        return disk.files.get(this.uri)?.bytes.length ?? null;
      }
      get modificationTime() {
        return disk.files.get(this.uri)?.changed ?? null;
      }
      create({ intermediates = false, overwrite = false } = {}) {
        if (!overwrite && this.exists) throw new Error(`${this.uri} is there already`);
        if (intermediates) disk.folders.add(folderOf(this.uri));
        if (!disk.folders.has(folderOf(this.uri))) throw new Error(`There is no folder for ${this.uri}`);
        disk.put(this.uri, '');
      }
      delete = () => disk.remove(this.uri);
      open = () => disk.open(this.uri);
      text = async () => disk.read(this.uri).toString();
      bytes = async () => new Uint8Array(disk.read(this.uri));
      base64 = async () => disk.read(this.uri).toString('base64');
      write = (content: Content) => disk.put(this.uri, content);
      copy = async ({ uri }: Place, { overwrite = false } = {}) => disk.copy(this.uri, uri, overwrite);
      async move({ uri }: Place, { overwrite = false } = {}) {
        disk.copy(this.uri, uri, overwrite);
        disk.remove(this.uri);
        this.uri = uri;
      }
    }
    class FileSystemDirectory extends SharedObject {
      readonly uri: string;
      constructor(uri: string) {
        super();
        this.uri = uri.replace(/\/*$/, '/');
      }
      validatePath() {}
      get exists() {
        return disk.folders.has(this.uri);
      }
      create() {
        disk.folders.add(this.uri);
      }
      listAsRecords() {
        if (!this.exists) throw new Error(`There is no ${this.uri}`);
        const isIn = (uri: string) => uri !== this.uri && folderOf(uri) === this.uri;
        return [
          ...[...disk.folders].filter(isIn).map((uri) => ({ isDirectory: true, uri })),
          ...[...disk.files.keys()].filter(isIn).map((uri) => ({ isDirectory: false, uri })),
        ];
      }
    }
    class FileSystemUploadTask extends SharedObject {
      async start(url: string, { uri }: Place, { httpMethod = '', headers = {} }) {
        const body = disk.read(uri);
        const reply = await disk.cloud.handle({ url, method: httpMethod, headers: { ...headers }, body });
        return { status: reply.status, headers: reply.headers, body: String(reply.body) };
      }
      cancel() {}
    }
    return {
      cacheDirectory: ROOTS[0],
      documentDirectory: ROOTS[1],
      FileSystemFile,
      FileSystemDirectory,
      FileSystemUploadTask,
    };
  }
}
