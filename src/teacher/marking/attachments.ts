import { DONE, merchantIdOf, type Reply } from '../../api/ask';
import { type Attachment, deleteAttachment, type PupilReportRecord } from '../../api/marking';
import type { UploadTarget } from '../../api/upload';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { errand } from '../../app/errand';
import { pause } from '../../app/pause';
import { askPerson } from '../../app/talk';
import { waits } from '../../app/waits';
import { linesIn } from '../../capture/drawing/carried';
import type { Pages } from '../../capture/drawing/Sketch';
import { makeWork } from '../../capture/handIn';
import { openTool } from '../../capture/Tool';
import type { Work } from '../../capture/work';
import { fileKind } from '../../courses/files/fileKinds';
import { allUnsentFor, drop, note, type Parcel, packParcel, useAllUnsent } from '../../outbox/parcels';
import { fetchWork, isFor, isSameFile, madeOn } from './latestWork';
import { markingTexts } from './texts';
import { changePupilWork } from './unmarked';

export const ATTACHMENTS = ['voice', 'file'] as const;
/** The address of what the cloud has. */
export const fileOf = (work: PupilReportRecord, attachment: Attachment): string | null | undefined =>
  work[`comment_${attachment}`];

/** Where it belongs. It waits there on the device until the teacher saves the marks. */
export const targetOf = (
  app: App,
  { ur_id, course_id, res_id }: PupilReportRecord,
  attachment: Attachment,
): UploadTarget => ({
  kind: `user_record_comment/${attachment}`,
  merchant_id: merchantIdOf(app.state.asyncStorage),
  ur_id,
  course_id,
  res_id,
});

/** What the teacher has added to this very work, and the cloud doesn't have. */
export const additionTo = (app: App, work: PupilReportRecord, attachment: Attachment): Parcel | undefined =>
  allUnsentFor(app, targetOf(app, work, attachment)).find(isFor(work));
export const useAddition = (app: App, work: PupilReportRecord, attachment: Attachment): Parcel | undefined =>
  useAllUnsent(app, targetOf(app, work, attachment)).find(isFor(work));
/** The same of all that can be added. */
export const useAdditions = (app: App, work: PupilReportRecord): Parcel[] =>
  [useAddition(app, work, 'voice'), useAddition(app, work, 'file')].filter((one) => one !== undefined);

/** The child has handed in something else: a voice and a photo may be for that, too, but no lines over the last picture. */
export async function bringAlong(app: App, work: PupilReportRecord, newer: PupilReportRecord): Promise<void> {
  for (const attachment of ATTACHMENTS) {
    const parcel = additionTo(app, work, attachment);
    if (!parcel) continue;
    const isDrawn = attachment === 'file' && (await linesIn(parcel.path).catch(() => undefined));
    await (isDrawn ? drop(parcel) : note(parcel, madeOn(newer)));
  }
}

/** What was for an earlier file of the child goes nowhere any more. */
export async function dropOutdated(app: App, work: PupilReportRecord): Promise<void> {
  const parcels = ATTACHMENTS.flatMap((attachment) => allUnsentFor(app, targetOf(app, work, attachment)));
  await dropAll(parcels.filter((one) => !isFor(work)(one)));
}

async function keep(app: App, work: PupilReportRecord, attachment: Attachment, made?: Work): Promise<void> {
  if (made) await packParcel(app, made, targetOf(app, work, attachment), madeOn(work));
}

/** Says something to the child, or adds a photo. */
export async function makeAttachment(
  app: App,
  work: PupilReportRecord,
  attachment: Attachment,
): Promise<void> {
  const lesson = {
    courseId: work.course_id,
    resourceId: work.res_id,
    resourceTitle: work.name,
    answeredWork: work.ur_id,
  };
  const made =
    attachment === 'voice'
      ? await makeWork(app, { from: ['voiceRecorder'], lesson })
      : await makeWork(app, { from: ['photoCamera', 'photoLibrary'], mostPhotos: 1 });
  await keep(app, work, attachment, made);
}

/** What the teacher has drawn on the work so far; nothing when she keeps another file that is with it. */
async function earlierLines(app: App, work: PupilReportRecord): Promise<Pages | undefined> {
  const file = additionTo(app, work, 'file')?.path ?? fileOf(work, 'file');
  if (!file) return {};
  const found = await errand(
    app,
    linesIn(file).then(
      (lines) => ({ lines }),
      () => ({ lines: undefined }),
    ),
  );
  if (!found || found.lines) return found?.lines;
  return (await askPerson(app, markingTexts, 'replaceFile', ['yes', 'no'])) === 'yes' ? {} : undefined;
}
let lastDrawn: Promise<void> = Promise.resolve();
/** Draws on what the child has handed in. */
export async function drawOn(app: App, work: PupilReportRecord): Promise<void> {
  await Promise.race([lastDrawn, pause(waits.toolHandsOver)]);
  const earlier = await earlierLines(app, work);
  if (!earlier) return;
  const address = work.project_file ?? '';
  const background = { address, isPdf: fileKind(address) === 'pdf' };
  const drawn = openTool(app, 'DragAndDrop', { background, earlier });
  lastDrawn = drawn.then((made) => keep(app, work, 'file', made)).catch(() => undefined);
}

export const dropAll = async (parcels: Parcel[]): Promise<void> => {
  for (const parcel of parcels) await drop(parcel);
};

/**
 * Takes it from the cloud. Where somebody has put another in its place that the teacher doesn't know, that stays, and the
 * reply brings the work as it is now.
 */
export function deleteSaved(
  app: App,
  work: PupilReportRecord,
  attachment: Attachment,
): Promise<Reply<PupilReportRecord | undefined> | undefined> {
  let isSent = false;
  const look = async () => {
    const { result, data } = await fetchWork(app, work);
    return { result, data: data && fileOf(data, attachment) ? data : undefined };
  };
  return act(app, {
    what: `${attachment} ${work.ur_id}`,
    send: async () => {
      const now = await look();
      if (!now.data || !isSameFile(fileOf(now.data, attachment), fileOf(work, attachment))) return now;
      isSent = true;
      const { result } = await deleteAttachment(app, work.ur_id, attachment);
      return { result, data: undefined };
    },
    isThere: async () => {
      if (!isSent) return false;
      const now = await look();
      return now.result === DONE ? !now.data : undefined;
    },
    show: ({ data: theirs }) => {
      if (!theirs) changePupilWork(work.ur_id, { [`comment_${attachment}`]: null });
    },
  });
}
