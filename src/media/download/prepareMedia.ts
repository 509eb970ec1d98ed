import { pause } from '../../app/pause';
import { waits } from '../../app/waits';
import { fetchAnew, isStored, storedPath } from './storedFiles';

/** Where a film comes from: the file that lies here, a new one, its address, or a stream where there is one. */
export type PlayedFrom = 'here' | 'anew' | 'address' | 'stream';
export interface Preparation {
  /** Without it what isn't here yet is downloaded. */
  ask?: (isHere: boolean) => Promise<PlayedFrom>;
  /** Downloads also what is here. */
  force?: boolean;
  /** Played in place of the address where a stream is wished. */
  streaming?: string;
  /** Whole percents in steps of five, while something is downloaded. */
  onProgress: (percent: number) => void;
  /** False once the screen has closed: then nothing more is asked, and nothing more comes. */
  isWanted: () => boolean;
}

/** Finds for each address what to play: its file on the device or an address. Nothing when a download fails. */
export async function prepareMedia(addresses: string[], options: Preparation): Promise<string[] | undefined> {
  const { onProgress, isWanted } = options;
  const found: string[] = [];
  let isFetching = false;
  for (const address of addresses) {
    if (isFetching) await pause(waits.nextDownload);
    const tell = (loaded: number) => {
      isFetching = true;
      onProgress(inFives((found.length + loaded) / addresses.length));
    };
    const source = isWanted() && (await prepareOne(address, options, tell));
    if (!source) return undefined;
    found.push(source);
  }
  if (!isFetching) return found;
  onProgress(100);
  await pause(waits.downloadDone);
  return found;
}

const inFives = (part: number): number => Math.floor(part * 20) * 5;

async function prepareOne(
  address: string,
  { ask, force, streaming, isWanted }: Preparation,
  onLoaded: (part: number) => void,
): Promise<string | undefined> {
  const isHere = !force && (await isStored(address));
  const source = await (ask?.(isHere) ?? (isHere ? 'here' : 'anew'));
  if (source === 'here') return storedPath(address);
  if (source !== 'anew') return (source === 'stream' && streaming) || address;
  if (!isWanted()) return undefined;
  onLoaded(0);
  const onProgress = (loaded: number, total: number) => total > 0 && onLoaded(loaded / total);
  return fetchAnew(address, { onProgress, isWanted });
}
