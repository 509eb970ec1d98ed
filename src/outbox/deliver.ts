import { fetchAccount } from '../api/account';
import { DONE, isOutage, NOTHING_YET, type Reply, SIGNED_OUT } from '../api/ask';
import { fetchAnswer, fetchExplored, type SubmissionRecord } from '../api/submissions';
import { STORE_IS_SILENT, type UploadOutcome, type UploadTarget, uploadWithToken } from '../api/upload';
import type { App } from '../app/App';
import { refreshFamily } from '../app/members/refreshFamily';
import { pause } from '../app/pause';
import { tellChange } from '../app/standing';
import { waits } from '../app/waits';
import { files } from '../platform/files';
import { fileName } from '../platform/fileTypes';
import { inTurn } from '../platform/turns';
import { createStore } from '../ui/store';
import { inTheNameOf, isMine, type Sender } from './owner';
import {
  drop,
  isUnwanted,
  lastSent,
  loadParcels,
  note,
  onceUnwanted,
  type Parcel,
  parcelAt,
  taskOf,
} from './parcels';
import { setReadLog } from './readLogs';

/**
 * late: the teacher has marked an earlier work; taken: another one lies there that the person doesn't know of; stopped:
 * nobody wants it to go any more.
 */
export type Outcome = UploadOutcome | 'late' | 'taken' | 'stopped';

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

/** What the cloud has in the place of a parcel; of several works the newest. */
async function lookAt(
  sender: Sender,
  { target, isOfLesson }: Parcel,
): Promise<Reply<SubmissionRecord | undefined>> {
  if ('section' in target) return fetchExplored(sender, target);
  // What a teacher says can only be sent again.
  if ('ur_id' in target) return { result: NOTHING_YET, data: undefined };
  if ('res_id' in target)
    return fetchAnswer(sender, { ...target, course_id: isOfLesson ? undefined : target.course_id });
  const { result, data } = await fetchAccount(sender, `${sender.state.asyncStorage.familyToken}`);
  return { result, data: { id: data?.id, file: data?.img ?? '' } };
}

/** In bytes a millisecond: few networks are slower for long. */
const SLOWEST = 50;
const longestWay = (size: number): number => waits.workArrives + size / SLOWEST;
/**
 * What went just now, and perhaps from a page or an app that has ended since, may still be on its way. What a system
 * sends on without the app tells nothing of itself: it is waited for as long as sending it anew would take.
 */
async function lookFor(
  sender: Sender,
  parcel: Parcel,
  sent: Parcel,
  since = Date.now(),
): ReturnType<typeof lookAt> {
  const reply = await lookAt(sender, parcel);
  const { result, data } = reply;
  const isMissing = result === NOTHING_YET || (result === DONE && standingOf(sent, data) === 'waits');
  const isWithin = (begin: number, ms: number) => Date.now() >= begin && Date.now() < begin + ms;
  const hasJustLeft = isWithin(sent.sentAt ?? 0, waits.workArrives);
  const mayCome = hasJustLeft || isWithin(since, sent.mayTake ?? 0);
  if (!isMissing || !mayCome || isUnwanted(parcel)) return reply;
  await pause(waits.workIsLookedFor * (hasJustLeft ? 1 : 5));
  return lookFor(sender, parcel, sent, since);
}

/** Where it goes as things stand by now, or why it needn't or can't go. Whoever replaces something has just looked. */
async function aimOf(sender: Sender, parcel: Parcel, isWished: boolean): Promise<UploadTarget | Outcome> {
  const { target, takesSeveral } = parcel;
  // Another face, and what a teacher says, take the place of the last in any case.
  if (!('res_id' in target) || 'ur_id' in target) return target;
  // Of several works the cloud shows the newest: what became of that must be known before the next one goes.
  const sent = takesSeveral ? lastSent(parcel) : parcel;
  if (!sent) return target;
  const { result, data } = await lookFor(sender, parcel, sent);
  if (result === SIGNED_OUT) return 'signedOut';
  if (result !== DONE && result !== NOTHING_YET) return 'timeout';
  const answer = result === DONE ? data : undefined;
  const standing = standingOf(sent, answer);
  if (sent.path !== parcel.path) {
    await (standing === 'arrived' ? drop(sent) : note(sent, { storedAs: undefined }));
    return target;
  }
  if (standing !== 'waits') return standing === 'arrived' ? 'done' : 'late';
  return takesSeveral || !answer?.file ? target : inPlaceOf(answer, parcel, isWished);
}

