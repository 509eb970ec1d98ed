import { DONE } from '../../api/ask';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { askInWords, askPerson, say, tellTrouble } from '../../app/talk';
import { type Sending, sendAgain } from '../../capture/handIn';
import { deliver, underway } from '../../outbox/deliver';
import { isUnwanted, note, type Parcel } from '../../outbox/parcels';
import { arrivals } from '../../outbox/send';
import { ATTACHMENTS, additionTo, bringAlong, dropOutdated } from './attachments';
import { keepDraft, type MarksDraft, marksDraftOf, noteDraft } from './drafts';
import { differing, type Marks, marksOf, namesOf, pick } from './marks';
import { type MarksPart, Saving } from './Saving';
import { type MarkingText, markingTexts } from './texts';

interface Outcome {
  /** What the cloud has, once it has all of it; else it stays here. */
  marks?: Marks;
  /** The child has handed in something else meanwhile: nobody marks what she hasn't seen. */
  newer?: PupilReportRecord;
}

/** What a teacher adds goes with her marks, and never by itself. */
const ofMarks: Sending = {
  isQuiet: true,
  texts: {
    timeout: markingTexts.partWaits,
    failureMsg: markingTexts.partWaits,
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
async function sendAdditions(app: App, work: PupilReportRecord): Promise<boolean> {
  await dropOutdated(app, work);
  const parcels = ATTACHMENTS.flatMap((attachment) => additionTo(app, work, attachment) ?? []);
  for (const parcel of parcels) await note(parcel, { isHandedIn: true });
  for (const [place, parcel] of parcels.entries()) {
    if (await sendAgain(app, parcel, ofMarks)) continue;
    const isGoing = parcel.path in underway.get() && !isUnwanted(parcel);
    if (isGoing) void sendUnseen(app, parcels.slice(place));
    return isGoing;
  }
  return true;
}
async function sendUnseen(app: App, parcels: Parcel[]): Promise<void> {
  for (const parcel of parcels) {
    if ((await deliver(app, parcel)) !== 'done') return;
    arrivals.set(parcel);
  }
}

/** The marks first, then what was said and drawn. */
export async function saveMarks(app: App, work: PupilReportRecord): Promise<Outcome> {
  noteDraft(app, work, { isMeant: true });
  const saving = new Saving(app, work, marksDraftOf(app, work) as MarksDraft);
  const reply = await act(app, saving);
  if (!reply) return {};
  const { newer, theirs, marks } = saving;
  if (newer) {
    noteDraft(app, newer, { ...marksDraftOf(app, work), isMeant: false });
    await bringAlong(app, work, newer);
    await askPerson(app, markingTexts, 'workChanged');
    return { newer };
  }
  if (theirs) {
    const isAgreed = await isToReplace(app, theirs);
    noteDraft(app, work, isAgreed ? { seen: undefined } : { isMeant: false });
    return isAgreed ? saveMarks(app, theirs.work) : {};
  }
  if (reply.result !== DONE || !marks)
    return new Promise((settle) => {
      void tellTrouble(app, reply, {
        refusal: { text: say(app, markingTexts, 'setMarkNotSuccess') },
        retry: () => settle(saveMarks(app, work)),
        onGiveUp: () => settle({}),
      });
    });
  // Whoever has written on meanwhile keeps that.
  const rest = differing({ ...marks, ...marksDraftOf(app, work)?.marks }, marks);
  const names = namesOf(rest);
  keepDraft(app, work, names.length ? { marks: rest, seen: pick(marks, names), isMeant: false } : undefined);
  return (await sendAdditions(app, work)) ? { marks } : {};
}
