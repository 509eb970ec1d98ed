/*
 * Shows questions page by page, with possible answers in a panel that slides over them. fetchPages
 * gets questions and answers in two requests and joins them into one Question per page, which
 * drawPage then draws. The panel's state is shared by all pages, while toggleAnswers moves it and
 * sees to it that the first answer is spoken once the panel has had time to open.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, NO_ANSWER, OFFLINE, type Reply } from '../api/ask';
import { fetchThoughtAnswers, fetchThoughts } from '../api/series';
import { textOf } from '../app/pack';
import { waits } from '../app/waits';
import type { PageTab } from '../courses/frame/PageTabs';
import type { SectionFrameProps } from '../courses/frame/SectionFrame';
import { newSection, type SectionParams, SectionScreen } from '../courses/frame/SectionScreen';
import { type Question, questionIn } from '../courses/quiz/questions';
import { ThinkPage } from '../courses/quiz/ThinkPage';
import { courseTexts } from '../courses/texts';
import type { Clip } from '../media/ClipPlayer';
import { Button } from '../ui/Button';
import { Reveal } from '../ui/Reveal';
import { space } from '../ui/theme';
import { AnswerPanel } from './exercise/AnswerPanel';
import { type ExerciseText, exerciseTexts } from './exercise/texts';
import { looks } from './menu/looks';

const RED = '#c23b3b';

/** Questions to talk over, with what one might say to them behind a button. */
export class WayfindThinking extends SectionScreen<SectionParams, Question> {
  state = newSection<Question>();
  protected readonly logType = 'extend';
  /** One for all pages: who looks at the answers sees them on the next page, too. */
  private readonly answers = new Reveal(() => this.forceUpdate());
  /**
   * The timer that will speak the first answer, kept so that the next press can stop it.
   */
  private answering?: ReturnType<typeof this.timers.after>;

  /**
   * The answers are asked for only after the questions have come, so a failure there ends the load
   * with no pages.
   */
  protected async fetchPages(): Promise<Reply<Question[]>> {
    const { resourceId } = this.params;
    const questions = await fetchThoughts(this.app, resourceId);
    if (questions.result !== DONE) return { ...questions, data: [] };
    const answers = await fetchThoughtAnswers(this.app, resourceId);
    // Without a connection the whole load fails, so that it can be tried again as a whole. Any
    // other failure goes on with an empty list of answers.
    if ([NO_ANSWER, OFFLINE].includes(answers.result)) return { ...answers, data: [] };
    // Questions are worth a talk without answers as well.
    const data = (questions.data ?? []).map((one) => questionIn(this.params, one, answers.data ?? []));
    // The result is that of the questions alone; failed answers do not show in it.
    return { ...questions, data };
  }
  private say = (key: ExerciseText): string => textOf(exerciseTexts, this.language, key);
  protected tabOf = (_question: Question, page: number): PageTab => ({
    icon: 'extend',
    label: `${this.say('question')}(${page + 1})`,
  });
  protected clipsOf = ({ clips }: Question): Clip[] => clips;
  /**
   * The question's clips come first, then those of each option in order: one clip and two options
   * with one each give three.
   */
  protected clipsWithin = ({ clips, options }: Question): Clip[] =>
    [{ clips }, ...options].flatMap((one) => one.clips);
  protected frame(): Partial<SectionFrameProps> {
    return { canSwipe: false, emptyText: this.say('noContent'), color: RED, ground: looks.EXTEND.ground };
  }

  /**
   * The old timer and the sound are stopped on every press, opening or closing. Otherwise a quick
   * open and close would let an answer speak after its panel has gone.
   */
  private toggleAnswers = (): void => {
    const { pages, active } = this.state;
    const isOpen = !this.answers.isOpen;
    this.answers.move(isOpen);
    this.timers.stop(this.answering);
    this.clips.stop();
    if (isOpen)
      this.answering = this.timers.after(waits.answerOpens, () => {
        // `active` is the page at the time of the press. Whoever has turned the page since then
        // hears nothing. There is a first option to play, because the button is drawn only for
        // questions that have options.
        if (this.state.active === active) this.clips.playFirst(pages[active].options[0].clips);
      });
  };
  /**
   * Stops the sound before leaving. The three values after the spread replace those of this
   * section, and the rest goes along unchanged.
   */
  private share = (): void => {
    this.clips.stop();
    this.navigation.navigate('WayfindSharing', {
      ...this.params,
      sectionStr: textOf(courseTexts, this.language, 'EXPLORE'),
      sectionCompleted: false,
      fullscreen: false,
    });
  };

  /**
   * The question takes `page` as its turn and the answers count on from there: on page 2 the
   * question has 2, the first answer 3 and the second 4. A question without options gets neither
   * panel nor answer button.
   */
  protected drawPage(question: Question, page: number) {
    const { text, picture, clips, options } = question;
    return (
      <View style={styles.page}>
        <View style={styles.page}>
          <ThinkPage
            text={text}
            picture={picture}
            color={RED}
            turn={page}
            onSpeak={() => this.clips.playFirst(clips)}
          />
          {options.length > 0 && (
            <AnswerPanel
              answers={options}
              reveal={this.answers}
              color={RED}
              turn={page + 1}
              onSpeak={(answer) => this.clips.playFirst(answer.clips)}
            />
          )}
        </View>
        <View style={styles.buttons}>
          {this.params.resourceType === 'trekway' && (
            <Button
              kind="plain"
              icon="explore"
              title={this.say('goToSharing')}
              color={RED}
              onPress={this.share}
            />
          )}
          {options.length > 0 && (
            <Button
              large
              icon={this.answers.isOpen ? 'down' : 'extend'}
              title={this.say(this.answers.isOpen ? 'hideAnswer' : 'displayAnswer')}
              color={RED}
              onPress={this.toggleAnswers}
            />
          )}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
});
