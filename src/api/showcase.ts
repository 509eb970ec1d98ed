import { ask, type Caller, identity, type Reply } from './ask';
import { emptyAtFirst, listWith, rowsWith } from './reading';
import type { Id, Rows, SchoolClassRecord, YesNo } from './records';

export const REACTIONS = ['HEART', 'LIKE', 'FUN'] as const;
export type Reaction = (typeof REACTIONS)[number];

/** A pupil's work that a teacher has put on the wall of the class. */
export interface HighlightRecord {
  /** Of what was handed in. */
  ur_id: Id;
  name?: string | null;
  course_name?: string | null;
  cover?: string | null;
  file?: string | null;
  rank?: Id | null;
  reward?: string | null;
  /** It can be talked about. */
  is_comment?: YesNo;
  num_of_heart?: Id;
  num_of_like?: Id;
  num_of_fun?: Id;
  num_of_comment?: Id;
  /** What the user has said to it. */
  user_like?: { type: Reaction } | null;
}
export interface HighlightCommentRecord {
  id: Id;
  user_id: Id;
  name?: string;
  user_img?: string | null;
  comment?: string;
  last_update_time?: string;
}

/** Which works to see; empty fields leave nothing out. */
export interface WorkFilter {
  grade_id: Id;
  class_id: Id;
  search: string;
}
export const fetchHighlights = (
  app: Caller,
  offset: number,
  limit: number,
  filter?: WorkFilter,
): Promise<Reply<Rows<HighlightRecord>>> =>
  ask(app, 'resource', '/user_record/get_highlight_list', {
    ...identity(app),
    offset,
    limit,
    ...filter,
  })
    .then(emptyAtFirst)
    .then(rowsWith('ur_id'));

/** The classes whose works can be seen, those of other years included. */
export const fetchAllClasses = (app: Caller): Promise<Reply<SchoolClassRecord[]>> =>
  ask(app, 'resource', '/school/get_all_class_list', { ...identity(app), lang: app.state.language }).then(
    listWith('grade_id', 'class_id', 'class_name'),
  );

/** One for each person; without a kind it is taken back. */
export const sendReaction = (app: Caller, ur_id: Id, kind?: Reaction): Promise<Reply> =>
  ask(app, 'resource', '/user_record/add_like', { ...identity(app), ur_id, type: kind ?? '' });

const MOST_COMMENTS = 9999;
const askAboutComments = (app: Caller, what: string, fields: Record<string, Id>) =>
  ask(app, 'resource', `/user_record_highlight_comment/${what}`, { ...identity(app), ...fields });

export const fetchWorkComments = (app: Caller, ur_id: Id): Promise<Reply<Rows<HighlightCommentRecord>>> =>
  askAboutComments(app, 'get_list', { ur_id, offset: 0, limit: MOST_COMMENTS })
    .then(emptyAtFirst)
    .then(rowsWith('id', 'user_id'));
export const addWorkComment = (app: Caller, ur_id: Id, comment: string) =>
  askAboutComments(app, 'add', { ur_id, comment });
export const updateWorkComment = (app: Caller, id: Id, comment: string) =>
  askAboutComments(app, 'update', { id, comment });
export const deleteWorkComment = (app: Caller, id: Id) => askAboutComments(app, 'delete', { id });
