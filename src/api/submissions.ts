import { ask, type Caller, identity, type Reply } from './ask';
import { recordWith } from './reading';
import type { Id, YesNo } from './records';

/** What a teacher has said to something handed in. */
export interface TeacherCommentRecord {
  star?: Id;
  comment?: string;
  icon?: string;
  comment_file?: string;
  comment_voice?: string;
  reward?: string;
  rank?: Id;
  highlight?: YesNo;
  last_update_time?: string;
}
/** What a child has handed in. */
export interface SubmissionRecord {
  id: Id;
  file: string;
  res_id?: Id;
  /** The part of an exploration that it answers. */
  section?: string;
  section_id?: Id;
  is_campaign?: YesNo;
  comment?: TeacherCommentRecord[];
}
interface Task {
  course_id?: Id;
  res_id: Id;
}
/** The child's answer to a piece of homework or to a task of the challenge station. */
export const fetchAnswer = (app: Caller, { course_id, res_id }: Task): Promise<Reply<SubmissionRecord>> => {
  const task = course_id ? { course_id, res_id } : { res_id };
  return ask(app, 'resource', '/user_record/get_by_res_id', { ...identity(app), ...task }).then(
    recordWith('id', { comment: [] }),
  );
};

/** The same for an exploration. */
export const fetchExplored = (app: Caller, { res_id }: Task): Promise<Reply<SubmissionRecord>> =>
  ask(app, 'resource', '/trek/get_user_record', { ...identity(app), res_id }).then(
    recordWith('id', { comment: [] }),
  );
