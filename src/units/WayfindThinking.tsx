/*
 * Shows questions to talk over, each with its answers behind a button, and a way on to the
 * family's exploration where there is one. Questions and ideas are asked for side by side, and the
 * questions don't wait for the ideas. A unit of the series has its way on from the start. For
 * another unit `catchUp` decides, and until it has a usable reply the button stays away and the
 * question remains open.
 */
import { isOutage, type Reply } from '../api/ask';
import { textOf } from '../app/pack';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../lessons/frame/SectionFrame';
import { newSection, type SectionParams, SectionScreen } from '../lessons/frame/SectionScreen';
import { fetchThinking } from '../lessons/quiz/fetchThinking';
import { clipsIn, type Question } from '../lessons/quiz/questions';
import type { Clip } from '../media/ClipPlayer';
import { Button } from '../ui/Button';
import { TalkPage } from './exercise/TalkPage';
import { type ExerciseText, exerciseTexts } from './exercise/texts';
import { looks } from './menu/looks';
import { fetchIdeas } from './sharing/activities';

const RED = '#c23b3b';

/** Questions to talk over, with what one might say to them behind a button. */
export class WayfindThinking extends SectionScreen<SectionParams, Question> {
  state = newSection<Question>();
  protected readonly logType = 'extend';
  /**
   * Must stand before `exploration` and `canExplore`, whose initialisers read it: fields are set
   * from top to bottom.
   */
  private readonly isSeries = this.params.resourceType === 'trekway';
  protected readonly exploration = this.isSeries ? 'WayfindSharing' : 'WayfindThinking2';
  /** Nobody is led to an empty page; nothing while nobody knows whether it is one. */
  private canExplore?: boolean = this.isSeries || undefined;

  protected fetchPages = () => {
    // Not awaited, so slow or failed ideas can't hold up the questions.
    void this.catchUp();
    return fetchThinking(this.app, this.params);
  };
  protected catchUp = async (): Promise<Reply | undefined> => {
    // Once the matter is settled, either way, no further request is made.
    if (this.canExplore !== undefined) return undefined;
    const ideas = await this.latest(fetchIdeas(this.app, this.params));
    // `canExplore` stays undefined here, so a later call asks again. The reply is handed back,
    // which tells the caller that it isn't settled.
    if (!ideas || isOutage(ideas)) return ideas;
    // One idea is enough for the button; an empty list settles on false. The field isn't part of
    // the state, so the screen must be told to draw again.
    this.canExplore = ideas.data.length > 0;
    this.forceUpdate();
    return undefined;
  };
  private say = (key: ExerciseText): string => textOf(exerciseTexts, this.language, key);
  protected tabOf = (_question: Question, page: number): PageTab => ({
    icon: 'extend',
    label: textOf(exerciseTexts, this.language, 'question', { number: page + 1 }),
  });
  protected clipsOf = ({ clips }: Question): Clip[] => clips;
  protected clipsWithin = clipsIn;
  protected frame(): Partial<SectionFrameProps> {
    return { canSwipe: false, emptyText: this.say('noContent'), color: RED, ground: looks.EXTEND.ground };
  }

  /**
   * The button is drawn when `canExplore` is true; false and undefined both leave it out. `turn`
   * is the page counted from 0, while the tab's label counts from 1.
   */
  protected drawPage(question: Question, page: number, isInView: boolean) {
    return (
      <TalkPage
        question={question}
        isInView={isInView}
        onSpeak={(clips) => this.clips.playFirst(clips)}
        onToggle={this.sayNext}
        color={RED}
        language={this.language}
        turn={page}
      >
        {this.canExplore && (
          <Button
            kind="plain"
            icon="explore"
            title={this.say('goToSharing')}
            color={RED}
            onPress={this.explore}
            style={{ flexShrink: 1 }}
          />
        )}
      </TalkPage>
    );
  }
}
