import { ask, audience, type Caller, identity, merchantIdOf, type Reply } from './ask';
import { isSameId } from './ids';
import { listWith } from './reading';
import type { Id, YesNo } from './records';
import type { UploadTarget } from './upload';

/** A pupil, with what was handed in for a piece of homework and what the teacher has said to it. */
export interface PupilReportRecord {
  /** Of what was handed in. */
  ur_id: Id;
  res_id: Id;
  course_id: Id;
  class_id: Id;
  name: string;
  /** Nothing has been handed in without it. */
  project_file?: string | null;
  cover?: string | null;
  /** The picture of the award. */
  icon?: string | null;
  /** From 1 to 4. */
  star?: Id | null;
  comment?: string | null;
  comment_file?: string | null;
  comment_voice?: string | null;
  highlight?: YesNo | null;
  is_comment?: YesNo | null;
  /** From 1 to 3. */
  rank?: Id | null;
  reward?: string | null;
  /** As 2024-03-05 09:07. */
  publish_time?: string | null;
  end_time?: string | null;
  comment_last_update_time?: string | null;
}
/** Homework is known by its course and its resource. */
export interface Homework {
  course_id: Id;
  res_id: Id;
}

export const fetchReport = (
  app: Caller,
  homework: Homework,
  class_id: Id,
): Promise<Reply<PupilReportRecord[]>> =>
  ask(app, 'resource', '/resource_log/get_user_report', {
    ...identity(app),
    ...audience(app),
    class_id,
    ...homework,
  }).then(listWith());

type Place = Pick<PupilReportRecord, 'ur_id' | 'class_id' | 'course_id' | 'res_id'>;
/** One work as the cloud has it by now; nothing when the child has left the class. */
export async function fetchWork(
  app: Caller,
  { ur_id, class_id, course_id, res_id }: Place,
): Promise<Reply<PupilReportRecord | undefined>> {
  const reply = await fetchReport(app, { course_id, res_id }, class_id);
  return { ...reply, data: reply.data.find((one) => isSameId(one.ur_id, ur_id)) };
}

/** What a teacher gives and says, as the service takes it. */
export interface MarksForm {
  star: Id;
  comment: string;
  highlight: YesNo;
  is_comment: YesNo;
  rank: Id;
  reward: string;
  publish_time: string;
  end_time: string;
}
export const sendMarks = (app: Caller, ur_id: Id, marks: MarksForm): Promise<Reply> =>
  ask(app, 'resource', '/user_record_comment/add', {
    ...identity(app),
    ...audience(app),
    ur_id,
    ...marks,
    app_type: 'ZOA_APP',
  });

/** What a teacher adds to the words. */
export type Attachment = 'voice' | 'file';
/** The address of what the cloud has. */
export const fileOf = (work: PupilReportRecord, attachment: Attachment): string | null | undefined =>
  work[`comment_${attachment}`];
export const attachmentOf = ({ kind }: UploadTarget): Attachment =>
  kind === 'user_record_comment/voice' ? 'voice' : 'file';
export const deleteAttachment = (app: Caller, ur_id: Id, action: Attachment): Promise<Reply> =>
  ask(app, 'resource', '/user_record_comment/delete_file', { ...school(app), ur_id, action });

const school = (app: Caller) => ({
  ...identity(app),
  merchant_id: merchantIdOf(app.state.asyncStorage),
});

/** Whether families see the works of each other. */
export async function fetchIsPublished(app: Caller, homework: Homework): Promise<Reply<boolean>> {
  const fields = { ...school(app), ...homework };
  const reply = await ask<{ is_show_comment?: YesNo }>(app, 'resource', '/user_record_setting/get', fields);
  return { ...reply, data: reply.data?.is_show_comment === 'Y' };
}
export const setPublished = (app: Caller, homework: Homework, isPublished: boolean): Promise<Reply> =>
  ask(app, 'resource', '/user_record_setting/add', {
    ...school(app),
    ...homework,
    is_show_comment: isPublished ? 'Y' : 'N',
  });

/** Reminds those of a class who have handed in nothing. */
export const sendReminder = (app: Caller, homework: Homework, class_id: Id): Promise<Reply> =>
  ask(app, 'resource', '/resource_log/send_notification', {
    ...identity(app),
    ...audience(app),
    class_id,
    ...homework,
  });
