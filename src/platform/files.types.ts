export type Folder = 'temporary' | 'library' | 'documents' | 'caches';

export interface LocalFile {
  /** Local path, with or without "file://"; in the browser also the address of a picked file. */
  path: string;
  fileName: string;
  type: string;
}
export interface Transfer {
  onProgress?: (loaded: number, total: number) => void;
  /** Ends it: nobody waits for it any more. */
  signal?: AbortSignal;
}
interface UploadRequest extends Transfer {
  url: string;
  headers: Record<string, string>;
  file: LocalFile;
  onStart?: () => void;
}
/** The content of a file, from one byte to another, in the letters of Base64. */
export interface Content {
  size: number;
  piece(begin: number, end: number): Promise<string>;
}
/** In bytes: with less a device counts as full. */
export const ROOM = 100_000_000;

export interface Files {
  /** The path of a file in one of the app's folders. */
  at(folder: Folder, name: string): string;
  list(folder: Folder): Promise<string[]>;
  exists(path: string): Promise<boolean>;
  size(path: string): Promise<number>;
  /** When it was written, in milliseconds; not a number where the device doesn't say. */
  changedAt(path: string): Promise<number>;
  remove(path: string): Promise<void>;
  /** No more large files can be kept. */
  isFull(): Promise<boolean>;
  copy(from: string, to: string): Promise<void>;
  /** What a player, picture or page takes as its source. */
  source(path: string): Promise<string>;
  /** The content of a file, in the letters of Base64. */
  base64(path: string): Promise<string>;
  /** Reads a file or an address piece by piece: all of a long one at once takes more memory than phones have. */
  open(path: string): Promise<Content>;
  /**
   * The file is there only when all of it is. What breaks off goes on from there where the host allows it, else it begins
   * anew, once. False when it never came whole.
   */
  download(url: string, path: string, transfer?: Transfer): Promise<boolean>;
  /** Puts a file together from its parts; an older one of that name gives way. */
  write(path: string, parts: (string | Uint8Array)[]): Promise<void>;
  text(path: string): Promise<string>;
  /** The system goes on with uploads also once it has ended the app. */
  outliveApp: boolean;
  /** PUTs one file. Rejects when no answer came, or when nothing moves any more. */
  upload(request: UploadRequest): Promise<{ status: number; body: string }>;
}
