import type { CourseItemRecord, PublishWindow } from '../api/records';
import type { App } from '../app/App';
import type { CourseFilter } from '../app/courseFilter';
import { cloudDay } from '../app/dates';
import { type DisplayMode, displayModeOf } from './publishWindow';

/** How a row stands today for who is signed in. A resource opens and closes with the course that holds it. */
export const rowMode = (
  { state }: App,
  row: CourseItemRecord,
  course: PublishWindow | undefined,
  filter: CourseFilter,
): DisplayMode =>
  displayModeOf((row.type === 'COURSE' ? row : course) ?? {}, {
    isPupil: state.asyncStorage.type === 'STUDENT',
    filter,
    today: cloudDay(),
  });
