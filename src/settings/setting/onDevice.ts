import { cacheSize } from '../../app/cache';
import { readText } from '../../app/settingKeys';
import { push } from '../../platform/push';

/** What only the device knows. */
export interface OnDevice {
  hearsMessages: boolean;
  recordings: number;
  /** In megabytes. */
  downloads: number;
}

export async function lookOnDevice(): Promise<OnDevice> {
  const [hearsMessages, recordings, downloads] = await Promise.all([
    push.isAllowed().catch(() => false),
    countRecordings(),
    sizeOfDownloads(),
  ]);
  return { hearsMessages, recordings, downloads };
}

/** In megabytes, and above 0 where there is anything. */
export const sizeOfDownloads = async (): Promise<number> => Math.ceil((await cacheSize()) / 100_000) / 10;

async function countRecordings(): Promise<number> {
  try {
    return JSON.parse((await readText('plumgroveVoiceRecords')) ?? '[]').length;
  } catch {
    return 0;
  }
}
