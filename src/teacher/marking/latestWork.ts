import { isSameId } from '../../api/ids';
import type { PupilReportRecord } from '../../api/marking';
import { unsignedAddress } from '../../media/download/storedFiles';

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
