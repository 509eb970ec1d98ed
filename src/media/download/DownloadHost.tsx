import { later } from '../../ui/later';
import { createStore, useStore } from '../../ui/store';
import { fetchLatest, inPercent } from './storedFiles';

const percent = createStore<number | null>(null);
const DownloadRing = later(() => import('./DownloadRing').then((file) => file.DownloadRing));

/** Fetches a file while the ring lies over the app. Says where the file is; nothing when that fails. */
export async function fetchUnderRing(address: string): Promise<string | undefined> {
  percent.set(0);
  const path = await fetchLatest(address, inPercent(percent.set));
  percent.set(null);
  return path;
}
export const isFetching = (): boolean => percent.get() !== null;

export function DownloadHost() {
  const shown = useStore(percent);
  return shown === null ? null : <DownloadRing percent={shown} />;
}
