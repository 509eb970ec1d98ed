import { sha256Hex } from '../../platform/crypto';
import { files } from '../../platform/files';
import { fileExtension, fileName, isWebAddress } from '../../platform/fileTypes';

type Progress = (loaded: number, total: number) => unknown;
export const inPercent =
  (tell: (percent: number) => void): Progress =>
  (loaded, total) =>
    total > 0 && tell(Math.floor((100 * loaded) / total));

interface Running {
  isWhole?: Promise<boolean>;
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
  const name = `${title.slice(0, 40)}-${sha256Hex(originOf(address)).slice(0, 8)}`;
  return [name, fileExtension(address)].filter(Boolean).join('.');
}
export const placeOf = (address: string): string => files.at('temporary', mediaCacheName(address));

/** A file is there only once all of it is. */
export const isStored = (address: string): Promise<boolean> =>
  files.exists(placeOf(address)).catch(() => false);

/** Fetches a file anew and says where it lies; nothing when that fails. One that is on its way is not fetched twice. */
export async function fetchAnew(address: string, onProgress?: Progress): Promise<string | undefined> {
  if (!isWebAddress(address)) return undefined;
  const path = placeOf(address);
  const fetching: Running = running.get(path) ?? {};
  running.set(path, fetching);
  fetching.onProgress = onProgress;
  fetching.isWhole ??= fetchTo(path, address);
  return (await fetching.isWhole) ? path : undefined;
}
async function fetchTo(path: string, address: string): Promise<boolean> {
  try {
    return await files.download(address, path, (...progress) => running.get(path)?.onProgress?.(...progress));
  } catch {
    return false;
  } finally {
    running.delete(path);
  }
}

/** Where an address's file lies on the device. It is fetched only if it isn't there yet. */
export const fetchOnce = async (address: string, onProgress?: Progress): Promise<string | undefined> =>
  (await isStored(address)) ? placeOf(address) : fetchAnew(address, onProgress);

/** The file as it is now or, without a network, as it was the last time. */
export const fetchLatest = async (address: string, onProgress?: Progress): Promise<string | undefined> =>
  (await fetchAnew(address, onProgress)) ?? ((await isStored(address)) ? placeOf(address) : undefined);
