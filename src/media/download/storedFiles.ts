import { files } from '../../platform/files';
import { storage } from '../../platform/storage';

type Progress = (loaded: number, total: number) => void;
interface Running {
  origin: string;
  isWhole: Promise<boolean>;
  onProgress?: Progress;
}
const running = new Map<string, Running>();

/** Fields of signed addresses: they differ each time although the file is the same. */
const SIGNATURE =
  /^(expires|signature|ossaccesskeyid|security-token|auth_key|x-amz-.*|x-oss-(?!process).*)$/i;

/** What tells one file from another: its address without the signature. */
export function originOf(address: string): string {
  const [place = '', query = ''] = address.replace(/#.*/s, '').split('?');
  const fields = query.split('&').filter((field) => field && !SIGNATURE.test(field.replace(/=.*/s, '')));
  return [place, fields.join('&')].filter(Boolean).join('?');
}

/** Different addresses may lead to one name, so it is kept which of them a file came from. */
const originKey = (path: string): string => `plumgroveFile_${path.split('/').pop()}`;
const isFrom = async (address: string, path: string): Promise<boolean> =>
  (await storage.getItem(originKey(path))) === originOf(address);

/** Whether all of an address's file lies there. */
export async function isStored(address: string, path: string): Promise<boolean> {
  if (running.has(path) || !(await isFrom(address, path))) return false;
  return (await files.exists(path)) && (await files.size(path)) > 0;
}

/** Fetches a file anew. One that is on its way already is not fetched twice. */
export async function store(address: string, path: string, onProgress?: Progress): Promise<boolean> {
  const other = running.get(path);
  const origin = originOf(address);
  if (other?.origin === origin) {
    other.onProgress = onProgress;
    return other.isWhole;
  }
  if (other) return other.isWhole.then(() => store(address, path, onProgress));
  const tell: Progress = (...progress) => running.get(path)?.onProgress?.(...progress);
  const isWhole = fetchFile(address, path, tell);
  running.set(path, { origin, isWhole, onProgress });
  return isWhole;
}

async function fetchFile(address: string, path: string, onProgress: Progress): Promise<boolean> {
  try {
    // From here on another address's file may be replaced at any time.
    if (!(await isFrom(address, path))) await storage.removeItem(originKey(path));
    if (!(await files.download(address, path, onProgress))) return false;
    await storage.setItem(originKey(path), originOf(address));
    return true;
  } catch {
    return false;
  } finally {
    running.delete(path);
  }
}
