/*
 * Supplies PapersScreen with the worksheets of a resource, their grade names as labels, and the
 * rule for who gets which.
 */
import { fetchWorksheets, type WorksheetRecord } from '../api/series';
import type { SectionParams } from '../courses/frame/SectionScreen';
import { gradeName } from '../courses/grades';
import { PapersScreen } from './papers/PapersScreen';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindWorksheet: SectionParams;
  }
}

/** Worksheets by grade: pupils get those of their own. */
export class WayfindWorksheet extends PapersScreen<WorksheetRecord> {
  protected fetchPapers = () => fetchWorksheets(this.app, this.params.resourceId);
  protected labelOf = ({ grade_type }: WorksheetRecord): string =>
    gradeName(this.params.region, grade_type ?? '');
  /**
   * Anyone but a student gets them all. Case does not matter, so 'p3' matches 'P3'; a worksheet
   * without a grade matches no pupil.
   */
  protected isFor({ grade_type }: WorksheetRecord): boolean {
    const { userAccType, gradeType } = this.params;
    const isPupil = userAccType.toLowerCase() === 'student';
    return !isPupil || grade_type?.toLowerCase() === gradeType.toLowerCase();
  }
}
