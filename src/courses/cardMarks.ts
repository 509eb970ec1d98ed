import type { CourseItemRecord, ListedResource } from '../api/records';
import { pictures } from '../ui/pictures';

type Typed = Pick<ListedResource, 'res_type'>;
export const isHomework = ({ res_type }: Typed): boolean => res_type === 'project' || res_type === 'eval';

export interface CardMarks {
  isHot: boolean;
  /** For resources: opened before. */
  isSeen?: boolean;
  /** For resources that can be kept: kept. */
  isBookmarked?: boolean;
  /** For homework: handed in, and marked by the teacher. */
  work?: { isHandedIn: boolean; isMarked: boolean };
  /** The teacher's picture for the work. */
  award?: string;
  /** Something that was made for it is still on this device. */
  isWaiting?: boolean;
}

/** What the card of a row says about it beside its name. */
export function cardMarks(
  row: CourseItemRecord,
  bookmarks: readonly number[] = [],
  isWaiting = false,
): CardMarks {
  const isHot = row.is_hot === 'Y';
  if (row.type !== 'RESOURCE') return { isHot };
  // A tick beside something that waits would say that all is done.
  const common = { isHot, isSeen: row.is_seen === 'Y' && !isWaiting, ...(isWaiting && { isWaiting }) };
  if (!isHomework(row)) return { ...common, isBookmarked: bookmarks.includes(Number(row.ref_id)) };
  const { user_record_file, comment, icon } = row.user_log ?? {};
  const work = { isHandedIn: Boolean(user_record_file), isMarked: (comment ?? icon ?? null) !== null };
  return { ...common, work, award: icon ?? undefined };
}

export function typeIcon(row: Typed): number {
  if (!row.res_type) return pictures.iconCourse;
  return isHomework(row) ? pictures.iconProject : pictures.iconMovie;
}
