/*
 * Lists the worksheets of a resource on the shared screen for papers, which gets from here the
 * fetch, the label and the test of whom a sheet is for; both label and test go by the grade of the
 * record.
 */
import { fetchWorksheets, type WorksheetRecord } from '../api/series';
import { gradeName, isForReader } from '../courses/grades';
import type { SectionParams } from '../lessons/frame/SectionScreen';
import { pictures } from '../ui/pictures';
import { PapersScreen } from './papers/PapersScreen';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindWorksheet: SectionParams;
  }
}

/** Worksheets by grade. */
export class WayfindWorksheet extends PapersScreen<WorksheetRecord> {
  protected readonly friend = pictures.dogHappy;
  protected readonly purpose = 'forWorksheets';
  protected fetchPapers = () => fetchWorksheets(this.app, this.params.resourceId);
  protected labelOf = ({ grade_type }: WorksheetRecord): string =>
    gradeName(this.params.region, grade_type ?? '');
  /**
   * A sheet without a grade is tested with an empty string, just as it is labelled.
   */
  protected isFor = ({ grade_type }: WorksheetRecord): boolean => isForReader(this.params, grade_type ?? '');
}
