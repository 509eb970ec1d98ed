import { DONE, isOutage, type Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { Id, ResourceItemRecord } from '../../api/records';
import { fetchResourceItems, fetchSeries } from '../../api/resources';
import { fetchWorksheets, type WorksheetRecord } from '../../api/series';
import type { SubmissionRecord } from '../../api/submissions';
import type { App } from '../../app/App';
import { isForReader } from '../../courses/grades';
import { fileFor } from '../../courses/voices';
import type { LessonParams } from '../../lessons/frame/SectionScreen';
import { fetchThinking } from '../../lessons/quiz/fetchThinking';
import { cardIn, type Question } from '../../lessons/quiz/questions';

/** A sheet of paper to do something on. */
export interface Worksheet {
  id?: Id;
  type: string;
  grade: string;
  address: string;
}
/** Something that a family can do together: an idea, a question to talk over, or one of the worksheets. */
export type Activity =
  { kind: 'thinking' | 'brainstorm'; question: Question } | { kind: 'worksheet'; sheets: Worksheet[] };

/** All that a unit suggests, in the family's language. */
export async function fetchActivities(app: App, lesson: LessonParams): Promise<Reply<Activity[]>> {
  const { resourceId } = lesson;
  const [items, questions, papers] = await Promise.all([
    fetchResourceItems(app, resourceId),
    fetchThinking(app, lesson),
    fetchWorksheets(app, resourceId),
  ]);
  const outage = [items, questions, papers].find(isOutage);
  if (outage) return { result: outage.result, data: [] };

  const ideas = items.data.filter((item) => item.is_explore === 'Y');
  const sheets = papers.data.flatMap((paper) => sheetIn(lesson, paper));
  const activities: Activity[] = [
    ...ideasIn(lesson, ideas),
    ...questions.data.map((question) => ({ kind: 'brainstorm' as const, question })),
    ...(sheets.length ? [{ kind: 'worksheet' as const, sheets }] : []),
  ];
  return { result: DONE, data: activities };
}
/** The ideas alone, all that a unit without an exploration suggests. */
export async function fetchIdeas(app: App, lesson: LessonParams): Promise<Reply<Activity[]>> {
  const { result, data } = await fetchSeries(app, lesson.resourceId, false);
  return { result, data: ideasIn(lesson, data?.item ?? []) };
}
const ideasIn = (lesson: LessonParams, items: ResourceItemRecord[]): Activity[] =>
  items
    .filter(({ item_type }) => item_type === 'multi')
    .map((item) => ({ kind: 'thinking', question: cardIn(lesson, item) }));

function sheetIn(lesson: LessonParams, paper: WorksheetRecord): Worksheet[] {
  const { id, type, grade_type } = paper;
  const grade = grade_type ?? '';
  const address = fileFor(paper, lesson.region, lesson.rsLanguage, 'lang');
  return address && isForReader(lesson, grade) ? [{ id, type: type ?? '', grade, address }] : [];
}

/** What the cloud calls the part of a unit to which an answer belongs. */
const SECTIONS = { thinking: 'THINK', brainstorm: 'EXTEND', worksheet: 'WORKSHEET' } as const;
export interface AnswerPlace {
  section: (typeof SECTIONS)[Activity['kind']];
  section_id: Id;
}
/** Each activity has one, and each worksheet its own. */
export function answerPlaces(activity: Activity): AnswerPlace[] {
  const ids = activity.kind === 'worksheet' ? activity.sheets : [activity.question];
  return ids.map(({ id = 0 }) => ({ section: SECTIONS[activity.kind], section_id: id }));
}

/** The page to which an answer belongs; the first one where there is none, or its page has gone. */
export const pageOf = (activities: Activity[], answer?: SubmissionRecord): number =>
  Math.max(
    0,
    activities.findIndex((activity) => answerPlaces(activity).some((place) => isAt(place, answer))),
  );
export const isAt = ({ section, section_id }: AnswerPlace, answer?: SubmissionRecord): boolean =>
  answer?.section === section && isSameId(answer.section_id, section_id);
