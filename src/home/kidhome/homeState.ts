import type { CourseMenuRecord, CourseRecord, NewsRecord, SchoolClassRecord } from '../../api/records';
import type { App } from '../../app/App';
import type { CourseFilter } from '../../app/courseFilter';
import type { NavigationHandle } from '../../app/navigation';
import { noFilter } from '../../courses/classes';
import { type CourseListEntry, noCounts } from '../../courses/courseEntries';
import type { Progress } from '../../courses/ListState';

/** What belongs to the category on show, before any of it has arrived. */
export const noContent = {
  bannerData: undefined as CourseRecord | undefined,
  courseRawData: [] as CourseListEntry[],
  highlightRawData: [] as unknown[],
  statusStatistic: noCounts,
};
export const noCategory = {
  ...noContent,
  menuId: '',
  menuImage: '',
  isSchoolBaseCourse: false,
  courseFilter: 'all' as CourseFilter,
};

export const homeState = {
  ...noCategory,
  menuData: [] as CourseMenuRecord[],
  categoryMenuIsOpened: false,
  /** "failed": the user has given up on a request, and the rest never arrived. */
  progress: 'busy' as Progress,

  isTeacher: false,
  merchantId: '',
  classList: [] as SchoolClassRecord[],
  ...noFilter,

  newsData: [] as NewsRecord[],
  readNewsData: [] as NewsRecord[],
  displayNews: false,
  /** 0: what is unread, 1: what has been read. */
  newsMode: 0,
  currentNewsIndex: 0,
};
export type HomeState = typeof homeState;

/** What a home shows, whether it can be seen yet or not. */
export interface HomeData {
  readonly app: App;
  readonly state: Readonly<HomeState>;
  /** Resolves when the change has been drawn; never, once the home has closed. */
  change(fields: Partial<HomeState>): Promise<void>;
}
/** The home as its parts know it. */
export interface Home extends HomeData {
  readonly navigation: NavigationHandle;
}
