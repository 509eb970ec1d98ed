/*
 * Leads through a unit's questions on top of SectionScreen. An answer goes through take into the
 * state, and when its verdict has been spoken or cut short, goOn sets one timer, for the next
 * question or for the score card. Closing the card sends the score, and once that is noted the
 * screen goes back. News takes a shorter way: no answers are fetched, pages turn freely, and the
 * section is noted as soon as it begins.
 */
import type { ReactNode } from 'react';
import { DONE, type Reply } from '../api/ask';
import { fetchQuiz, fetchQuizAnswers } from '../api/series';
import { textOf } from '../app/pack';
import { askInWords } from '../app/talk';
import { waits } from '../app/waits';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../lessons/frame/SectionFrame';
import {
  newSection,
  type SectionParams,
  SectionScreen,
  type SectionState,
} from '../lessons/frame/SectionScreen';
import { type Answer, isRightly, scoreOf, unanswered } from '../lessons/quiz/marking';
import { QuestionPage, type QuizLook } from '../lessons/quiz/QuestionPage';
import { clipsIn, fewOf, type Question, questionIn } from '../lessons/quiz/questions';
import { ScoreCard } from '../lessons/quiz/ScoreCard';
import { quizTexts } from '../lessons/quiz/texts';
import type { Clip } from '../media/ClipPlayer';
import { effects } from '../ui/sounds';
import { colors } from '../ui/theme';

const look: QuizLook = {
  color: '#7a45d1',
  marks: { picked: colors.green, right: '#367ced', wrong: '#db344d' },
};

interface State extends SectionState<Question> {
  /** By the page of their question. */
  answers: Answer[];
  /** All questions have been answered: now one may look at them again. */
  isOver: boolean;
  /** It comes once. */
  score: 'toCome' | 'shown' | 'seen';
}

/** The questions of a unit, one after the other. Those of the news are only there to talk about. */
export class WayfindMC extends SectionScreen<SectionParams, Question, State> {
  state: State = { ...newSection<Question>(), answers: [], isOver: false, score: 'toCome' };
  protected readonly logType = 'mc';
  /**
   * Read once when the screen is made; a later change of the params doesn't reach it.
   */
  private readonly isNews = this.params.resourceType === 'news';
  /**
   * The one step that is pending, either the next question or the score. goOn stops it before it
   * sets another.
   */
  private coming?: ReturnType<typeof this.timers.after>;

  protected async fetchPages(): Promise<Reply<Question[]>> {
    const { resourceId } = this.params;
    const questions = await fetchQuiz(this.app, resourceId);
    if (questions.result !== DONE) return { ...questions, data: [] };
    // News borrows the questions' own result with no answers, so the code below needs no second
    // path. Otherwise the answers' result decides: if they fail, the whole load counts as failed.
    const answers = this.isNews ? { ...questions, data: [] } : await fetchQuizAnswers(this.app, resourceId);
    const pages = questions.data.map((record) => {
      const question = questionIn(this.params, record, answers.data);
      // Cut down once, at loading, so that drawing and marking work on the same options.
      return { ...question, options: fewOf(question.options) };
    });
    return { result: answers.result, data: pages };
  }
  protected begin(pages: Question[]): void {
    super.begin(pages);
    if (this.isNews) void this.noteSeen();
  }
  /** What is new is counted as often as it is talked about. */
  protected get isToBeNoted(): boolean {
    return this.isNews || super.isToBeNoted;
  }
  /** To have looked at a quiz is not enough: it counts with its score. */
  protected async noteSeen(score = this.isNews ? '1' : '0'): Promise<void> {
    // A call without a score means '0' in a quiz and ends here, so merely looking at it isn't
    // noted. A finished quiz without a right answer ends here too.
    if (score !== '0') await super.noteSeen(score);
  }
  protected onNoted(): void {
    // Noting can also come from onClose, when the screen is already left; going back then would
    // close the one below.
    if (!this.isNews && this.isOnTop()) this.navigation.goBack();
  }
  /** Who leaves before the score comes has earned it all the same. */
  protected onClose(): void {
    if (this.state.isOver) void this.noteSeen(`${this.points}`);
  }
  /** Another screen has cut the verdict short. */
  onReturn(): void {
    const { active, isOver } = this.state;
    const answer = this.answerTo(active);
    // Three cases: a question still open is left as it is; one given but cut short is marked as
    // shown and passed; a finished quiz takes up the wait for its score again.
    if (!isOver && answer.stage === 'open') return;
    if (!isOver) this.take(active, { ...answer, stage: 'shown' });
    this.goOn();
  }

  private say = (key: keyof typeof quizTexts, names?: Record<string, number>): string =>
    textOf(quizTexts, this.language, key, names);
  /**
   * The list has gaps for questions not yet answered, so a missing entry reads as unanswered.
   */
  private answerTo = (page: number): Answer => this.state.answers[page] ?? unanswered;
  private get points(): number {
    return scoreOf(this.state.pages, this.state.answers);
  }

