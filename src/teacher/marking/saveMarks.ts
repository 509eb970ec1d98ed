import { DONE } from '../../api/ask';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { askInWords, askPerson, say, tellTrouble } from '../../app/talk';
import { type Sending, sendAgain } from '../../capture/handIn';
import { unsentFor } from '../../outbox/parcels';
import { ATTACHMENTS, targetOf } from './attachments';
import { type Draft, draftOf, keepDraft, noteDraft } from './drafts';
import { differing, type Marks, marksOf, namesOf, pick } from './marks';
import { type Part, Saving } from './Saving';
import { type MarkingText, markingTexts } from './texts';

export interface Outcome {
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
  const words: Partial<Record<Part, string>> = {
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

/** The marks first, then what was said and drawn. */
export async function saveMarks(app: App, work: PupilReportRecord): Promise<Outcome> {
  const { ur_id } = work;
  noteDraft(app, ur_id, { isMeant: true });
  const saving = new Saving(app, work, draftOf(app, ur_id) as Draft);
  const reply = await act(app, saving);
  if (!reply) return {};
  const { newer, theirs, marks } = saving;
  if (newer) {
    noteDraft(app, ur_id, { isMeant: false });
    await askPerson(app, markingTexts, 'workChanged');
    return { newer };
  }
  if (theirs) {
    const isAgreed = await isToReplace(app, theirs);
    noteDraft(app, ur_id, isAgreed ? { seen: undefined } : { isMeant: false });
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
  const rest = differing({ ...marks, ...draftOf(app, ur_id)?.marks }, marks);
  noteDraft(app, ur_id, { marks: rest, seen: pick(marks, namesOf(rest)) });
  for (const attachment of ATTACHMENTS) {
    const target = targetOf(app, work, attachment);
    const parcel = unsentFor(app, target);
    if (parcel && !(await sendAgain(app, parcel, ofMarks))) return {};
  }
  const draft = draftOf(app, ur_id);
  keepDraft(app, ur_id, draft && namesOf(draft.marks).length ? { ...draft, isMeant: false } : undefined);
  return { marks };
}
