import { DONE, type Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import { fetchReport, type PupilReportRecord, sendMarks, UNCHANGED } from '../../api/marking';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { askPerson, say, tellTrouble } from '../../app/talk';
import { sendAgain } from '../../capture/handIn';
import { unsentFor } from '../../outbox/parcels';
import { targetOf } from './attachments';
import { draftOf, keepDraft } from './drafts';
import { formOf, isSame, type Marks, marksOf } from './marks';
import { markingTexts } from './texts';

/** Whether the cloud has all of it; else it stays here. */
export interface Outcome {
  isDone: boolean;
  /** The child has handed in something else meanwhile: nobody marks what she hasn't seen. */
  newer?: PupilReportRecord;
}

async function fetchWork(
  app: App,
  { ur_id, class_id, course_id, res_id }: PupilReportRecord,
): Promise<Reply<PupilReportRecord | undefined>> {
  const reply = await fetchReport(app, { course_id, res_id }, class_id);
  return { ...reply, data: reply.data.find((one) => isSameId(one.ur_id, ur_id)) };
}
/** The same file may come with another signature. */
const fileOf = ({ project_file }: PupilReportRecord) => project_file?.split('?')[0];

async function send(app: App, work: PupilReportRecord, marks: Marks): Promise<Reply> {
  const reply = await sendMarks(app, work.ur_id, formOf(marks));
  if (reply.result !== UNCHANGED) return reply;
  // An earlier try got through, or nothing was kept: the report knows.
  const { data: now } = await fetchWork(app, work);
  return now && isSame(marksOf(now), marks) ? { ...reply, result: DONE } : reply;
}
async function compareAndSend(
  app: App,
  work: PupilReportRecord,
  marks: Marks,
): Promise<Reply & Pick<Outcome, 'newer'>> {
  const now = await fetchWork(app, work);
  if (now.result !== DONE) return now;
  return now.data && fileOf(now.data) !== fileOf(work) ? { ...now, newer: now.data } : send(app, work, marks);
}

/** The marks first, then what was said and drawn. */
export async function saveMarks(app: App, work: PupilReportRecord, marks: Marks): Promise<Outcome> {
  keepDraft(app, work.ur_id, { marks, isMeant: true });
  const { newer, ...reply } = await whileBusy(app, compareAndSend(app, work, marks));
  if (newer) {
    keepDraft(app, work.ur_id, { marks: draftOf(app, work.ur_id)?.marks ?? marks, isMeant: false });
    await askPerson(app, markingTexts, 'workChanged');
    return { isDone: false, newer };
  }
  if (reply.result !== DONE)
    return new Promise((settle) => {
      void tellTrouble(app, reply, {
        refusal: { text: say(app, markingTexts, 'setMarkNotSuccess') },
        retry: () => settle(saveMarks(app, work, marks)),
        onGiveUp: () => settle({ isDone: false }),
      });
    });
  for (const attachment of ['voice', 'file'] as const) {
    const target = targetOf(app, work, attachment);
    const parcel = unsentFor(app, target);
    if (parcel && !(await sendAgain(app, parcel, target, { isQuiet: true }))) return { isDone: false };
  }
  // Whoever has written on meanwhile keeps that.
  const draft = draftOf(app, work.ur_id);
  if (draft && isSame(draft.marks, marks)) keepDraft(app, work.ur_id);
  return { isDone: true };
}
