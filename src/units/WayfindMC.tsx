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
  showsScore: boolean;
}

/** The questions of a unit, one after the other. Those of the news are only there to talk about. */
export class WayfindMC extends SectionScreen<SectionParams, Question, State> {
  state: State = { ...newSection<Question>(), answers: [], isOver: false, showsScore: false };
  protected readonly logType = 'mc';
  private readonly isNews = this.params.resourceType === 'news';
  private turning?: ReturnType<typeof this.timers.after>;

  protected async fetchPages(): Promise<Reply<Question[]>> {
    const { resourceId } = this.params;
    const questions = await fetchQuiz(this.app, resourceId);
    if (questions.result !== DONE) return { ...questions, data: [] };
    const answers = this.isNews ? { ...questions, data: [] } : await fetchQuizAnswers(this.app, resourceId);
    const pages = questions.data.map((record) => {
      const question = questionIn(this.params, record, answers.data);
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
    if (score !== '0') await super.noteSeen(score);
  }
  protected onNoted(): void {
    if (!this.isNews && this.isOnTop()) this.navigation.goBack();
  }
  /** Who leaves before the score comes has earned it all the same. */
  protected onClose(): void {
    if (this.state.isOver) void this.noteSeen(`${this.score}`);
  }
  /** Another screen has cut the verdict short. */
  onReturn(): void {
    const { active, isOver } = this.state;
    const answer = this.answerTo(active);
    if (isOver || answer.stage === 'open') return;
    this.take(active, { ...answer, stage: 'shown' });
    this.goOn();
  }

  private say = (key: keyof typeof quizTexts, names?: Record<string, number>): string =>
    textOf(quizTexts, this.language, key, names);
  private answerTo = (page: number): Answer => this.state.answers[page] ?? unanswered;
  private get score(): number {
    return scoreOf(this.state.pages, this.state.answers);
  }

  protected tabOf = (question: Question, page: number): PageTab => {
    const answer = this.answerTo(page);
    const label = this.say('question', { number: page + 1 });
    if (answer.stage !== 'shown') return { icon: 'question', label, isOff: !this.isFree };
    return { icon: 'question', label, mark: isRightly(question, answer) ? 'right' : 'wrong' };
  };
  protected clipsOf = ({ clips }: Question): Clip[] => clips;
  protected clipsWithin = clipsIn;
  protected speak(): void {
    if (!this.state.isOver) super.speak();
  }
  /** Pages turn as one likes. */
  private get isFree(): boolean {
    return this.isNews || this.state.isOver;
  }
  protected frame(): Partial<SectionFrameProps> {
    return {
      canSwipe: this.isFree,
      onChoose: (page) => this.isFree && this.turnTo(page),
      emptyText: this.say('noContent'),
      color: look.color,
      ground: '#f0e8fc',
    };
  }

  private take(page: number, answer: Answer): void {
    this.hush();
    this.setState(({ answers }) => {
      const next = [...answers];
      next[page] = answer;
      return { answers: next };
    });
    const isLast = page === this.state.pages.length - 1;
    if (isLast && answer.stage === 'shown') this.complete();
  }
  /** All has been said of a question: the next one slides in. */
  private goOn = (): void => {
    const { pages, active } = this.state;
    this.timers.stop(this.turning);
    if (active === pages.length - 1) this.complete();
    else this.turning = this.timers.after(waits.nextQuestion, () => this.turnTo(active + 1));
  };
  private complete(): void {
    if (this.state.isOver) return;
    this.setState({ isOver: true });
    this.timers.after(waits.score, () => {
      this.setState({ showsScore: true });
      this.clips.play(effects.finale);
    });
  }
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
    this.setState({ showsScore: false });
    this.timers.after(waits.scoreClosed, () => void this.noteSeen(`${this.score}`));
  };
  protected drawPage(question: Question, page: number): ReactNode {
    const { pages, isOver } = this.state;
    const isLast = page === pages.length - 1;
    return (
      <QuestionPage
        question={question}
        answer={this.answerTo(page)}
        onAnswer={(answer) => this.take(page, answer)}
        onEnd={this.goOn}
        clips={this.clips}
        voice={this.params.rsLanguage}
        turn={page}
        look={look}
        confirm={this.isNews ? undefined : this.say(isLast ? 'submitAnswer' : 'goNext')}
        isOver={isOver}
        onMissing={this.remind}
      />
    );
  }
  render() {
    const { pages, showsScore } = this.state;
    return (
      <>
        {super.render()}
        {showsScore && (
          <ScoreCard
            title={this.say('score')}
            text={this.say('youGot', { score: this.score })}
            score={this.score}
            of={pages.length}
            button={this.say('iGotIt')}
            onClose={this.closeScore}
          />
        )}
      </>
    );
  }
}
