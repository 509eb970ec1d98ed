import { ask, DONE, identity, merchantIdOf, NO_ANSWER, OFFLINE, place, type Reply } from '../../api/ask';
import type {
  CourseMenuRecord,
  CourseRecord,
  LiveLessonRecord,
  Rows,
  SchoolClassRecord,
} from '../../api/records';
import { dateFormatter } from '../../app/dates';
import { loadBookmarks } from '../../courses/bookmarks';
import { isAdmitted } from '../../courses/courseEntries';
import { loadCourseItems } from '../../courses/loadCourseItems';
import { askUser, type HomeText } from '../alerts';
import { arrangeCategories, categoryState, firstCategory, schoolMenuIdOf } from './categoryOrder';
import { gradeAsked } from './classes';
import { type Home, noCategory } from './homeState';
import { arrangeLessons, countUpcoming } from './lessons';

/** One pass through the chain. When another begins, it ends at its next answer. */
type Run = object;
const HIGHLIGHTS = 20;

const troubleOf = ({ result }: Reply): HomeText | undefined =>
  result === OFFLINE ? 'noConnection' : result === NO_ANSWER ? 'timeout' : undefined;

/**
 * Fills the home with one thing after the other; whatever arrives shows at once. The spinner over the app stays until
 * the courses are there or the user has given up.
 */
export class DataChain {
  private latest: Run = {};

  constructor(private home: Home) {}

  /** What it has begun goes on in another home. */
  moveTo(home: Home): void {
    this.home = home;
    if (home.state.progress === 'busy') this.app.setState({ isRefreshing: true });
  }

  private get app() {
    return this.home.app;
  }
  private begin(isCovered = true): Run {
    this.latest = {};
    if (isCovered) this.app.setState({ isRefreshing: true });
    void this.home.change({ progress: 'busy' });
    return this.latest;
  }
  /** The home closes: what is still on its way doesn't matter any more. */
  stop(): void {
    this.latest = {};
    if (this.home.state.progress === 'busy') this.app.setState({ isRefreshing: false });
  }

  async start(isCovered = true): Promise<void> {
    const run = this.begin(isCovered);
    const merchantId = merchantIdOf(this.app.state.asyncStorage);
    const isTeacher = merchantId !== '';
    await this.home.change({ merchantId, isTeacher });
    return isTeacher ? this.fetchClassList(run) : this.fetchMenuData(run);
  }
  /** The courses anew, and before them whatever never arrived; without the spinner where they only might have changed. */
  reload(isCovered = true): Promise<void> {
    const { menuId, bannerData } = this.home.state;
    if (!menuId) return this.start();
    return bannerData ? this.fetchCourseData(this.begin(isCovered)) : this.fetchBannerData();
  }

  private async fetchClassList(run: Run): Promise<void> {
    const reply = await this.insist(run, () => this.ask<Rows<SchoolClassRecord>>('/school/get_class_list'));
    if (!reply) return;
    await this.home.change({ classList: (reply.result === DONE && reply.data?.rows) || [] });
    return this.fetchMenuData(run);
  }

  private async fetchMenuData(run: Run): Promise<void> {
    const reply = await this.insist(run, () => this.ask<Rows<CourseMenuRecord>>('/course/get_menu'));
    if (!reply) return;
    const rows = (reply.result === DONE && reply.data?.rows) || [];
    const menuData = arrangeCategories(rows, this.app.state.region);
    const first = firstCategory(menuData);
    if (!first) {
      await this.home.change({ ...noCategory, menuData: [], schoolMenuId: null, schoolBaseCourseId: 0 });
      return this.refuse(run, () => this.start());
    }
    await this.home.change({ menuData, schoolMenuId: schoolMenuIdOf(rows), ...categoryState(first) });
    return this.fetchBannerData(run);
  }

  async fetchBannerData(run = this.begin()): Promise<void> {
    const { menuId } = this.home.state;
    // None of these waits for another on its way; their answers are taken one after the other.
    const askBanner = () => this.ask<CourseRecord>('/course/get', { id: menuId });
    const ahead = {
      banner: askBanner(),
      bookmarks: loadBookmarks(this.app),
      lessons: this.fetchZoomData(),
      courses: this.loadCourses(),
    };
    const reply = await this.insist(run, askBanner, ahead.banner);
    if (!reply) return;
    if (reply.result !== DONE || !reply.data) return this.refuse(run, () => this.fetchBannerData());
    await this.home.change({ bannerData: reply.data });
    const bookmarks = await this.insist(run, () => loadBookmarks(this.app), ahead.bookmarks);
    if (!bookmarks) return;
    if (bookmarks.result === DONE) await this.home.change({ bookmarkData: bookmarks.data });
    await ahead.lessons;
    if (run === this.latest) await this.fetchCourseData(run, ahead.courses);
  }

