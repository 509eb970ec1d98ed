import { fetchAccount } from '../api/account';
import { DONE, isOutage, NOTHING_YET, type Reply } from '../api/ask';
import { attachmentOf, fetchWork, fileOf } from '../api/marking';
import type { Id } from '../api/records';
import { fetchAnswer, fetchExplored, type SubmissionRecord } from '../api/submissions';
import { refusalIn, type UploadReply, type UploadTarget, uploadWithToken } from '../api/upload';
import type { App } from '../app/App';
import { refreshFamily } from '../app/members/refreshFamily';
import { tellChange } from '../app/standing';
import { waits } from '../app/waits';
import { files } from '../platform/files';
import { fileName } from '../platform/fileTypes';
import { nativeLog } from '../platform/log';
import { inTurn } from '../platform/turns';
import { createStore } from '../ui/store';
import { inLine, isAwaited } from './line';
import { type Outcome, outcomes } from './outcomes';
import { inTheNameOf, isMine, type Sender } from './owner';
import {
  cloudNames,
  drop,
  hasArrived,
  isUnwanted,
  loadParcels,
  note,
  noteArrived,
  noteGranted,
  onceUnwanted,
  type Parcel,
  parcelAt,
  sentFor,
  taskOf,
} from './parcels';
import { setReadLog } from './readLogs';

/** The last one that has arrived without anybody waiting for it: whoever shows its task looks again. */
export const arrivals = createStore<Parcel | undefined>(undefined);

/** How far each has come, in percent, by its path. */
export const underway = createStore<Readonly<Record<string, number>>>({});
function tellPercent({ path }: Parcel, percent?: number): void {
  const { [path]: _before, ...others } = underway.get();
  underway.set(percent === undefined ? others : { ...others, [path]: percent });
}

/** What has become of a work, by what the cloud has for its task. */
export function standingOf(
  parcel: Parcel,
  answer: SubmissionRecord | undefined,
): 'arrived' | 'late' | 'waits' {
  if (cloudNames(parcel).includes(fileName(answer?.file ?? ''))) return 'arrived';
  return !parcel.takesSeveral && answer?.comment?.length ? 'late' : 'waits';
}

/** What the cloud has in the place of a parcel; of several works the newest. */
async function lookAt(sender: Sender, parcel: Parcel): Promise<Reply<SubmissionRecord | undefined>> {
  const { target, isOfLesson } = parcel;
  if ('section' in target) return fetchExplored(sender, target);
  if ('ur_id' in target) return lookBeside(sender, target, parcel);
  if ('res_id' in target)
    return fetchAnswer(sender, { ...target, course_id: isOfLesson ? undefined : target.course_id });
  const { result, data } = await fetchAccount(sender, `${sender.state.asyncStorage.familyToken}`);
  return { result, data: { id: data?.id, file: data?.img ?? '' } };
}

/** What is with a work by now; the work itself where the child has handed in another since. */
async function lookBeside(
  sender: Sender,
  target: Extract<UploadTarget, { ur_id: Id }>,
  { markedIn, madeOn = '' }: Parcel,
): Promise<Reply<SubmissionRecord | undefined>> {
  if (markedIn === undefined) return { result: NOTHING_YET, data: undefined };
  const { result, data } = await fetchWork(sender, { ...target, class_id: markedIn });
  if (!data) return { result, data };
  const work = data.project_file ?? '';
  const isSame = !madeOn || fileName(work) === fileName(madeOn);
  return {
    result,
    data: { id: data.ur_id, file: isSame ? (fileOf(data, attachmentOf(target)) ?? '') : work },
  };
}

type Result = UploadReply<Outcome>;

