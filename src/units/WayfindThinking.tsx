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
  private readonly isSeries = this.params.resourceType === 'trekway';
  protected readonly exploration = this.isSeries ? 'WayfindSharing' : 'WayfindThinking2';
  /** Nobody is led to an empty page. */
  private canExplore = this.isSeries;

  protected onMount(): void {
    super.onMount();
    if (!this.isSeries) void this.lookForIdeas();
  }
  private async lookForIdeas(): Promise<void> {
    this.canExplore = (await fetchIdeas(this.app, this.params)).data.length > 0;
    if (!this.isClosed) this.forceUpdate();
  }

  protected fetchPages = () => fetchThinking(this.app, this.params);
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
