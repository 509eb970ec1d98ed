import type { App } from '../../app/App';
import { cacheSize } from '../../app/cache';
import { voicesOfFamily } from '../../capture/voice/voiceRecords';
import { push } from '../../platform/push';

/** What only the device knows. */
export interface OnDevice {
  hearsMessages: boolean;
  recordings: number;
  /** In megabytes. */
  downloads: number;
}

export async function lookOnDevice(app: App): Promise<OnDevice> {
  const [hearsMessages, voices, downloads] = await Promise.all([
    push.isAllowed().catch(() => false),
    voicesOfFamily(app),
    sizeOfDownloads(),
  ]);
  return { hearsMessages, recordings: voices.length, downloads };
}

/** In megabytes, and above 0 where there is anything. */
export const sizeOfDownloads = async (): Promise<number> => Math.ceil((await cacheSize()) / 100_000) / 10;
