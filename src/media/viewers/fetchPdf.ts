import { files } from '../../platform/files';
import { isWebAddress } from '../../platform/fileTypes';
import { fetchLatest, inPercent, storedPath, type Wish } from '../download/storedFiles';

interface Reader extends Omit<Wish, 'onProgress'> {
  onPercent: (percent: number) => void;
}
/** Where a document can be read. Where it didn't come nothing lies, and the reader says so; a full device keeps none. */
export async function fetchPdf(address: string, { onPercent, ...wish }: Reader): Promise<string> {
  if (!isWebAddress(address)) return address;
  const path = await fetchLatest(address, { onProgress: inPercent(onPercent), ...wish });
  return path ?? ((await files.isFull()) ? address : storedPath(address));
}
