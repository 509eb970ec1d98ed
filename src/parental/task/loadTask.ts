import { DONE, type Reply } from '../../api/ask';
import type { Id, ResourceFullInfo } from '../../api/records';
import { fetchFullInfo } from '../../api/resources';
import { fetchAnswer, NOTHING_YET, type SubmissionRecord } from '../../api/submissions';
import type { App } from '../../app/App';
import { fileExtension, fileName, mimeOf } from '../../platform/fileTypes';

export interface Attachment {
  name: string;
  address: string;
  /** The name tells the kind; where it doesn't, the address does. */
  type: string;
}
export interface Task {
  name: string;
  /** A piece of a web page. */
  guidelines: string;
  attachments: Attachment[];
  /** What has been handed in before. */
  answer?: SubmissionRecord;
}
/** A task with what has been handed in. Whether there is anything must be known: it would be handed in a second time. */
export async function loadTask(app: App, courseId: Id, resourceId: Id): Promise<Reply<Task | undefined>> {
  const [info, answer] = await Promise.all([
    fetchFullInfo(app, resourceId, courseId),
    fetchAnswer(app, { course_id: courseId, res_id: resourceId }),
  ]);
  if (info.result !== DONE || !info.data) return { result: info.result, data: undefined };
  if (answer.result !== DONE && answer.result !== NOTHING_YET) return { ...answer, data: undefined };
  const task = taskFrom(info.data, app.state.language);
  return { result: DONE, data: answer.result === DONE ? { ...task, answer: answer.data } : task };
}

function taskFrom({ name, teaching_point, lang, item }: ResourceFullInfo, language: string): Task {
  const own = lang?.find((version) => version.lang === language);
  return {
    name: own?.name || name,
    guidelines: own?.teaching_point || teaching_point || '',
    attachments: (item ?? []).flatMap(({ file, file_name }) =>
      file ? [{ address: file, name: file_name || fileName(file), type: typeOf(file_name ?? '', file) }] : [],
    ),
  };
}
export const typeOf = (name: string, address: string): string =>
  mimeOf(fileExtension(name)) || mimeOf(fileExtension(address));
