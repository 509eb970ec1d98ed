import type { Cloud, CloudReply } from '../cloud';
import { BrokenConnection } from '../cloud/faults';
import type { Os } from '../e2e/devices';

type Content = string | Uint8Array;
interface Kept {
  bytes: Buffer;
  changed: number;
}
interface Place {
  uri: string;
}
type Telling = { progress(at: object): void };
interface Handle {
  offset: number;
  readBytes(count: number): Uint8Array;
  writeBytes(bytes: Uint8Array): void;
  close(): void;
}

const folderOf = (uri: string): string => uri.replace(/[^/]*\/?$/, '');
/** Android's files stand on a class of Java that takes no other letters. */
const FOREIGN = /[[\]|<>"{}^`\\\s]/;
const ROOTS = ['file:///cache/', 'file:///documents/', 'file:///Library/'];

/** What the cloud would first have to make takes real time: something of its kind that lies there stands in for it. */
const READY: Record<string, string> = {
  mp4: 'films/frog-english.mp4',
  mp3: 'songs/good-morning-sung.mp3',
  pdf: 'documents/count-and-trace.pdf',
};
const readyMade = (url: string): string =>
  url.replace(/\/made\/.*\.(\w+)$/, (made, kind) => (kind in READY ? `/media/${READY[kind]}` : made));

/** The files of a phone, for as long as the test wants them. Where the systems fail, it does, too. */
export class Disk {
  readonly files: Map<string, Kept> = new Map();
  private readonly folders: Set<string> = new Set(ROOTS);

  /** In milliseconds: so long each tenth of an upload takes. */
  pace = 0;
  /** It takes nothing more, neither files nor settings. */
  isFull = false;
  /** The app has ended, and an Android phone sends nothing on without it. */
  isLeft = false;

  /** `before`: what the app has left there. */
  constructor(
    private readonly cloud: Cloud,
    private readonly os: Os,
    before?: Disk,
  ) {
    if (!before) return;
    this.files = new Map(before.files);
    this.folders = new Set(before.folders);
    this.pace = before.pace;
    this.isFull = before.isFull;
  }

  forgetAllBut(folder: string): void {
    for (const uri of [...this.files.keys()]) if (!uri.startsWith(folder)) this.files.delete(uri);
  }

  put(uri: string, content: Content): void {
    if (this.isFull && content.length) throw new Error('No space left on device');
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

  private get = (url: string, headers: Record<string, string> = {}): Promise<CloudReply> =>
    this.cloud.handle({ method: 'GET', url: readyMade(url), headers });
  /** What an address of the device or of the web holds, if anything. */
  async look(uri: string): Promise<Buffer> {
    if (!/^http/.test(uri) || !URL.canParse(uri)) return this.files.get(uri)?.bytes ?? Buffer.alloc(0);
    const { status = 404, body } = await this.get(uri).catch((): Partial<CloudReply> => ({}));
    return status < 300 ? Buffer.from(body as string) : Buffer.alloc(0);
  }
  /** All of a reply or, where the connection breaks, what has come until then. */
  private async ask(url: string, headers: Record<string, string>): Promise<[CloudReply, isWhole: boolean]> {
    try {
      return [await this.get(url, headers), true];
    } catch (error) {
      if (!(error instanceof BrokenConnection && error.begun)) throw error;
      return [error.begun, false];
    }
  }
  /** Android puts down what comes as it comes, an iPhone all of it at the end. */
  private async receive(url: string, to: string, begun: number, tell: (at: object) => void): Promise<string> {
    if (this.isLeft) return new Promise(() => {});
    const [reply, isWhole] = await this.ask(url, begun ? { range: `bytes=${begun}-` } : {});
    if (reply.status >= 300) throw new Error(`HTTP ${reply.status}`);
    const before = reply.status === 206 ? this.read(to).subarray(0, begun) : Buffer.alloc(0);
    const body = Buffer.from(reply.body as string);
    const all = Buffer.concat([before, isWhole ? body : body.subarray(0, body.length / 2)]);
    if (isWhole || this.os === 'android') this.put(to, all);
    tell({ bytesWritten: all.length, totalBytes: before.length + body.length });
    if (!isWhole) throw new Error('unexpected end of stream');
    return to;
  }

  /** What `expo-file-system` asks for. */
  get module(): object {
    const disk = this;
    const { SharedObject } = globalThis.expo;
    class FileSystemFile extends SharedObject {
      constructor(private place: string) {
        super();
      }
      get uri() {
        if (disk.os === 'android' && FOREIGN.test(this.place))
          throw new Error(`Illegal letters: ${this.place}`);
        return this.place;
      }
      validatePath() {}
      get exists() {
        return disk.files.has(this.uri);
      }
      get contentUri() {
        return this.uri.replace('file://', 'content://plumgrove');
      }
      get size() {
        return disk.files.get(this.uri)?.bytes.length ?? null;
      }
      get lastModified() {
        return this.modificationTime;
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
        this.place = uri;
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
    class FileSystemUploadTask extends SharedObject<Telling> {
      cancel = () => {};
      async start(url: string, { uri }: Place, { httpMethod = '', headers = {} }) {
        const body = disk.read(uri);
        let isCancelled = false;
        const cancelled = new Promise<never>((_, fail) => {
          this.cancel = () => {
            isCancelled = true;
            fail(new Error('Upload was cancelled'));
          };
        });
        const send = async () => {
          for (let tenth = 1; disk.pace && tenth <= 10; tenth++) {
            await new Promise((done) => setTimeout(done, disk.pace));
            this.emit('progress', { bytesSent: tenth, totalBytes: 10 });
          }
          if (isCancelled) return cancelled;
          if (disk.isLeft && disk.os === 'android') return new Promise<never>(() => {});
          const reply = await disk.cloud.handle({ url, method: httpMethod, headers: { ...headers }, body });
          return { status: reply.status, headers: reply.headers, body: String(reply.body) };
        };
        return Promise.race([send(), cancelled]);
      }
    }
    class FileSystemDownloadTask extends SharedObject<Telling> {
      private tell = (at: object) => this.emit('progress', at);
      start = (url: string, { uri }: Place) => disk.receive(url, uri, 0, this.tell);
      resume = (url: string, { uri }: Place, begun: string) =>
        disk.receive(url, uri, Number(begun), this.tell);
      // The last word on it may never come.
      cancel() {}
    }
    return {
      cacheDirectory: ROOTS[0],
      documentDirectory: ROOTS[1],
      FileSystemFile,
      FileSystemDirectory,
      FileSystemUploadTask,
      FileSystemDownloadTask,
      availableDiskSpace: 1e10,
    };
  }
}
