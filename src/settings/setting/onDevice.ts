import { cacheSize } from '../../app/cache';
import { readText } from '../../app/settingKeys';
import { push } from '../../platform/push';

/** What only the device knows. */
export interface OnDevice {
  hearsMessages: boolean;
  recordings: number;
  /** What downloads take, in megabytes. */
  downloads: number;
}

export async function lookOnDevice(): Promise<OnDevice> {
  const [hearsMessages, recordings, bytes] = await Promise.all([
    push.isAllowed().catch(() => false),
    countRecordings(),
    cacheSize(),
  ]);
  return { hearsMessages, recordings, downloads: Math.ceil(bytes / 100_000) / 10 };
}

async function countRecordings(): Promise<number> {
  try {
    return JSON.parse((await readText('plumgroveVoiceRecords')) ?? '[]').length;
  } catch {
    return 0;
  }
}
