import type { CourseItemRecord, PublishWindow } from '../api/records';
import type { App } from '../app/App';
import type { CourseFilter } from '../app/courseFilter';
import { initOpenResource } from '../app/launcher/initOpenResource';
import { askPerson } from '../app/talk';
import { localName } from './localText';
import { rowMode } from './rowMode';
import { courseTexts } from './texts';

interface Listed {
  /** The course that holds the row. */
  course: PublishWindow | undefined;
  filter: CourseFilter;
  openCourse: (row: CourseItemRecord) => void;
}
/** What a tap on a card does: it opens what the card shows, or says that this isn't the time. */
export function openRow(app: App, row: CourseItemRecord, { course, filter, openCourse }: Listed): void {
  if (rowMode(app, row, course, filter) === 'locked') void askPerson(app, courseTexts, 'beyondPeriod');
  else if (row.type === 'COURSE') openCourse(row);
  else if (row.res_type) void initOpenResource(app, { ...row, name: localName(row, app.state.language) });
}
