import type { App } from './App';
import { textOf } from './pack';

const FILTERS = ['all', 'inProgress', 'finished', 'coming'] as const;
export type CourseFilter = (typeof FILTERS)[number];

/** Which courses are to be seen: all, or those in one stage of their time. */
export function initCourseFilterPicker(
  app: App,
  chosen: string,
  callback: (filter: CourseFilter) => void,
): void {
  const say = (key: 'pleaseChoose' | 'confirm' | 'cancel' | `courseFilter.${CourseFilter}`) =>
    textOf(app._langPack, app.state.language, key);
  app.openPicker({
    title: say('pleaseChoose'),
    confirm: say('confirm'),
    cancel: say('cancel'),
    labels: FILTERS.map((filter) => say(`courseFilter.${filter}`)),
    selected: FILTERS.indexOf(chosen as CourseFilter),
    at: 'afterModal',
    onChoose: (place) => callback(FILTERS[place] ?? 'all'),
  });
}
