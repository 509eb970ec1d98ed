import type {
  ArticleAnswerRecord,
  ArticleDisplayRecord,
  ArticleFeedbackRecord,
  ArticleQuestionRecord,
  Id,
} from '../../api/records';

/** What a parent says of an article; 0 where nothing has been said. */
export interface Said {
  star: number;
  vote: number;
  /** By question. */
  answers: Readonly<Record<string, string>>;
}
export const nothingSaid: Said = { star: 0, vote: 0, answers: {} };

export const saidIn = (feedback?: ArticleFeedbackRecord | null): Said => ({
  star: Number(feedback?.user_star ?? 0),
  vote: Number(feedback?.user_vote ?? 0),
  answers: Object.fromEntries(
    (feedback?.user_answer_list ?? []).map(({ question_id, answer }) => [question_id, String(answer)]),
  ),
});
export const withAnswer =
  (question: Id, answer: Id) =>
  (said: Said): Said => ({ ...said, answers: { ...said.answers, [question]: String(answer) } });

interface QuizQuestion extends ArticleQuestionRecord {
  answers: ArticleAnswerRecord[];
  isAnswered: boolean;
  /** Each waits for the one before it. */
  isOpen: boolean;
}
const placeOf = ({ sort }: ArticleAnswerRecord): number => Number.parseInt(`${sort}`, 10) || 0;

export function questionsOf({ question_list, answer }: ArticleDisplayRecord, saved: Said): QuizQuestion[] {
  const isAnswered = ({ id }: ArticleQuestionRecord) => String(id) in saved.answers;
  return (question_list ?? []).map((question, place, all) => ({
    ...question,
    answers: (answer ?? [])
      .filter(({ question_id }) => String(question_id) === String(question.id))
      .sort((one, other) => placeOf(one) - placeOf(other)),
    isAnswered: isAnswered(question),
    isOpen: !isAnswered(question) && (place === 0 || isAnswered(all[place - 1])),
  }));
}

export type AnswerMark = 'free' | 'picked' | 'right' | 'wrong';
/** What would have been right shows once a question is answered. */
export function markOf(answer: ArticleAnswerRecord, { isAnswered }: QuizQuestion, picked: Said): AnswerMark {
  const isPicked = picked.answers[answer.question_id] === String(answer.id);
  if (isAnswered && answer.is_correct === 'Y') return 'right';
  if (isPicked) return isAnswered ? 'wrong' : 'picked';
  return 'free';
}