  /** The live lessons, for the menus and for whoever asks; without an answer those known before. */
  async fetchZoomData(): Promise<LiveLessonRecord[]> {
    const reply = await this.ask<Rows<LiveLessonRecord>>('/event/get_list', { start: '', end: '' });
    const rows = (reply.result === DONE && reply.data?.rows) || [];
    const today = dateFormatter(new Date());
    this.app.put({ realTimeLessonBadge: countUpcoming(rows, today), hasRealTimeLesson: rows.length > 0 });
    if (!rows.length) return this.home.state.zoomRawData;
    const zoomRawData = arrangeLessons(rows, today);
    void this.home.change({ zoomRawData });
    return zoomRawData;
  }

  private loadCourses = () => {
    const { menuId, isSchoolBaseCourse, courseFilter } = this.home.state;
    return loadCourseItems(this.app, {
      courseId: menuId,
      grade: gradeAsked(this.home.state),
      filter: isSchoolBaseCourse ? courseFilter : 'all',
      admits: isAdmitted(this.app.state.asyncStorage.type),
    });
  };
  private async fetchCourseData(run: Run, ahead?: ReturnType<typeof loadCourseItems>): Promise<void> {
    const reply = await this.insist(run, this.loadCourses, ahead);
    if (!reply) return;
    const { entries, counts } = reply.data;
    void this.home.change({ courseRawData: entries, statusStatistic: counts, progress: 'done' });
    this.app.setState({ isRefreshing: false });
    await this.fetchHighlightData(run);
    if (run === this.latest && this.home.navigation.isOnTop()) await this.fetchMessageData();
  }

  /** Works of the class: the way to them shows as soon as there is one. */
  private async fetchHighlightData(run: Run): Promise<void> {
    const { highlightRawData } = this.home.state;
    const page = { ...identity(this.app), offset: highlightRawData.length, limit: HIGHLIGHTS };
    const reply = await ask<Rows<unknown>>(this.app, 'resource', '/user_record/get_highlight_list', page);
    if (run !== this.latest || reply.result !== DONE || !reply.data?.rows?.length) return;
    await this.home.change({ highlightRawData: [...highlightRawData, ...reply.data.rows] });
  }

  async fetchMessageData(): Promise<void> {
    const fields = { ...identity(this.app), lang: this.app.state.language };
    const reply = await ask<Rows<unknown> & { unread: number }>(
      this.app,
      'user',
      '/device/get_list',
      fields,
      {
        evenOffline: true,
      },
    );
    const hasMessages = reply.result === DONE && Number(reply.data?.total) > 0;
    await this.home.change({ messageBadge: hasMessages ? Number(reply.data.unread) : 0 });
  }

  private ask<T>(path: string, fields: object = {}): Promise<Reply<T>> {
    return ask<T>(this.app, 'resource', path, { ...identity(this.app), ...fields, ...place(this.app) });
  }
  /** What the service says in the end; nothing when the user has given up, or something else has begun. */
  private async insist<T>(
    run: Run,
    load: () => Promise<Reply<T>>,
    ahead?: Promise<Reply<T>>,
  ): Promise<Reply<T> | undefined> {
    const reply = await (ahead ?? load());
    if (run !== this.latest) return undefined;
    const trouble = troubleOf(reply);
    if (!trouble) return reply;
    if ((await askUser(this.app, trouble, ['retry', 'iGotIt'])) === 'retry') return this.insist(run, load);
    this.giveUp(run);
    return undefined;
  }
  private async refuse(run: Run, again: () => Promise<void>): Promise<void> {
    this.giveUp(run);
    if ((await askUser(this.app, 'getDataFailure', ['iGotIt', 'retry'])) === 'retry') await again();
  }
  private giveUp(run: Run): void {
    if (run !== this.latest) return;
    this.app.setState({ isRefreshing: false });
    void this.home.change({ progress: 'failed' });
  }
}
