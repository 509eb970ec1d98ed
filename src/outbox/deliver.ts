import { type Caller, DONE, SIGNED_OUT } from '../api/ask';
import { fetchAnswer, fetchExplored, NOTHING_YET, type SubmissionRecord } from '../api/submissions';
import { type UploadOutcome, type UploadTarget, uploadWithToken } from '../api/upload';
import type { App } from '../app/App';
import { files } from '../platform/files';
import { fileName } from '../platform/fileTypes';
import { inTurn } from '../platform/turns';
import { createStore } from '../ui/store';
import { inTheNameOf, isMine } from './owner';
import { drop, loadParcels, note, type Parcel, parcelAt, taskOf } from './parcels';
import { setReadLog } from './readLogs';

/** late: the teacher has marked an earlier work; taken: another one lies there that came from elsewhere. */
export type Outcome = UploadOutcome | 'late' | 'taken';

/** How far each has come, in percent, by its path. */
export const underway = createStore<Readonly<Record<string, number>>>({});
function tellPercent({ path }: Parcel, percent?: number): void {
  const { [path]: _before, ...others } = underway.get();
  underway.set(percent === undefined ? others : { ...others, [path]: percent });
}

/** What has become of a work, by what the cloud has for its task. */
export function standingOf(
  { storedAs, takesSeveral }: Parcel,
  answer: SubmissionRecord | undefined,
): 'arrived' | 'late' | 'waits' {
  if (storedAs && fileName(answer?.file ?? '') === storedAs) return 'arrived';
  return !takesSeveral && answer?.comment?.length ? 'late' : 'waits';
}

/** Where it goes as things stand by now, or why it needn't or can't go. */
async function aimOf(sender: Caller, parcel: Parcel, isWished: boolean): Promise<UploadTarget | Outcome> {
  const { target, storedAs, takesSeveral, replaces } = parcel;
  // What a person wishes comes from a screen that has just asked.
  const isKnown = storedAs === undefined && (takesSeveral || (isWished && replaces === undefined));
  // The others only take the place of what came before.
  if (isKnown || !('res_id' in target) || 'ur_id' in target) return target;
  const fetch = 'section' in target ? fetchExplored : fetchAnswer;
  const { result, data } = await fetch(sender, target);
  if (result === SIGNED_OUT) return 'signedOut';
  if (result !== DONE && result !== NOTHING_YET) return 'timeout';
  const answer = result === DONE ? data : undefined;
  const standing = standingOf(parcel, answer);
  if (standing !== 'waits') return standing === 'arrived' ? 'done' : 'late';
  if (takesSeveral || !answer?.file) return target;
  const mayReplace = isWished || 'id' in target || fileName(answer.file) === replaces;
  return mayReplace
    ? ({ ...target, kind: target.kind.replace('/add', '/update'), id: answer.id } as UploadTarget)
    : 'taken';
}

/**
 * Brings a parcel to the cloud, and brings none twice, whoever asks and from whichever window. `isWished`: a person
 * asks, and wants it in place of whatever lies there.
 */
export const deliver = (app: App, { path, whose, target }: Parcel, isWished = false): Promise<Outcome> =>
  inTurn(`plumgroveUnsent ${whose} ${taskOf(target)}`, async () => {
    await loadParcels();
    const parcel = parcelAt(path);
    // Another window has brought it there.
    if (!parcel) return 'done';
    if (!isMine(app)(parcel)) return 'timeout';
    tellPercent(parcel, 0);
    const outcome = await send(inTheNameOf(app), parcel, isWished).finally(() => tellPercent(parcel));
    if (outcome === 'late') await note(parcel, { isLate: true });
    if (outcome !== 'done') return outcome;
    await drop(parcel);
    // An exploration counts for the unit once it is there.
    if ('section' in target) void setReadLog(app, { id: target.res_id, type: 'story' }, whose);
    return 'done';
  });

async function send(sender: Caller, parcel: Parcel, isWished: boolean): Promise<Outcome> {
  const aim = await aimOf(sender, parcel, isWished);
  if (typeof aim !== 'object') return aim;
  const { path, name, type } = parcel;
  const size = await files.size(path).catch(() => 0);
  // A photo that its library never fetched must not take the place of an earlier work.
  if (size === 0) return 1;
  const file = { lastModified: '', lastModifiedDate: '', name, size, type, uri: path };
  return uploadWithToken(sender, aim, file, {
    onProgress: (percent) => tellPercent(parcel, percent),
    onGranted: (storedAs) => note(parcel, { storedAs }),
  });
}
