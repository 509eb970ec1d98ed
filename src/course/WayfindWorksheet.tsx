import { fetchWorksheets, type WorksheetRecord } from '../api/series';
import type { SectionParams } from '../courses/frame/SectionScreen';
import { PapersScreen } from './papers/PapersScreen';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindWorksheet: SectionParams;
  }
}

/** What the grades are called in Malaysia. */
const malaysian: Record<string, string> = { PN: 'N1', K1: 'N2', K2: 'K1', K3: 'K2', N1: 'N1', N2: 'N2' };

/** Worksheets by grade: pupils get those of their own. */
export class WayfindWorksheet extends PapersScreen<WorksheetRecord> {
  protected fetchPapers = () => fetchWorksheets(this.app, this.params.resourceId);
  protected labelOf = ({ grade_type }: WorksheetRecord): string =>
    (this.params.region === 'my' ? malaysian[grade_type ?? ''] : grade_type) ?? '';
  protected isFor({ grade_type }: WorksheetRecord): boolean {
    const { userAccType, gradeType } = this.params;
    const isPupil = userAccType.toLowerCase() === 'student';
    return !isPupil || grade_type?.toLowerCase() === gradeType.toLowerCase();
  }
}