/** In bytes a millisecond: few networks are slower. */
const SLOWEST = 15;
/** So long a file of which that much has left may still take to arrive once the app has ended. */
function timeFor(size: number, percent = 0, passed = 0): number {
  // Small ones have left before anybody is told.
  if (!files.outliveApp) return percent > 0 && percent < 100 ? 0 : waits.workArrives;
  if (percent === 100) return waits.workArrives;
  // The system sends on the rest, and may be slower than until now.
  const atThisPace = percent ? (2 * 100 * passed) / percent : Infinity;
  return waits.workArrives + Math.min(atThisPace, size / SLOWEST);
}
/** The cloud doesn't have it. What may still arrive by itself goes anew only once it has had its time. */
async function mayArrive(parcel: Parcel, longest = Infinity): Promise<boolean> {
  if (!parcel.mayArrive) return false;
  const { within, since = Date.now() } = parcel.mayArrive;
  if (!parcel.mayArrive.since) await note(parcel, { mayArrive: { within, since } });
  const passed = Date.now() - since;
  // Somebody may have put the clock back.
  return passed >= 0 && passed < Math.min(within, longest);
}

/** Where it goes as things stand by now, or why it needn't or can't go. */
async function aimOf(app: App, sender: Sender, parcel: Parcel): Promise<UploadTarget | Result> {
  const { target, takesSeveral } = parcel;
  // Another face takes the place of the last in any case.
  if (!('res_id' in target)) return target;
  if ('ur_id' in target) return besideMarks(sender, parcel);
  const sent = sentFor(parcel);
  if (takesSeveral && !sent.length) return target;
  const reply = await lookAt(sender, parcel);
  if (reply.result !== DONE && reply.result !== NOTHING_YET) return refusalIn(reply);
  const answer = reply.result === DONE ? reply.data : undefined;
  const standing = standingOf(parcel, answer);
  if (standing !== 'waits') return { outcome: standing === 'arrived' ? 'done' : 'late' };
  if (await mayArrive(parcel)) return { outcome: 'mayArrive' };
  if (!takesSeveral) return answer?.file ? inPlaceOf(answer, parcel) : target;
  // Of several works the cloud shows the newest: what has just left is looked for before the next one covers it.
  for (const other of sent.filter(({ path }) => path !== parcel.path)) {
    if (standingOf(other, answer) === 'arrived') await countArrival(app, other);
    else if (!(other.path in underway.get()) && (await mayArrive(other, waits.workArrives)))
      return { outcome: 'mayArrive' };
  }
  return target;
}
/** Whoever saves has just looked. What goes without its teacher takes the place of nothing that she doesn't know of. */
async function besideMarks(sender: Sender, parcel: Parcel): Promise<UploadTarget | Result> {
  if (isAwaited(parcel)) return parcel.target;
  const reply = await lookAt(sender, parcel);
  if (reply.result !== DONE) return refusalIn(reply);
  if (standingOf(parcel, reply.data) === 'arrived') return { outcome: 'done' };
  if (await mayArrive(parcel)) return { outcome: 'mayArrive' };
  const found = fileName(reply.data?.file ?? '');
  // What has arrived from here may be a colleague's: they share tablets.
  return !found || parcel.replaces?.includes(found) ? parcel.target : { outcome: 'taken' };
}
/** A work gives way only to somebody who knows of it, as of one that has arrived from here. */
async function inPlaceOf({ id, file }: SubmissionRecord, parcel: Parcel): Promise<UploadTarget | Result> {
  const { kind, ...task } = parcel.target;
  const found = fileName(file);
  if (parcel.replaces?.includes(found) || hasArrived(found))
    return { kind: kind.replace('/add', '/update'), id, ...task } as UploadTarget;
  await note(parcel, { found });
  return { outcome: 'taken' };
}

type Change = Pick<Parcel, 'whose' | 'target'> & Partial<Parcel>;
/** Whatever changes the same thing in the cloud waits for each other, also in other windows. Several works are several things. */
export const inTurnFor = <T>(change: Change, work: () => Promise<T>): Promise<T> => {
  const { whose, target, takesSeveral, path } = change;
  return inTurn(`plumgroveUnsent ${whose} ${takesSeveral ? path : taskOf(target)}`, work);
};

/** The last delivery of each that is on its way, by its path. */
const deliveries = new Map<string, Promise<Outcome>>();
export const deliveryOf = ({ path }: Parcel): Promise<Outcome> | undefined => deliveries.get(path);

