import { sha256Hex } from '../../platform/crypto';
import { files } from '../../platform/files';
import { fileExtension, fileName, isWebAddress } from '../../platform/fileTypes';
import { lookAt } from '../../platform/look';

type Progress = (loaded: number, total: number) => unknown;
export const inPercent =
  (tell: (percent: number) => void): Progress =>
  (loaded, total) =>
    total > 0 && tell(Math.floor((100 * loaded) / total));

/** What somebody who waits for a file wants to know, and whether they still wait. */
export interface Wish {
  onProgress?: Progress;
  isWanted?: () => boolean;
  /** What lies here was no good. */
  isAgain?: boolean;
}
interface Running {
  wishes: Wish[];
  stop: AbortController;
  isWhole: Promise<boolean>;
}
const running = new Map<string, Running>();

/** Fields of signed addresses: they differ each time although the file is the same. */
const SIGNATURE =
  /^(expires|signature|ossaccesskeyid|security-token|auth_key|x-amz-.*|x-oss-(?!process).*)$/i;

/** What tells one file from another: its address without the signature. */
export function unsignedAddress(address: string): string {
  const [place = '', query = ''] = address.replace(/#.*/s, '').split('?');
  const fields = query.split('&').filter((field) => field && !SIGNATURE.test(field.replace(/=.*/s, '')));
  return [place, fields.join('&')].filter(Boolean).join('?');
}

/** What a person would call the file. */
function titleOf(address: string): string {
  const name = fileName(address).replace(/\.\w*$/, '');
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** The name of a downloaded file. The same address always gives the same name, and no other address does. */
export function mediaCacheName(address: string): string {
  const title = titleOf(address).replace(/[^\w\u00c0-\u1fff\u3040-\ud7ff]+/g, '-');
  const name = `${title.slice(0, 40)}-${sha256Hex(unsignedAddress(address)).slice(0, 8)}`;
  return [name, fileExtension(address)].filter(Boolean).join('.');
}
export const storedPath = (address: string): string => files.at('temporary', mediaCacheName(address));

/** A file is there only once all of it is. */
export const isStored = (address: string): Promise<boolean> =>
  files.exists(storedPath(address)).catch(() => false);

/**
 * Fetches a file anew and says where it lies; nothing when that fails. One that is on its way is not fetched twice, and
 * once nobody waits for it any more it comes no further.
 */
export async function fetchAnew(address: string, wish: Wish = {}): Promise<string | undefined> {
  if (!isWebAddress(address)) return undefined;
  const path = storedPath(address);
  const begun = running.get(path);
  // One that stands still hasn't noticed.
  if (begun && isLeft(begun)) begun.stop.abort();
  begun?.wishes.push(wish);
  const isWhole = await (begun ?? begin(address, path, wish)).isWhole;
  if (isWhole) return path;
  // It was just being ended when this wish came.
  return begun?.stop.signal.aborted && wish.isWanted?.() !== false ? fetchAnew(address, wish) : undefined;
}
const isLeft = ({ wishes }: Pick<Running, 'wishes'>): boolean =>
  wishes.every(({ isWanted }) => isWanted?.() === false);
function begin(address: string, path: string, wish: Wish): Running {
  const [wishes, stop] = [[wish], new AbortController()];
  const onProgress: Progress = (loaded, total) => {
    if (isLeft({ wishes })) stop.abort();
    else for (const one of wishes) one.onProgress?.(loaded, total);
  };
  const isWhole = files
    .download(address, path, { onProgress, signal: stop.signal })
    .catch(() => false)
    .finally(() => running.delete(path));
  const fetching = { wishes, stop, isWhole };
  running.set(path, fetching);
  return fetching;
}

/** Where an address's file lies on the device. It is fetched only if it isn't there yet. */
export const fetchOnce = async (address: string, wish?: Wish): Promise<string | undefined> =>
  (await isStored(address)) ? storedPath(address) : fetchAnew(address, wish);

/** The file as it is now, fetched only if it has changed since it came; without a network, as it was the last time. */
export async function fetchLatest(address: string, wish?: Wish): Promise<string | undefined> {
  const isHere = await isStored(address);
  if (isHere && !wish?.isAgain && !(await hasChanged(address))) return storedPath(address);
  return (await fetchAnew(address, wish)) ?? (isHere ? storedPath(address) : undefined);
}
async function hasChanged(address: string): Promise<boolean> {
  const there = await lookAt(address);
  if (!there) return false;
  const path = storedPath(address);
  return there.size !== (await files.size(path)) || !(there.changedAt < (await files.changedAt(path)));
}
