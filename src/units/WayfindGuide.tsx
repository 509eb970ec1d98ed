/*
 * Shows the guides of a unit as papers; `PapersScreen` does the work and gets from here what to
 * fetch and how to present it.
 */
import { fetchGuides, type PaperRecord } from '../api/series';
import type { SectionParams } from '../lessons/frame/SectionScreen';
import { pictures } from '../ui/pictures';
import { PapersScreen } from './papers/PapersScreen';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindGuide: SectionParams;
  }
}

/** How parents and teachers go through a unit with the children. */
export class WayfindGuide extends PapersScreen<PaperRecord> {
  protected readonly friend = pictures.extras.guide;
  protected readonly purpose = 'forGuide';
  protected fetchPapers = () => fetchGuides(this.app, this.params.resourceId);
  /**
   * Doesn't look at the paper: each one bears the title of the section.
   */
  protected labelOf = (): string => this.params.sectionStr;
}
