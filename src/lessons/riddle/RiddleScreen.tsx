/*
 * Loads one riddle and leads a child through at most two pages: one that asks, by question or by
 * film, and a film that explains. The record sits in the state, and items, question and title are
 * worked out from it at each reading. Loading ends in ask, which has the question read out;
 * QuestionPage then reports to take and goOn, and goOn turns to the film or clears the answer.
 * Reading out and going on share one timer, so a newer step replaces the one still waiting.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DONE } from '../../api/ask';
import type { Id, ResourceItemRecord } from '../../api/records';
import { fetchRiddle } from '../../api/resources';
import type { QuizQuestionRecord } from '../../api/series';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { shapeIn } from '../../app/layout';
import { textOf } from '../../app/pack';
import { Screen } from '../../app/Screen';
import { waits } from '../../app/waits';
import { ListState, type Progress, progressAfter } from '../../courses/ListState';
import { courseTexts } from '../../courses/texts';
import { addressOf, type Lesson, lessonLanguage } from '../../courses/voices';
import { ClipPlayer } from '../../media/ClipPlayer';
import { Pager } from '../../ui/Pager';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Spinner } from '../../ui/Spinner';
import { Ground } from '../../ui/Wide';
import { type Answer, unanswered } from '../quiz/marking';
import { QuestionPage, type QuizLook } from '../quiz/QuestionPage';
import { clipsIn, type Question, questionIn } from '../quiz/questions';
import { NookFilm } from './NookFilm';
import { type NookText, nookTexts } from './nookTexts';

const look: QuizLook = {
  color: '#7b4a2e',
  marks: { picked: '#1e9ee8', right: '#56C244', wrong: '#e02f2f' },
};

/** A question with its answers, or a film. */
type NookItem = ResourceItemRecord & QuizQuestionRecord;
interface NookRecord {
  name?: string;
  item?: NookItem[] | null;
  lang?: { lang?: string; name?: string | null }[] | null;
}
export interface RiddleParams extends Lesson {
  resourceId: Id;
}
interface State {
  progress: Progress;
  /**
   * Missing until the riddle has come, and again after a load that failed.
   */
  record?: NookRecord;
  /** 0 asks, 1 explains. */
  page: number;
  answer: Answer;
}

/** The film in which a voice is heard and its own script is read: the others are for somebody else. */
function filmIn({ lang, ...own }: NookItem, { region, rsLanguage }: Lesson): string | undefined {
  const script = lessonLanguage(region, rsLanguage);
  // Script and voice must both fit. The voice is compared in lower case, so "PUTONGHUA" fits
  // 'putonghua'.
  const version = lang?.find((one) => one.lang === script && one.vo_lang?.toLowerCase() === rsLanguage);
  return addressOf(version ?? {}) ?? addressOf(own);
}

/** A riddle with pictures, and a film about whoever it was. The riddle may be a film, too. */
export abstract class RiddleScreen<Params extends RiddleParams> extends Screen<Params, State> {
  state: State = { progress: 'busy', page: 0, answer: unanswered };
  private readonly clips = new ClipPlayer(this.app);
  private coming?: ReturnType<typeof this.timers.after>;
  /** Whether its film in full display leads out of the riddle, too. */
  protected readonly filmHasExit: boolean = true;

  /** What it is about, and who asks. */
  protected abstract drawBar(title: string): ReactNode;

  protected onMount(): void {
    this.atClose(() => this.clips.close());
    this.atClose(this.app.subscribe(() => this.isOnTop() || this.clips.stop()));
    void this.load();
  }
  /** Another screen has cut the verdict short. */
  onReturn(): void {
    // The next step starts from here as if the verdict had ended; with an open answer there is no
    // verdict to follow.
    if (this.state.answer.stage !== 'open') this.goOn();
  }
  private load = async (): Promise<void> => {
    this.setState({ progress: 'busy' });
    const reply = await fetchRiddle<NookRecord>(this.app, this.params.resourceId);
    // The screen may have closed while the reply was on its way; then no state is set and nothing
    // is spoken.
    if (this.isClosed) return;
    const record = reply.result === DONE ? reply.data : undefined;
    // ask has to wait until the state is set, since it finds its question through the record
    // there. After a failed load there is no record, so it ends at once.
    this.setState({ progress: progressAfter(this.app, reply), record }, this.ask);
  };

