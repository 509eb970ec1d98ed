import type { Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import { fetchReport, type PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { unsignedAddress } from '../../media/download/storedFiles';

/** The same work as the cloud has it by now; nothing when the child has left the class. */
export async function fetchWork(
  app: App,
  { ur_id, class_id, course_id, res_id }: PupilReportRecord,
): Promise<Reply<PupilReportRecord | undefined>> {
  const reply = await fetchReport(app, { course_id, res_id }, class_id);
  return { ...reply, data: reply.data.find((one) => isSameId(one.ur_id, ur_id)) };
}

/** What a teacher gives and adds is made on the very file that she had before her: the child may hand in another. */
export interface Made {
  madeOn?: string;
}
export const madeOn = ({ project_file }: PupilReportRecord): Required<Made> => ({
  madeOn: unsignedAddress(project_file ?? ''),
});
export const isFor =
  (work: PupilReportRecord) =>
  (made: Made): boolean =>
    made.madeOn === undefined || made.madeOn === madeOn(work).madeOn;

type Address = string | null | undefined;
/** The same file may come with another signature. */
export const isSameFile = (one: Address, other: Address): boolean =>
  unsignedAddress(one ?? '') === unsignedAddress(other ?? '');

/** The work before a teacher as a newer list has it. Of another file in its place she hears when she saves. */
export function stillIn(works: PupilReportRecord[], open: PupilReportRecord): PupilReportRecord {
  const now = works.find(({ ur_id }) => isSameId(ur_id, open.ur_id));
  return now && isSameFile(now.project_file, open.project_file) ? now : open;
}
