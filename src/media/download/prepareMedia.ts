import { waits } from '../../app/waits';
import { fetchAnew, isStored, placeOf } from './storedFiles';

export type Choice = 'download' | 'stored' | 'stream';
export interface Preparation {
  /** Lets the user choose; without it, whatever isn't here yet is downloaded. */
  ask?: (isHere: boolean) => Promise<Choice>;
  /** Downloads also what is here. */
  force?: boolean;
  /** Played in place of the address when a file is here and the user wants the stream. */
  streaming?: string;
  /** Whole percents in steps of five. */
  onProgress: (percent: number) => void;
  /** False once the screen has closed: then nothing more is asked or begun. */
  isWanted: () => boolean;
}
const pause = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

/** Finds for each address what to play: its file on the device or an address. Nothing when a download fails. */
export async function prepareMedia(addresses: string[], options: Preparation): Promise<string[] | undefined> {
  const { onProgress, isWanted } = options;
  const found: string[] = [];
  for (const address of addresses) {
    if (found.length) await pause(waits.nextDownload);
    const part = (loaded: number) => (found.length + loaded) / addresses.length;
    const source =
      isWanted() && (await prepareOne(address, options, (loaded) => onProgress(inFives(part(loaded)))));
    if (!source) return undefined;
    found.push(source);
  }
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
  const isHere = await isStored(address);
  const choice = ask ? await ask(isHere) : isHere && !force ? 'stored' : 'download';
  if (!isWanted()) return undefined;
  if (choice === 'stream') return (isHere && streaming) || address;
  if (choice === 'stored') return placeOf(address);
  return fetchAnew(address, (loaded, total) => total > 0 && onLoaded(loaded / total));
}
