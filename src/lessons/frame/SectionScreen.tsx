import type { ReactNode } from 'react';
import { DONE, type Reply } from '../../api/ask';
import type { ReadLogType } from '../../api/readLog';
import type { Language, ResourceItemRecord } from '../../api/records';
import type { ResourceLaunchParams } from '../../app/launcher/launchParams';
import { textOf } from '../../app/pack';
import { Screen, type ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { type Progress, progressAfter } from '../../courses/ListState';
import { courseTexts } from '../../courses/texts';
import { lessonLanguage } from '../../courses/voices';
import { type Clip, ClipPlayer } from '../../media/ClipPlayer';
import { Sighting } from '../../media/Sighting';
import { ReadLogOnce } from '../../outbox/readLogs';
import { noteLearned } from './learned';
import type { PageTab } from './PageTabs';
import { PageVoice } from './PageVoice';
import { SectionFrame, type SectionFrameProps } from './SectionFrame';

/** What a lesson is opened with. */
export interface LessonParams extends ResourceLaunchParams {
  /** False where the child has yet to do it: only then it is noted. */
  sectionCompleted?: boolean;
  /** The game that follows the film of an experiment. */
  scienceSpecialGame?: ResourceItemRecord | null;
}
/** What it hands to each of its sections. */
export interface SectionParams extends LessonParams {
  /** The title above the section. */
  sectionStr: string;
}
export interface SectionState<Page> {
  progress: Progress;
  pages: Page[];
  active: number;
}
export const newSection = <Page,>(): SectionState<Page> => ({ progress: 'busy', pages: [], active: 0 });

/**
 * What every section of a lesson does: it fetches its pages, says aloud what the page in view has to say, notes once
 * that the child has seen it, and falls silent when it closes. A section says what its pages are and how they look:
 *
 *   fetchPages, tabOf, drawPage; clipsOf for those that speak; frame() for what its frame does otherwise.
 */
export abstract class SectionScreen<
  Params extends LessonParams,
  Page,
  State extends SectionState<Page> = SectionState<Page>,
> extends Screen<Params, State> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.sectionStr });

  protected readonly clips = new ClipPlayer(this.app);
  /** How the cloud calls it; without one nothing is noted. */
  protected readonly logType?: ReadLogType;
  private readonly log = new ReadLogOnce(this.app);
  protected readonly sighting = new Sighting(
    this.timers,
    () => this.noteSeen(),
    () => this.showsFilm(),
  );
  /** Its pages come while it slides in. */
  private asked?: Promise<Reply<Page[]>>;
  private readonly voice = new PageVoice(this.clips, this.timers, this.isOnTop);

  protected abstract fetchPages(): Promise<Reply<Page[]>>;
  protected abstract tabOf(page: Page, index: number): PageTab;
  protected abstract drawPage(page: Page, index: number, isInView: boolean): ReactNode;
  /** What a page says when it comes into view: the first of these that can be heard. */
  protected clipsOf?(page: Page, index: number): Clip[];
  /** All that may be heard on a page, to be fetched ahead. */
  protected clipsWithin(page: Page, index: number): Clip[] {
    return this.clipsOf?.(page, index) ?? [];
  }
  /** How its frame differs. */
  protected frame(): Partial<SectionFrameProps> {
    return {};
  }

  /** The language in which the section's own words are written. */
  protected get language(): Language {
    return lessonLanguage(this.params.region, this.params.rsLanguage);
  }

  protected onMount(): void {
    this.asked = this.fetchPages();
    this.atClose(() => this.clips.close());
    // Nothing goes on speaking under another screen.
    this.atClose(this.app.subscribe(() => this.isOnTop() || this.clips.stop()));
  }
  protected onOpen(): void {
    void this.load();
  }
  protected load = async (): Promise<void> => {
    this.setState({ progress: 'busy' } as State);
    const reply = await (this.asked ?? this.fetchPages());
    this.asked = undefined;
    if (this.isClosed) return;
    const pages = reply.result === DONE ? reply.data : [];
    const known = { pages, active: this.firstPage(pages) };
    this.setState({ progress: progressAfter(this.app, reply), ...known } as State, () => {
      if (pages.length) this.begin(pages);
    });
  };
  protected firstPage(_pages: Page[]): number {
    return 0;
  }
  /** Its content is there. */
  protected begin(pages: Page[]): void {
    this.prepare(pages);
    this.speak();
    this.sighting.begin();
  }
  /** Has all voices fetched: first those of the page in view, and there first what it says by itself. */
  private prepare(pages: Page[]): void {
    const { active } = this.state;
    const order = pages.map((_, place) => (active + place) % pages.length);
    const voices = order.flatMap((page) => [
      ...(this.clipsOf?.(pages[page], page) ?? []),
      ...this.clipsWithin(pages[page], page),
    ]);
    void this.clips.prepare(voices);
  }
  /** Whether the page in view is a film. */
  protected showsFilm(): boolean {
    return false;
  }
  /** The cloud doesn't know yet that it is done. */
  protected get isToBeNoted(): boolean {
    return this.params.sectionCompleted === false;
  }
  /** Notes once that the section is done. */
  protected async noteSeen(value?: string): Promise<void> {
    const { resourceId } = this.params;
    if (!this.logType || !this.isToBeNoted || this.log.readLogUpdated) return;
    if (!(await this.log.send({ id: resourceId, type: this.logType, value }))) return;
    noteLearned(this.app, resourceId, this.navigation.name);
    this.onNoted?.();
  }
  /** It is noted that the section is done; the screen may have closed. */
  protected onNoted?(): void;

  protected turnTo = (active: number): void => {
    if (active === this.state.active) return;
    this.clips.stop();
    this.setState({ active } as State, () => this.speak());
  };
  /** Somebody wants to hear something else. */
  protected hush(): void {
    this.voice.hush();
  }
  /** The page in view says what it has to say, once it has come to rest. */
  protected speak(): void {
    this.voice.speak(() => {
      const { pages, active } = this.state;
      const page = pages[active];
      return page && this.clipsOf?.(page, active);
    });
  }

  /** Something on the page takes the word, once it has come to rest; without clips there is silence. */
  protected sayNext = (clips: Clip[]): void => {
    this.clips.stop();
    this.voice.speak(() => clips);
  };

  /** Where the whole family may do something about it. */
  protected readonly exploration: 'WayfindSharing' | 'WayfindThinking2' = 'WayfindSharing';
  protected explore = (): void =>
    this.navigation.navigate(this.exploration, {
      ...this.params,
      sectionStr: textOf(courseTexts, this.language, 'EXPLORE'),
      sectionCompleted: false,
      fullscreen: false,
    });

  render() {
    const { progress, pages, active } = this.state;
    return (
      <SectionFrame
        app={this.app}
        progress={progress}
        tabs={pages.map((page, index) => this.tabOf(page, index))}
        active={active}
        onTurn={this.turnTo}
        draw={(index, isInView) => this.drawPage(pages[index], index, isInView)}
        onRetry={this.load}
        emptyText={say(this.app, courseTexts, 'emptySection')}
        hidesTabs={this.params.fullscreen}
        {...this.frame()}
      />
    );
  }
}
