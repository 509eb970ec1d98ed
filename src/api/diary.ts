import { ask, type Caller, identity, learner, type Reply } from './ask';
import { listWith, rowsWith } from './reading';
import type {
  CourseUsageRecord,
  DailyUsageRecord,
  ParentChildTimeRecord,
  Rows,
  ViewHistoryRecord,
} from './records';

const asker = (app: Caller) => ({ ...identity(app), ...learner(app) });

/** Minutes of each of the last seven days. */
export const fetchWeek = (app: Caller): Promise<Reply<DailyUsageRecord[]>> =>
  ask(app, 'resource', '/user_log/get_weekly', asker(app)).then(
    listWith('date', 'week_day_name', 'duration'),
  );

/** Minutes of each category, for today, the last seven or the last thirty days. */
export const fetchUsage = (
  app: Caller,
  type: 'DAY' | 'WEEK' | 'MONTH',
): Promise<Reply<CourseUsageRecord[]>> =>
  ask(app, 'resource', '/user_log/get_daily', { ...asker(app), type }).then(
    listWith('course_name', 'duration'),
  );

/** For the last seven days, then for the last thirty. */
export const fetchParentChildTime = (app: Caller): Promise<Reply<ParentChildTimeRecord[]>> =>
  ask(app, 'resource', '/user_join_log/get_chart', asker(app)).then(listWith('point'));

export const fetchWatched = (
  app: Caller,
  offset: number,
  limit: number,
): Promise<Reply<Rows<ViewHistoryRecord>>> =>
  ask(app, 'resource', '/user_log/get_list', { ...asker(app), offset, limit }).then(rowsWith('ref_id'));
