import { SIGNED_OUT } from '../api/ask';
import type { UploadTarget } from '../api/upload';
import type { App } from '../app/App';
import { sameMember } from '../app/errand';
import { openDialog } from '../app/openDialogs';
import { pause } from '../app/pause';
import { tellTrouble } from '../app/talk';
import { waits } from '../app/waits';
import { arrivals, deliver, underway } from '../outbox/deliver';
import { awaitParcel, isAwaited, leaveParcel } from '../outbox/line';
import { type Outcome, outcomes } from '../outbox/outcomes';
import {
  givingWay,
  isKept,
  letReplace,
  note,
  type Packing,
  type Parcel,
  packParcel,
  stop,
} from '../outbox/parcels';
import { type Phrasing, phrasing } from './phrasing';
import { type Making, makeWith, type Source } from './sources/sources';
import { untilLater } from './Underway';
import { standInPicture, type Work } from './work';

/*
 * The one way to hand something in: make it, then send it.
 *
 *   const target = { kind: 'user_record/add', res_id, course_id };
 *   const work = await makeWork(this.app, { from: ['videoCamera', 'photoLibrary', 'sketchBoard'], target });
 *   if (work && (await sendWork(this.app, work, target, { earlier: answer }))) this.reload();
 *
 * With several ways to make it, they are offered with pictures; a single one opens at once. Progress, the good news and
 * troubles are told to the user, and nothing takes the place of something else that the user doesn't know of. Until the
 * cloud has confirmed a work it stays on the device, and goes by itself as soon as it can: let the screen draw
 * `<UnsentWork app target answer onArrived />`, which shows what is still waiting there.
 */

interface Choice extends Making {
  from: readonly Source[];
  /** The task, where it takes only one work: what still waits for it gives way, if the user wants that. */
  target?: UploadTarget;
}
/** Lets the user make or pick something. Gives nothing when that was left. */
export async function makeWork(app: App, { from, target, ...making }: Choice): Promise<Work | undefined> {
  if (target && givingWay(app, target).some(({ isHandedIn }) => isHandedIn)) {
    const answer = await phrasing(app, making).ask('replaceWaiting', ['yes', 'no']);
    if (answer === 'no') return undefined;
  }
  const source = from.length > 1 ? await chooseSource(app, from, making) : from[0];
  return source && makeWith(app, source, making);
}
function chooseSource(app: App, from: readonly Source[], manner: Phrasing): Promise<Source | undefined> {
  const { words, language } = phrasing(app, manner);
  return new Promise((onChoose) =>
    openDialog(app, 'UploadMethods', { from, texts: words, language, onChoose }),
  );
}

export interface Sending extends Phrasing {
  /** The screen itself says that it has arrived. */
  isQuiet?: boolean;
}
/** Sends a work to where it belongs. True once the cloud has it and the user knows. */
export const sendWork = (
  app: App,
  work: Work,
  target: UploadTarget,
  { earlier, takesSeveral, isOfLesson, ...manner }: Sending & Packing = {},
): Promise<boolean> =>
  send(app, work, manner, () =>
    packParcel(app, work, target, { isHandedIn: true, earlier, takesSeveral, isOfLesson }),
  );

/** Sends what has been waiting; never a second time what has arrived. */
export async function sendAgain(app: App, parcel: Parcel, manner: Sending = {}): Promise<boolean> {
  // Another tap changes nothing.
  if (isAwaited(parcel)) return false;
  awaitParcel(parcel);
  return send(app, parcel, manner, async () => {
    await note(parcel, { isHandedIn: true, isStopped: undefined });
    return parcel;
  });
}

async function send(app: App, work: Work, manner: Sending, packed: () => Promise<Parcel>): Promise<boolean> {
  const { say } = phrasing(app, manner);
  const ways = { later: say('later'), cancel: say('cancel') };
  const what = { caption: say('uploadingFile'), picture: standInPicture(work), ways };
  const isSame = sameMember(app);
  let parcel: Parcel | undefined;
  let isLeft = false;
  let isCancelled = false;
  const deliverIt = async (tell: (percent: number) => void) => {
    parcel = await packed();
    if (isCancelled) await stop(parcel);
    if (!isLeft) awaitParcel(parcel);
    const { path } = parcel;
    const end = underway.subscribe(() => tell(underway.get()[path] ?? 0));
    return deliverNow(app, parcel).finally(end);
  };
  const cancel = () => {
    isCancelled = true;
    if (parcel) void stop(parcel);
  };
  const outcome = await untilLater(app, what, deliverIt, cancel).finally(() => {
    isLeft = true;
    // Somebody may have left it before it was ready.
    leaveParcel(parcel ?? work);
  });
  if (outcome === undefined || !isSame()) return false;
  const sent = parcel as Parcel;
  return conclude(app, sent, outcome, manner, () => send(app, work, manner, async () => sent));
}

/** What has just left may take a moment to arrive: nobody hears of a trouble before that. */
async function deliverNow(app: App, parcel: Parcel, begun = Date.now()): Promise<Outcome> {
  const outcome = await deliver(app, parcel);
  if (outcome !== 'mayArrive' || Math.abs(Date.now() - begun) > waits.workArrives) return outcome;
  await pause(waits.workIsLookedFor);
  return deliverNow(app, parcel, begun);
}

/** Says what has become of it, and sends it once more if somebody wants that. */
async function conclude(
  app: App,
  parcel: Parcel,
  outcome: Outcome,
  manner: Sending,
  again: () => Promise<boolean>,
): Promise<boolean> {
  const { ask, language } = phrasing(app, manner);
  const { says, rests } = outcomes[outcome];
  if (outcome === 'signedOut') await tellTrouble(app, { result: SIGNED_OUT, data: undefined }, { language });
  if (outcome === 'taken' && (await ask('replaceOther', ['yes', 'no'])) === 'yes') {
    await letReplace(parcel);
    return again();
  }
  if (says && rests) return (await isToRetry(app, parcel, outcome, manner)) && again();
  if (says && !(outcome === 'done' && manner.isQuiet)) await ask(says);
  return outcome === 'done';
}

/** Says what has gone wrong, and that it goes again by itself; it may do so while somebody still reads that. */
async function isToRetry(app: App, parcel: Parcel, outcome: Outcome, manner: Sending): Promise<boolean> {
  const { ask } = phrasing(app, manner);
  const { says = 'failureMsg', type } = outcomes[outcome];
  let end = () => {};
  const arrived = new Promise<'successMsg'>((tell) => {
    end = arrivals.subscribe(() => arrivals.get()?.path === parcel.path && tell('successMsg'));
  });
  const names = { type: type ? `(Type ${type})` : '' };
  const and = isKept(parcel) ? 'stays' : 'notKept';
  const answer = await ask(says, ['iGotIt', 'retry'], names, { and, until: arrived }).finally(end);
  // What shows its task has heard of it, too.
  if (answer === 'successMsg' && !manner.isQuiet) await ask(answer);
  if (answer === 'retry' && outcome === 'mayArrive') await note(parcel, { mayArrive: undefined });
  return answer === 'retry';
}
