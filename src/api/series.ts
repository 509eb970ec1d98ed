import { ask, type Caller, identity, type Reply } from './ask';
import type { Id, ItemContent, LanguageVariant } from './records';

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

const fetchList =
  <Row>(path: string) =>
  (app: Caller, id: Id): Promise<Reply<Row[]>> =>
    ask(app, 'resource', path, { ...identity(app), id });

/** How to go through the unit with the children. */
export const fetchGuides = fetchList<PaperRecord>('/trek/get_guide');
/** Pictures, documents and pages to teach with. */
export const fetchTeachingResources = fetchList<PaperRecord>('/trek/get_resources');
/** Pages to try things out together. */
export const fetchTeachTools = fetchList<PaperRecord>('/trek/get_teach_tools');
export const fetchWorksheets = fetchList<WorksheetRecord>('/trek/get_worksheet');
