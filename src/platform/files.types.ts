export type Folder = 'temporary' | 'library' | 'documents' | 'caches';

export interface LocalFile {
  /** Local path, with or without "file://"; in the browser also the address of a picked file. */
  path: string;
  fileName: string;
  type: string;
}
interface UploadRequest {
  url: string;
  headers: Record<string, string>;
  file: LocalFile;
  onStart?: () => void;
  onProgress?: (sent: number, expected: number) => void;
  /** Ends it: nobody wants it to arrive any more. */
  signal?: AbortSignal;
}
/** The content of a file, from one byte to another, in the letters of Base64. */
export interface Content {
  size: number;
  piece(begin: number, end: number): Promise<string>;
}
export interface Files {
  /** The path of a file in one of the app's folders. */
  at(folder: Folder, name: string): string;
  list(folder: Folder): Promise<string[]>;
  exists(path: string): Promise<boolean>;
  size(path: string): Promise<number>;
  remove(path: string): Promise<void>;
  copy(from: string, to: string): Promise<void>;
  /** What a player, picture or page takes as its source. */
  source(path: string): Promise<string>;
  /** The content of a file, in the letters of Base64. */
  base64(path: string): Promise<string>;
  /** Reads a file or an address piece by piece: all of a long one at once takes more memory than phones have. */
  open(path: string): Promise<Content>;
  /** The file is there only when all of it is; false when anything broke off. */
  download(url: string, path: string, onProgress?: (loaded: number, total: number) => void): Promise<boolean>;
  /** Puts a file together from its parts; an older one of that name gives way. */
  write(path: string, parts: (string | Uint8Array)[]): Promise<void>;
  text(path: string): Promise<string>;
  /** The system goes on with uploads also once it has ended the app. */
  outliveApp: boolean;
  /** PUTs one file. Rejects when no answer came, or when nothing moves any more. */
  upload(request: UploadRequest): Promise<{ status: number; body: string }>;
}
