import { DONE, isOutage, type Reply } from '../../api/ask';
import type { Id } from '../../api/records';
import { fetchThoughtAnswers, fetchThoughts } from '../../api/series';
import type { App } from '../../app/App';
import type { Lesson } from '../../courses/voices';
import { type Question, questionIn } from './questions';

/** The questions of a unit to talk over. They are worth a talk without answers as well. */
export async function fetchThinking(
  app: App,
  lesson: Lesson & { resourceId: Id },
): Promise<Reply<Question[]>> {
  const questions = await fetchThoughts(app, lesson.resourceId);
  if (questions.result !== DONE) return { ...questions, data: [] };
  const answers = await fetchThoughtAnswers(app, lesson.resourceId);
  if (isOutage(answers)) return { ...answers, data: [] };
  return {
    ...questions,
    data: questions.data.map((one) => questionIn(lesson, one, answers.data)),
  };
}
