import { DONE, type Reply } from '../../api/ask';
import { fetchCourseItems, fetchCourseMenu } from '../../api/courses';
import { fetchAllRows } from '../../api/pages';
import type { CourseItemRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { schoolMenuIdOf } from '../../courses/schoolMenu';

const PAGE = 50;

interface FamilyTasks {
  courseId: Id;
  tasks: CourseItemRecord[];
}
/** What the kindergarten asks of the child's family, the newest first. */
export async function fetchFamilyTasks(app: App): Promise<Reply<FamilyTasks>> {
  const none = { courseId: '', tasks: [] };
  const menu = await fetchCourseMenu(app);
  if (menu.result !== DONE) return { result: menu.result, data: none };
  const courseId = schoolMenuIdOf(menu.data.rows);
  if (courseId === null) return { result: DONE, data: none };
  const { result, data } = await fetchAllRows(PAGE, (offset) =>
    fetchCourseItems(app, { courseId, offset, limit: PAGE, sorting: 'default' }),
  );
  const tasks = data
    .filter(({ type, res_type }) => type === 'RESOURCE' && res_type === 'project')
    .sort((one, other) => (other.publish_time ?? '').localeCompare(one.publish_time ?? ''));
  return { result, data: { courseId, tasks } };
}

/** Whether the family has done its part, and the teacher hers. */
export function stateOf({ user_log: log }: CourseItemRecord): { isHandedIn: boolean; isMarked: boolean } {
  const file = log?.user_record_file;
  // An empty list stands for no log; one without a file is about something else.
  const isHandedIn = Boolean(log) && !Array.isArray(log) && file !== null && file !== '';
  return { isHandedIn, isMarked: isHandedIn && Boolean(log?.star) };
}
