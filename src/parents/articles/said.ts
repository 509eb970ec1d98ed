import { isSameId } from '../../api/ids';
import type {
  ArticleAnswerRecord,
  ArticleDisplayRecord,
  ArticleFeedbackRecord,
  ArticleQuestionRecord,
} from '../../api/records';

/** What a parent says of an article: its stars, its vote, and the answers by the ids of their questions. */
export type Said = Readonly<Partial<Record<string, string>>>;

export function saidIn(feedback?: ArticleFeedbackRecord | null): Said {
  const { user_star: star, user_vote: vote, user_answer_list } = feedback ?? {};
  const answers = (user_answer_list ?? []).map(({ question_id, answer }) => [question_id, String(answer)]);
  return {
    ...(Number(star) > 0 && { star: String(star) }),
    ...(Number(vote) > 0 && { vote: String(vote) }),
    ...Object.fromEntries(answers),
  };
}

/** The article once that has been said of it, too. Each thing is said once: what stands there holds. */
export function withSaid(article: ArticleDisplayRecord, about: string, value: string): ArticleDisplayRecord {
  const info = article.other_info ?? {};
  if (about in saidIn(info)) return article;
  const said = (more: ArticleFeedbackRecord) => ({ ...article, other_info: { ...info, ...more } });
  if (about === 'star') return said({ user_star: value });
  if (about !== 'vote')
    return said({
      user_answer_list: [...(info.user_answer_list ?? []), { question_id: about, answer: value }],
    });
  const vote = [...(info.vote ?? [])];
  const place = Number(value) - 1;
  vote[place] = Number(vote[place] ?? 0) + 1;
  return said({ user_vote: value, vote });
}

interface QuizQuestion extends ArticleQuestionRecord {
  answers: ArticleAnswerRecord[];
  isAnswered: boolean;
  /** Each waits for the one before it. */
  isOpen: boolean;
}
const placeOf = ({ sort }: ArticleAnswerRecord): number => Number.parseInt(`${sort}`, 10) || 0;

export function questionsOf({ question_list, answer }: ArticleDisplayRecord, saved: Said): QuizQuestion[] {
  const isAnswered = ({ id }: ArticleQuestionRecord) => String(id) in saved;
  return (question_list ?? []).map((question, place, all) => ({
    ...question,
    answers: (answer ?? [])
      .filter(({ question_id }) => isSameId(question_id, question.id))
      .sort((one, other) => placeOf(one) - placeOf(other)),
    isAnswered: isAnswered(question),
    isOpen: !isAnswered(question) && (place === 0 || isAnswered(all[place - 1])),
  }));
}

export type AnswerMark = 'free' | 'picked' | 'right' | 'wrong';
/** What would have been right shows once a question is answered. */
export function answerMark(
  answer: ArticleAnswerRecord,
  { isAnswered }: QuizQuestion,
  picked: Said,
): AnswerMark {
  const isPicked = picked[answer.question_id] === String(answer.id);
  if (isAnswered && answer.is_correct === 'Y') return 'right';
  if (isPicked) return isAnswered ? 'wrong' : 'picked';
  return 'free';
}
