import type { UploadTarget } from '../api/upload';
import type { App } from '../app/App';
import { openDialog } from '../app/openDialogs';
import { type Manner, speaker } from './manner';
import { deliver } from './sending/deliver';
import { drop, type Parcel, pack } from './sending/parcels';
import { type Making, makeWith, type Source } from './sources/sources';
import { underRing } from './Underway';
import { pictureOf, type Work } from './work';

/*
 * The one way to hand something in: make it, then send it.
 *
 *   const work = await makeWork(this.app, { from: ['videoCamera', 'photoLibrary', 'sketchBoard'] });
 *   if (work && (await sendWork(this.app, work, { kind: 'user_record/add', res_id, course_id }))) this.reload();
 *
 * With several ways to make it, they are offered with pictures; a single one opens at once. Progress, the good news and
 * troubles are told to the user. Until the cloud has confirmed a work it stays on the device: let the screen draw
 * `<UnsentWork app target onArrived />`, which shows what is still waiting there and sends it again.
 */

interface Choice extends Making {
  from: readonly Source[];
}
/** Lets the user make or pick something. Gives nothing when that was left. */
export async function makeWork(app: App, { from, ...making }: Choice): Promise<Work | undefined> {
  const source = from.length > 1 ? await chooseSource(app, from, making) : from[0];
  return source && makeWith(app, source, making);
}
function chooseSource(app: App, from: readonly Source[], manner: Manner): Promise<Source | undefined> {
  const { words, language } = speaker(app, manner);
  return new Promise((onChoose) =>
    openDialog(app, 'UploadMethods', { from, texts: words, language, onChoose }),
  );
}

export interface Sending extends Manner {
  /** The screen itself says that it has arrived. */
  isQuiet?: boolean;
}
/** Sends a work to where it belongs. True once the cloud has it and the user knows. */
export const sendWork = (
  app: App,
  work: Work,
  target: UploadTarget,
  manner: Sending = {},
): Promise<boolean> => send(app, work, target, manner, () => pack(app, work, target));

/** Sends what has been waiting; never a second time what has arrived. */
export const sendAgain = (app: App, parcel: Parcel, target: UploadTarget, manner: Sending = {}) =>
  send(app, parcel, target, manner, async () => parcel);

async function send(
  app: App,
  work: Work,
  target: UploadTarget,
  manner: Sending,
  packed: () => Promise<Parcel>,
): Promise<boolean> {
  const { say, ask } = speaker(app, manner);
  const what = { caption: say('uploadingFile'), picture: pictureOf(work) };
  const [outcome, parcel] = await underRing(app, what, async (tell) => {
    const parcel = await packed();
    return [await deliver(app, parcel, target, tell), parcel] as const;
  });
  if (outcome === 'done') {
    await drop(parcel);
    if (!manner.isQuiet) await ask('successMsg', ['iGotIt'], 'result');
    return true;
  }
  const answer =
    outcome === 'timeout'
      ? await ask('timeout', ['retry', 'cancel'])
      : await ask('failureMsg', ['iGotIt', 'retry'], 'result', { type: outcome });
  return answer === 'retry' && sendAgain(app, parcel, target, manner);
}