  protected tabOf = (question: Question, page: number): PageTab => {
    const answer = this.answerTo(page);
    const label = this.say('question', { number: page + 1 });
    // No mark before the verdict is out, or the tab would give it away. Until then the tab is off
    // unless pages turn freely. Page 0 is labelled with number 1.
    if (answer.stage !== 'shown') return { icon: 'question', label, isOff: !this.isFree };
    const mark = isRightly(question, answer) ? 'right' : 'wrong';
    return { icon: 'question', label, mark, said: `${label}, ${this.say(mark)}` };
  };
  protected clipsOf = ({ clips }: Question): Clip[] => clips;
  protected clipsWithin = clipsIn;
  protected speak(): void {
    // Once the quiz is over, looking back at a question doesn't read it out again.
    if (!this.state.isOver) super.speak();
  }
  /** Pages turn as one likes. */
  private get isFree(): boolean {
    return this.isNews || this.state.isOver;
  }
  protected frame(): Partial<SectionFrameProps> {
    return {
      canSwipe: this.isFree,
      onTurn: this.turnFreely,
      onChoose: (page) => this.isFree && this.turnFreely(page),
      emptyText: this.say('noContent'),
      color: look.color,
      ground: '#f0e8fc',
    };
  }

  /** Whoever looks at another question has heard enough of the last one. */
  private turnFreely = (page: number): void => {
    // Choosing the page already in view changes nothing, so it neither interrupts the verdict nor
    // starts the wait for the score.
    if (page === this.state.active) return;
    this.turnTo(page);
    if (this.state.isOver) this.goOn();
  };

  private take(page: number, answer: Answer): void {
    // Silences what is being said before the answer changes, so that the old words don't run into
    // the new stage.
    this.hush();
    this.setState(({ pages, answers, isOver }) => {
      const next = [...answers];
      next[page] = answer;
      // Of two questions, showing the verdict on page 1 ends the quiz, showing it on page 0
      // doesn't. Once over it stays over.
      return { answers: next, isOver: isOver || (page === pages.length - 1 && answer.stage === 'shown') };
    });
  }
  /** All has been said of a question, or that was cut short: the next one slides in, or the score comes. */
  private goOn = (): void => {
    const { pages, active, isOver, score } = this.state;
    // Called twice in a row, this restarts the wait instead of turning two pages.
    this.timers.stop(this.coming);
    if (!isOver && active < pages.length - 1)
      this.coming = this.timers.after(waits.nextQuestion, () => this.turnTo(active + 1));
    else if (score === 'toCome') {
      // Set here as well, as the last page may be passed without take having ended the quiz. After
      // the card has come once, neither branch applies and nothing more happens.
      this.setState({ isOver: true });
      this.coming = this.timers.after(waits.score, this.showScore);
    }
  };
  private showScore = (): void => {
    // It comes once the quiz is in view again.
    if (!this.isOnTop()) return;
    // If the screen was covered, the score is still 'toCome', and that is what lets onReturn start
    // the wait again.
    this.setState({ score: 'shown' });
    this.clips.play(effects.finale);
  };
  private remind = (): Promise<unknown> =>
    askInWords(
      this.app,
      quizTexts,
      this.say('kindReminder'),
      this.say('pickAnswer'),
      ['iGotIt'],
      this.language,
    );
  private closeScore = (): void => {
    // Hides the card first; the score is sent after a wait, and onNoted then leaves the screen.
    this.setState({ score: 'seen' });
    this.timers.after(waits.scoreClosed, () => void this.noteSeen(`${this.points}`));
  };
  protected drawPage(question: Question, page: number): ReactNode {
    const { pages, isOver } = this.state;
    // Only changes the button's name. News has no button at all, as there is nothing to confirm.
    const isLast = page === pages.length - 1;
    return (
      <QuestionPage
        question={question}
        answer={this.answerTo(page)}
        onAnswer={(answer) => this.take(page, answer)}
        onEnd={this.goOn}
        clips={this.clips}
        voice={this.params.rsLanguage}
        language={this.language}
        turn={page}
        look={look}
        confirm={this.isNews ? undefined : this.say(isLast ? 'submitAnswer' : 'goNext')}
        isOver={isOver}
        onMissing={this.remind}
      />
    );
  }
  render() {
    const { pages, score } = this.state;
    return (
      <>
        {super.render()}
        {score === 'shown' && (
          <ScoreCard
            title={this.say('score')}
            text={this.say('youGot', { score: this.points })}
            score={this.points}
            of={pages.length}
            button={this.say('iGotIt')}
            onClose={this.closeScore}
          />
        )}
      </>
    );
  }
}
