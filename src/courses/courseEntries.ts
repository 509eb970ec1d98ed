import type { CourseItemRecord } from '../api/records';
import type { CourseFilter } from '../app/courseFilter';
import { buildSectionProgress, type Sections } from './sections';

/** A row of a course list as the screens hold it. */
export interface CourseListEntry {
  rawData: CourseItemRecord;
  /** Only resources of the series have sections. */
  sectionData?: Sections;
}

export type CourseStatus = Exclude<CourseFilter, 'all'>;
export type StatusCounts = Record<CourseStatus, number>;
export const noCounts: StatusCounts = { inProgress: 0, coming: 0, finished: 0 };
const STATUS: Partial<Record<string, CourseStatus>> = {
  PROGRESS: 'inProgress',
  SOON: 'coming',
  FINISH: 'finished',
};

export const courseStatus = ({ publish_status }: CourseItemRecord): CourseStatus | undefined =>
  STATUS[publish_status ?? ''];

/** What shows counts. */
export function countStatuses(entries: CourseListEntry[]): StatusCounts {
  const counts = { ...noCounts };
  for (const { rawData } of entries) {
    const status = courseStatus(rawData);
    if (status) counts[status]++;
  }
  return counts;
}

/** Pupils see what they can open: no resource without an id, no empty course, no task of the second kind. */
function isForPupil({ type, ref_id, res_type, item_count, display_id }: CourseItemRecord): boolean {
  if (type === 'COURSE') return Number(item_count) > 0 && Boolean(display_id);
  return type === 'RESOURCE' && Boolean(ref_id) && res_type !== 'project2';
}
/** What the home shows of a list, by the type of the account. */
export const isAdmitted =
  (accountType = '') =>
  (row: CourseItemRecord): boolean =>
    accountType === 'PARENT' || (accountType === 'STUDENT' && isForPupil(row));

/** Courses without content are there for teachers only. */
export function toEntries(rows: CourseItemRecord[], isTeacher: boolean): CourseListEntry[] {
  const hasContent = ({ item_list }: CourseItemRecord) => Array.isArray(item_list) && item_list.length > 0;
  return rows
    .filter((row) => row.type === 'RESOURCE' || (row.type === 'COURSE' && (isTeacher || hasContent(row))))
    .map((rawData) =>
      rawData.res_type === 'trekway'
        ? { rawData, sectionData: buildSectionProgress(rawData.user_log) }
        : { rawData },
    );
}
