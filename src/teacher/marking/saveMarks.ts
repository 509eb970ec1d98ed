import { DONE } from '../../api/ask';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { askInWords, say, tellTrouble } from '../../app/talk';
import { type Sending, sendAgain } from '../../capture/handIn';
import { deliver, underway } from '../../outbox/deliver';
import { hasArrived, isUnwanted, note, type Parcel, parcelAt } from '../../outbox/parcels';
import { additionsTo, release } from './attachments';
import { bringAlong } from './bringAlong';
import { keepDraft, marksDraftOf, noteDraft } from './drafts';
import { differing, marksOf, namesOf, pick } from './marks';
import { type MarksPart, Saving } from './Saving';
import { type MarkingText, markingTexts, savingTexts } from './texts';
import { changePupilWork } from './unmarked';

/** What a teacher adds goes with her marks, and never by itself. */
const ofMarks: Sending = {
  isQuiet: true,
  texts: {
    stays: markingTexts.partWaits,
    notKept: markingTexts.partNotKept,
    later: markingTexts.partLater,
  },
};

/** Whether hers shall take the place of what somebody else has just given and said. */
async function isToReplace(app: App, { work, lost }: NonNullable<Saving['theirs']>): Promise<boolean> {
  const word = (key: MarkingText) => say(app, markingTexts, key);
  const { star, comment, reward } = marksOf(work);
  const words: Partial<Record<MarksPart, string>> = {
    star: '★'.repeat(Number(star)),
    comment,
    reward,
    voice: word('voice'),
    file: word('file'),
  };
  const said = lost.map((part) => words[part]).filter(Boolean);
  const question = [said.join('\n'), word('replaceMarks')].filter(Boolean).join('\n\n');
  const answer = await askInWords(app, markingTexts, word('markedMeanwhile'), question, ['yes', 'no']);
  return answer === 'yes';
}

/** They go one after the other. True when the teacher needn't wait: they are there, or she has left them to themselves. */
async function sendAdditions(app: App, work: PupilReportRecord, parcels: Parcel[]): Promise<boolean> {
  for (const parcel of parcels) await release(app, work, parcel);
  for (const [place, parcel] of parcels.entries()) {
    // It may have gone by itself while she read why it hadn't.
    if ((await sendAgain(app, parcel, ofMarks)) || hasArrived(parcel.path)) continue;
    const isGoing = parcel.path in underway.get() && !isUnwanted(parcel);
    if (isGoing) void sendUnseen(app, parcels.slice(place));
    return isGoing;
  }
  return true;
}
async function sendUnseen(app: App, parcels: Parcel[]): Promise<void> {
  for (const parcel of parcels) if ((await deliver(app, parcel)) !== 'done') return;
}

/** The marks first, then what was said and drawn. True once the cloud has all of it; else it stays here. */
export async function saveMarks(app: App, work: PupilReportRecord): Promise<boolean> {
  const additions = additionsTo(app, work);
  noteDraft(app, work, { isMeant: true });
  for (const parcel of additions) void note(parcel, { isHandedIn: true });
  const keepAdditions = (): void => {
    for (const one of additions) void note(one, { isHandedIn: one.isHandedIn });
  };
  const takeBack = (): void => {
    noteDraft(app, work, { isMeant: false });
    keepAdditions();
  };
  const saving = new Saving(app, work, marksDraftOf(app, work) ?? { marks: {} });
  const reply = await act(app, saving);
  // Earlier marks are still on their way, and what has been added since doesn't go with those.
  if (!reply) {
    keepAdditions();
    return false;
  }
  const { newer, theirs, marks } = saving;
  if (newer) {
    takeBack();
    changePupilWork(work.ur_id, newer);
    await bringAlong(app, newer);
    return false;
  }
  if (theirs) {
    const isAgreed = await isToReplace(app, theirs);
    if (!isAgreed) {
      takeBack();
      return false;
    }
    // From now on she knows of theirs.
    noteDraft(app, work, { seen: undefined });
    for (const one of additions) void note(one, { markedIn: undefined });
    return saveMarks(app, theirs.work);
  }
  if (reply.result !== DONE || !marks)
    return new Promise((settle) => {
      void tellTrouble(app, reply, {
        refusal: { text: say(app, markingTexts, 'setMarkNotSuccess') },
        retry: () => settle(saveMarks(app, work)),
        onGiveUp: () => settle(false),
        texts: savingTexts,
      });
    });
  // Whoever has written on meanwhile keeps that.
  const rest = differing({ ...marks, ...marksDraftOf(app, work)?.marks }, marks);
  keepDraft(app, work, { marks: rest, seen: pick(marks, namesOf(rest)), isMeant: false });
  // She may have thrown something away since.
  const left = additions.filter(({ path }) => parcelAt(path));
  return sendAdditions(app, work, left);
}