/** Brings a parcel to the cloud, and brings none twice, whoever asks and from whichever window. */
export function deliver(app: App, parcel: Parcel): Promise<Outcome> {
  const { path } = parcel;
  const delivery = inTurnFor(parcel, () => deliverNext(app, parcel)).finally(() => {
    if (deliveries.get(path) === delivery) deliveries.delete(path);
  });
  deliveries.set(path, delivery);
  return delivery;
}
async function deliverNext(app: App, { path, target }: Parcel): Promise<Outcome> {
  await loadParcels();
  const parcel = parcelAt(path);
  // The app may have ended before it was put away.
  if (parcel && hasArrived(path)) await drop(parcel);
  if (hasArrived(path)) return 'done';
  if (!parcel) return 'stopped';
  const { outcome, said } = await bring(app, parcel);
  nativeLog([target.kind, outcome, said].join(' '));
  // The next work for the same task may have found it there, also in another window.
  const isThere = outcome === 'done' || (await loadParcels().then(() => hasArrived(path)));
  const { holds } = outcomes[outcome];
  if (isThere) {
    await countArrival(app, parcel);
    if (!isAwaited(parcel)) arrivals.set(parcel);
  } else if (holds) await note(parcel, holds);
  return isThere ? 'done' : outcome;
}

/** All that follows from its being there, once, whoever finds it first. */
export async function countArrival(app: App, parcel: Parcel): Promise<void> {
  const { target, whose, path } = parcel;
  if (hasArrived(path)) return drop(parcel);
  await noteArrived(parcel);
  if (target.kind === 'user/profile') void refreshFamily(app);
  tellChange('lessons');
  // An exploration counts for the unit once it is there.
  if ('section' in target) void setReadLog(app, { id: target.res_id, type: 'story' }, whose);
}

async function bring(app: App, waiting: Parcel): Promise<Result> {
  const { path } = waiting;
  const size = await files.size(path).catch(() => undefined);
  // A photo that its library never fetched must not take the place of an earlier work.
  if (size === 0) return { outcome: 'empty' };
  return inLine<Result>(waiting, size ?? 0, async () => {
    const parcel = parcelAt(path);
    if (!parcel) return { outcome: 'stopped' };
    if (!isMine(app)(parcel)) return { outcome: 'elsewhere' };
    const sender = inTheNameOf(app);
    const aim = await aimOf(app, sender, parcel);
    if ('outcome' in aim) return aim;
    if (isUnwanted(parcel)) return { outcome: 'stopped' };
    return upload(sender, parcel, aim, size ?? 0).finally(() => tellPercent(parcel));
  });
}

async function upload(sender: Sender, parcel: Parcel, aim: UploadTarget, size: number): Promise<Result> {
  const { path, name, type } = parcel;
  const file = { lastModified: '', lastModifiedDate: '', name, size, type, uri: path };
  const begun = Date.now();
  const stopping = new AbortController();
  const end = onceUnwanted(parcel, () => stopping.abort());
  let hasLeft = false;
  tellPercent(parcel, 0);
  const reply = await uploadWithToken(sender, aim, file, {
    signal: stopping.signal,
    onProgress(percent) {
      tellPercent(parcel, percent);
      hasLeft = percent === 100;
      if (percent % 10 === 0)
        void note(parcel, { mayArrive: { within: timeFor(size, percent, Date.now() - begun) } });
    },
    onGranted: (storedAs) => noteGranted(parcel, { storedAs, mayArrive: { within: timeFor(size) } }),
  }).finally(end);
  if (reply.outcome === 'done') return reply;
  // What broke off here can't arrive any more.
  if (!hasLeft || reply.outcome !== 'storeIsSilent') await note(parcel, { mayArrive: undefined });
  if (!hasLeft && stopping.signal.aborted) return { outcome: 'stopped' };
  return settle(sender, path, reply);
}

/** No good news doesn't mean that it isn't there: a browser whose answer got lost may ask again, and is refused. */
async function settle(sender: Sender, path: string, before: Result): Promise<Result> {
  const parcel = parcelAt(path);
  if (!parcel?.storedAs) return before;
  const reply = await lookAt(sender, parcel);
  if (isOutage(reply)) return refusalIn(reply);
  if (reply.result === DONE && standingOf(parcel, reply.data) === 'arrived') return { outcome: 'done' };
  await mayArrive(parcel);
  return before;
}