  private get items(): NookItem[] {
    // A third item would be dropped: each item is one page, and page is only 0 or 1.
    return (this.state.record?.item ?? []).slice(0, 2);
  }
  protected get question(): Question | undefined {
    const [first] = this.items;
    return first?.item_type === 'mc_question'
      ? questionIn(this.params, first, undefined, 'script')
      : undefined;
  }
  private get title(): string {
    const { record } = this.state;
    // An empty name counts as none: with "" in the voice's language and "Frog" on the record, the
    // title is "Frog".
    const own = record?.lang?.find(({ lang }) => lang === this.language)?.name;
    // The card that led here has told it, too.
    return own || record?.name || this.navigation.subject || '';
  }
  private get language() {
    return lessonLanguage(this.params.region, this.params.rsLanguage);
  }
  protected say = (key: NookText): string => textOf(nookTexts, this.language, key);

  /** What was to come gives way to what comes now. */
  private soon(ms: number, work: () => void): void {
    // With two timers alive, an older step could still fire after the newer one, and only the last
    // could be stopped.
    this.timers.stop(this.coming);
    this.coming = this.timers.after(ms, work);
  }
  private ask = (): void => {
    const { question } = this;
    if (!question) return;
    void this.clips.prepare(clipsIn(question));
    if (!question.clips.length) return;
    // Whether the screen is on top is looked up when the wait is over, as another may have opened
    // meanwhile.
    this.soon(waits.pageSpeaks, () => this.isOnTop() && this.clips.playFirst(question.clips));
  };
  private take = (answer: Answer): void => {
    // Cancels a reading that hasn't started yet, so the question doesn't begin to speak after the
    // child has chosen.
    this.timers.stop(this.coming);
    this.setState({ answer });
  };
  /** After the verdict comes the film; without one the riddle can be solved again. */
  private goOn = (): void => {
    const then = this.items[1] ? () => this.setState({ page: 1 }) : this.tryAgain;
    this.soon(waits.nextQuestion, then);
  };
  /**
   * It doesn't call ask, so the question comes back without being read out.
   */
  private tryAgain = (): void => this.setState({ page: 0, answer: unanswered });
  /**
   * A new voice silences the old one and clears the answer, but the page stays: on page 0 the
   * question is read out anew, on page 1 nothing is spoken from here.
   */
  protected changeVoice = (voice: VoiceLanguage): void => {
    this.timers.stop(this.coming);
    this.clips.stop();
    this.navigation.setParams({ rsLanguage: voice, voLanguage: voice });
    this.setState({ answer: unanswered }, () => this.state.page === 0 && this.ask());
  };

  private drawPage = (page: number, isInView: boolean): ReactNode => {
    const { question } = this;
    if (question && page === 0)
      return (
        <QuestionPage
          question={question}
          answer={this.state.answer}
          onAnswer={this.take}
          onEnd={this.goOn}
          clips={this.clips}
          voice={this.params.rsLanguage}
          language={this.language}
          turn={Number(this.params.resourceId)}
          look={look}
          confirm={this.say('confirm')}
        />
      );
    const other = () => this.setState({ page: 1 - page });
    // With a question only page 1 gets this far, so the way back must clear the answer as well.
    // Between two films there is no answer to clear, and turning the page is enough.
    const way = question
      ? ({ icon: 'back', title: this.say('return'), onPress: this.tryAgain } as const)
      : page === 0
        ? ({ icon: 'extend', title: this.say('seeAnswer'), onPress: other } as const)
        : ({ icon: 'question', title: this.say('seeQuestion'), onPress: other } as const);
    return (
      <NookFilm
        app={this.app}
        navigation={this.navigation}
        film={isInView ? filmIn(this.items[page], this.params) : undefined}
        color={look.color}
        hasExit={this.filmHasExit}
        way={way}
      />
    );
  };

  render() {
    const { progress, page } = this.state;
    const isAcross = shapeIn(this.app.state) === 'phoneAcross';
    // As soon as there is an item the pages are drawn. Swiping is off, so they turn only through
    // the state.
    const count = this.items.length;
    return (
      <Ground style={[styles.page, isAcross && styles.across]}>
        <Picture source={pictures.wondernookGround} style={StyleSheet.absoluteFill} />
        {this.drawBar(this.title)}
        {count ? (
          <Pager count={count} page={page} canSwipe={false} onTurn={() => undefined} draw={this.drawPage} />
        ) : (
          <View style={styles.empty}>
            {progress === 'busy' && <Spinner size={48} />}
            <ListState
              isLesson
              app={this.app}
              progress={progress}
              text={textOf(courseTexts, this.language, 'emptySection')}
              onRetry={this.load}
            />
          </View>
        )}
      </Ground>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  across: { flexDirection: 'row' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
