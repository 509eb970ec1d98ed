import type { Question } from './questions';

/** How far a child is with a question. */
export interface Answer {
  /** The place of the option it has chosen. */
  picked?: number;
  /** From `given` on it can't be changed; with `shown` everybody sees what would have been right. */
  stage: 'open' | 'given' | 'shown';
}
export const unanswered: Answer = { stage: 'open' };

/** What a child sees of an option; `idle` ones step back behind the others. */
export type OptionMark = 'free' | 'picked' | 'right' | 'wrong' | 'idle';

export function optionMark({ options }: Question, { picked, stage }: Answer, place: number): OptionMark {
  const isRight = options[place]?.isRight;
  if (stage === 'shown' && isRight) return 'right';
  if (place !== picked) return picked === undefined && stage === 'open' ? 'free' : 'idle';
  if (stage === 'open') return 'picked';
  return isRight ? 'right' : 'wrong';
}

export const isRightly = ({ options }: Question, { picked = -1 }: Answer): boolean =>
  options[picked]?.isRight === true;

/** How many questions have been answered rightly. */
export const scoreOf = (questions: Question[], answers: (Answer | undefined)[]): number =>
  questions.filter((question, place) => isRightly(question, answers[place] ?? unanswered)).length;
