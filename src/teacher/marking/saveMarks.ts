import { DONE, type Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import { fetchReport, type PupilReportRecord, sendMarks, UNCHANGED } from '../../api/marking';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { say, tellTrouble } from '../../app/talk';
import { sendAgain } from '../../capture/handIn';
import { unsentFor } from '../../capture/sending/parcels';
import { targetOf } from './attachments';
import { draftOf, keepDraft } from './drafts';
import { formOf, isSame, type Marks, marksOf } from './marks';
import { markingTexts } from './texts';

/** Nothing to change may mean that an earlier try got through, or that nothing was kept: the report knows. */
async function isKept(app: App, { ur_id, class_id, ...homework }: PupilReportRecord, marks: Marks) {
  const { course_id, res_id } = homework;
  const { data } = await fetchReport(app, { course_id, res_id }, class_id);
  const now = data?.find((one) => isSameId(one.ur_id, ur_id));
  return now !== undefined && isSame(marksOf(now), marks);
}
async function send(app: App, work: PupilReportRecord, marks: Marks): Promise<Reply | undefined> {
  const reply = await sendMarks(app, work.ur_id, formOf(marks));
  if (reply.result === DONE) return undefined;
  return reply.result === UNCHANGED && (await isKept(app, work, marks)) ? undefined : reply;
}

/** The marks first, then what was said and drawn. True once the cloud has all of it; until then it stays here. */
export async function saveMarks(app: App, work: PupilReportRecord, marks: Marks): Promise<boolean> {
  keepDraft(app, work.ur_id, { marks, isMeant: true });
  const trouble = await whileBusy(app, send(app, work, marks));
  if (trouble)
    return new Promise((settle) => {
      void tellTrouble(app, trouble, {
        refusal: { text: say(app, markingTexts, 'setMarkNotSuccess') },
        retry: () => settle(saveMarks(app, work, marks)),
        onGiveUp: () => settle(false),
      });
    });
  for (const attachment of ['voice', 'file'] as const) {
    const target = targetOf(app, work, attachment);
    const parcel = unsentFor(app, target);
    if (parcel && !(await sendAgain(app, parcel, target, { isQuiet: true }))) return false;
  }
  // Whoever has written on meanwhile keeps that.
  if (draftOf(app, work.ur_id)?.marks === marks) keepDraft(app, work.ur_id);
  return true;
}
