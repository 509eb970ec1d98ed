import { DONE, NOTHING_YET, type Reply } from '../../api/ask';
import type { Id, Language, ResourceFullInfo } from '../../api/records';
import { fetchFullInfo } from '../../api/resources';
import { fetchAnswer, type SubmissionRecord } from '../../api/submissions';
import type { App } from '../../app/App';
import { type FileKind, fileKind } from '../../courses/files/fileKinds';
import { taskWords } from '../../courses/files/taskWords';
import { fileName } from '../../platform/fileTypes';

interface Attachment {
  name: string;
  address: string;
  kind?: FileKind;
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
  if (info.result !== DONE) return { result: info.result, data: undefined };
  if (answer.result !== DONE && answer.result !== NOTHING_YET) return { ...answer, data: undefined };
  const task = taskFrom(info.data, app.state.language);
  return { result: DONE, data: answer.result === DONE ? { ...task, answer: answer.data } : task };
}

function taskFrom(info: ResourceFullInfo, language: Language): Task {
  return {
    ...taskWords(info, language),
    attachments: (info.item ?? []).flatMap(({ file, file_name, lang }) => {
      if (!file) return [];
      const own = lang?.find((version) => version.lang === language)?.name;
      const name = own || file_name || fileName(file);
      return [{ address: file, name, kind: fileKind(file_name ?? '', file) }];
    }),
  };
}
