/*
 * Shows the teaching tools of one resource as the pages of a section, each a web page in a game
 * viewer. The records come from the server by the resource id in the params; for each one drawn,
 * the region and voice of the lesson decide which of its files is the address. Closing the game
 * leaves the whole section, not just that page.
 */
import { fetchTeachTools, type PaperRecord } from '../api/series';
import { textOf } from '../app/pack';
import { fileFor } from '../courses/voices';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../lessons/frame/SectionFrame';
import { newSection, type SectionParams, SectionScreen } from '../lessons/frame/SectionScreen';
import { GamePage } from '../media/viewers/GamePage';
import { WidePage } from '../media/viewers/WidePage';
import { paperTexts } from './papers/texts';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindTool: SectionParams;
  }
}

/** Pages to try things out together; only the one in view is there, and begins anew each time. */
export class WayfindTool extends SectionScreen<SectionParams, PaperRecord> {
  state = newSection<PaperRecord>();

  protected fetchPages = () => fetchTeachTools(this.app, this.params.resourceId);
  /**
   * The record isn't looked at, so tabs of different tools carry the same icon and label.
   */
  protected tabOf = (): PageTab => ({ icon: 'game', label: textOf(paperTexts, this.language, 'game') });
  protected frame = (): Partial<SectionFrameProps> => ({
    // Fingers belong to the page.
    canSwipe: false,
    color: 'rgb(112,53,39)',
    emptyText: textOf(paperTexts, this.language, 'noContent'),
  });
  protected drawPage(tool: PaperRecord, _place: number, isInView: boolean) {
    const { region, rsLanguage } = this.params;
    const url = fileFor(tool, region, rsLanguage, 'vo_lang');
    // Null unmounts the viewer, and the page loaded in it goes too.
    if (!isInView) return null;
    return (
      <WidePage app={this.app} navigation={this.navigation}>
        <GamePage app={this.app} game={{ url }} onClose={this.navigation.goBack} />
      </WidePage>
    );
  }
}
