import { ask, type Caller, identity, type Reply } from './ask';
import { listWith, recordWith } from './reading';
import type { Id, ItemContent, LanguageVariant, VoiceClip, YesNo } from './records';

/** Something for parents and teachers that belongs to a unit; each language version has the same fields. */
export interface PaperRecord extends ItemContent {
  id?: Id;
  type?: string | null;
  lang?: (LanguageVariant & ItemContent)[] | null;
}
export interface WorksheetRecord extends PaperRecord {
  /** "PN", "K1", "K2" or "K3". */
  grade_type?: string | null;
}

/** Something that is shown and said in several languages. */
export interface SpokenRecord extends ItemContent {
  id?: Id;
  lang?: readonly (LanguageVariant & ItemContent)[] | null;
  sound?: readonly VoiceClip[] | null;
}
export interface WordRecord extends SpokenRecord {
  sort?: Id;
}
/** An option of a quiz, or what one might say to a question. */
export interface QuizAnswerRecord extends SpokenRecord {
  question_id?: Id;
  is_correct?: YesNo;
}
export interface QuizQuestionRecord extends SpokenRecord {
  /** Where they don't come in a list of their own. */
  answer?: QuizAnswerRecord[] | null;
}
/** Picture books by grade, each as films and as documents. */
export type StorybookPackage = Partial<
  Record<string, { video?: SpokenRecord[] | null; document?: SpokenRecord[] | null }>
>;
/** Where they stand in what is told of a resource. */
export interface WithBooks {
  resource?: { package?: StorybookPackage | null } | null;
}

const fetchList =
  <Row>(path: string) =>
  (app: Caller, id: Id): Promise<Reply<Row[]>> =>
    ask(app, 'resource', path, { ...identity(app), id }).then(listWith());

/** How to go through the unit with the children. */
export const fetchGuides = fetchList<PaperRecord>('/trek/get_guide');
/** Pictures, documents and pages to teach with. */
export const fetchTeachingResources = fetchList<PaperRecord>('/trek/get_resources');
/** Pages to try things out together. */
export const fetchTeachTools = fetchList<PaperRecord>('/trek/get_teach_tools');
export const fetchWorksheets = fetchList<WorksheetRecord>('/trek/get_worksheet');

export const fetchWords = fetchList<WordRecord>('/trek/get_vocab');
export const fetchQuiz = fetchList<QuizQuestionRecord>('/trek/get_mc_question');
/** Those to all questions of the quiz. */
export const fetchQuizAnswers = fetchList<QuizAnswerRecord>('/trek/get_mc_answer');
export const fetchThoughts = fetchList<QuizQuestionRecord>('/trek/get_extend_question');
export const fetchThoughtAnswers = fetchList<QuizAnswerRecord>('/trek/get_extend_answer');
export const fetchBooks = (app: Caller, id: Id): Promise<Reply<WithBooks>> =>
  ask(app, 'resource', '/trek/get_storybook', { ...identity(app), id }).then(recordWith());
