import { fetchLatest, inPercent } from '../download/storedFiles';

/** Where a document can be read: one of the web is fetched first, and read from its address when that fails. */
export const fetchPdf = async (address: string, onPercent: (percent: number) => void): Promise<string> =>
  (await fetchLatest(address, inPercent(onPercent))) ?? address;
