import { fetchGuides, type PaperRecord } from '../api/series';
import type { SectionParams } from '../lessons/frame/SectionScreen';
import { PapersScreen } from './papers/PapersScreen';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindGuide: SectionParams;
  }
}

/** How parents and teachers go through a unit with the children. */
export class WayfindGuide extends PapersScreen<PaperRecord> {
  protected fetchPapers = () => fetchGuides(this.app, this.params.resourceId);
  protected labelOf = (): string => this.params.sectionStr;
}