/** A work gives way only to somebody who knows of it. */
async function inPlaceOf(
  { id, file }: SubmissionRecord,
  parcel: Parcel,
  isWished: boolean,
): Promise<UploadTarget | 'taken'> {
  const { target, replaces = [] } = parcel;
  const { kind, ...task } = target;
  const there = fileName(file);
  if (!replaces.includes(there)) {
    if (!isWished) return 'taken';
    // That also holds when it gets through only later.
    await note(parcel, { replaces: [...replaces, there] });
  }
  return { kind: kind.replace('/add', '/update'), id, ...task } as UploadTarget;
}

/** Whatever changes the same thing in the cloud waits for each other, also in other windows. */
export const inTurnFor = <T>(whose: string, target: UploadTarget, work: () => Promise<T>): Promise<T> =>
  inTurn(`plumgroveUnsent ${whose} ${taskOf(target)}`, work);

/**
 * Brings a parcel to the cloud, and brings none twice, whoever asks and from whichever window. `isWished`: a person
 * wants it in place of whatever lies there.
 */
export const deliver = (app: App, { path, whose, target }: Parcel, isWished = false): Promise<Outcome> =>
  inTurnFor(whose, target, async () => {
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
    if (target.kind === 'user/profile') void refreshFamily(app);
    tellChange('lessons');
    // An exploration counts for the unit once it is there.
    if ('section' in target) void setReadLog(app, { id: target.res_id, type: 'story' }, whose);
    return 'done';
  });

async function send(sender: Sender, parcel: Parcel, isWished: boolean): Promise<Outcome> {
  const aim = await aimOf(sender, parcel, isWished);
  if (typeof aim !== 'object') return aim;
  if (isUnwanted(parcel)) return 'stopped';
  const { path, name, type } = parcel;
  const size = await files.size(path).catch(() => 0);
  // A photo that its library never fetched must not take the place of an earlier work.
  if (size === 0) return 1;
  const file = { lastModified: '', lastModifiedDate: '', name, size, type, uri: path };
  let hasLeft = false;
  const stop = new AbortController();
  const end = onceUnwanted(parcel, () => stop.abort());
  const outcome = await uploadWithToken(sender, aim, file, {
    signal: stop.signal,
    onProgress(percent) {
      tellPercent(parcel, percent);
      hasLeft = percent === 100;
      if (hasLeft) void note(parcel, { sentAt: Date.now(), mayTake: undefined });
    },
    onGranted: (storedAs) =>
      note(parcel, {
        storedAs,
        sentAt: Date.now(),
        mayTake: files.outliveApp ? longestWay(size) : undefined,
      }),
  }).finally(end);
  if (typeof outcome !== 'number') return outcome;
  // What broke off here can't arrive any more.
  if (!hasLeft || outcome !== STORE_IS_SILENT) await note(parcel, { sentAt: undefined, mayTake: undefined });
  if (!hasLeft && stop.signal.aborted) return 'stopped';
  return settle(sender, path, outcome);
}

/** No good news doesn't mean that it isn't there: a browser whose answer got lost may ask again, and is refused. */
async function settle(sender: Sender, path: string, outcome: Outcome): Promise<Outcome> {
  const parcel = parcelAt(path);
  if (!parcel?.storedAs) return outcome;
  const reply = await lookAt(sender, parcel);
  if (reply.result === DONE && standingOf(parcel, reply.data) === 'arrived') return 'done';
  return outcome === STORE_IS_SILENT || isOutage(reply) ? 'timeout' : outcome;
}
