import { DONE } from '../../api/ask';
import { fetchAnswer, fetchExplored, NOTHING_YET } from '../../api/submissions';
import { type UploadOutcome, type UploadTarget, uploadWithToken } from '../../api/upload';
import type { App } from '../../app/App';
import { files } from '../../platform/files';
import { fileName } from '../../platform/fileTypes';
import { note, type Parcel } from './parcels';

/** Whether the cloud keeps the file already; nothing when it doesn't say. */
async function hasArrived(app: App, target: UploadTarget, storedAs: string): Promise<boolean | undefined> {
  // Sent twice, the others only take the place of what came before.
  if (!('res_id' in target) || 'ur_id' in target) return false;
  const fetch = 'section' in target ? fetchExplored : fetchAnswer;
  const { result, data } = await fetch(app, target);
  if (result === DONE) return fileName(data?.file ?? '') === storedAs;
  return result === NOTHING_YET ? false : undefined;
}

/** Brings a parcel to the cloud, and brings none twice. */
export async function deliver(
  app: App,
  parcel: Parcel,
  target: UploadTarget,
  onProgress: (percent: number) => void,
): Promise<UploadOutcome> {
  if (parcel.storedAs) {
    const isThere = await hasArrived(app, target, parcel.storedAs);
    if (isThere !== false) return isThere ? 'done' : 'timeout';
  }
  const { path, name, type } = parcel;
  const size = await files.size(path).catch(() => 0);
  // A photo that its library never fetched must not take the place of an earlier work.
  if (size === 0) return 1;
  const file = { lastModified: '', lastModifiedDate: '', name, size, type, uri: path };
  return uploadWithToken(app, target, file, {
    onProgress,
    onGranted: (storedAs) => note(parcel, storedAs),
  });
}
