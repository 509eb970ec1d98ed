import { DONE, merchantIdOf, type Reply } from '../../api/ask';
import {
  type Attachment,
  attachmentOf,
  deleteAttachment,
  fetchWork,
  fileOf,
  type PupilReportRecord,
} from '../../api/marking';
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
import {
  allUnsentFor,
  cloudNames,
  drop,
  note,
  type Parcel,
  packParcel,
  useAllUnsent,
} from '../../outbox/parcels';
import { fileName } from '../../platform/fileTypes';
import { isSameFile, madeOn } from './latestWork';
import { markingTexts } from './texts';
import { changePupilWork } from './unmarked';

export const ATTACHMENTS = ['voice', 'file'] as const;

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

/** What the teacher has added, and the cloud doesn't have. */
const additionTo = (app: App, work: PupilReportRecord, attachment: Attachment): Parcel | undefined =>
  allUnsentFor(app, targetOf(app, work, attachment)).at(-1);
const useAddition = (app: App, work: PupilReportRecord, attachment: Attachment): Parcel | undefined =>
  useAllUnsent(app, targetOf(app, work, attachment)).at(-1);
/** The same of all that can be added. */
export const additionsTo = (app: App, work: PupilReportRecord): Parcel[] =>
  ATTACHMENTS.flatMap((attachment) => additionTo(app, work, attachment) ?? []);
export const useAdditions = (app: App, work: PupilReportRecord): Parcel[] =>
  [useAddition(app, work, 'voice'), useAddition(app, work, 'file')].filter((one) => one !== undefined);

export const dropAll = async (parcels: Parcel[]): Promise<void> => {
  for (const parcel of parcels) await drop(parcel);
};

/** What she has saved before stays on its way until she saves this, too. */
async function keep(app: App, work: PupilReportRecord, attachment: Attachment, made?: Work): Promise<void> {
  if (!made) return;
  const target = targetOf(app, work, attachment);
  const unsaved = allUnsentFor(app, target).filter(({ isHandedIn }) => !isHandedIn);
  await packParcel(app, made, target, { ...madeOn(work), takesSeveral: true });
  await dropAll(unsaved);
}
/** Her marks are there: from now on it goes by itself, in place of what she knows of. */
export async function release(app: App, work: PupilReportRecord, parcel: Parcel): Promise<void> {
  const { path, target } = parcel;
  const all = allUnsentFor(app, target);
  const place = all.findIndex((one) => one.path === path);
  const there = fileName(fileOf(work, attachmentOf(target)) ?? '');
  const replaces = [there, ...all.flatMap(cloudNames)].filter(Boolean);
  await note(parcel, { markedIn: work.class_id, replaces });
  await dropAll(all.slice(0, Math.max(place, 0)));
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
      changePupilWork(work.ur_id, { [`comment_${attachment}`]: theirs ? fileOf(theirs, attachment) : null });
    },
  });
}
