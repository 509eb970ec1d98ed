import { DONE, isOutage, merchantIdOf, type Reply, SIGNED_OUT } from '../../api/ask';
import { fetchClasses, fetchCourse, fetchCourseMenu } from '../../api/courses';
import { isSameId } from '../../api/ids';
import { fetchHighlights } from '../../api/showcase';
import { beginBusy } from '../../app/busy';
import { isChildAlone } from '../../app/grownUp';
import { isHeldUp } from '../../app/openDialogs';
import { askPerson, networkBack, outageWord, tellTrouble } from '../../app/talk';
import { refreshLiveLessons, refreshMessageBadge } from '../../app/unread';
import { fetchBookmarks } from '../../courses/bookmarks';
import { gradeAsked } from '../../courses/classes';
import { type CourseListEntry, countStatuses, courseStatus, isAdmitted } from '../../courses/courseEntries';
import { type CourseItems, loadCourseItems } from '../../courses/loadCourseItems';
import { rowMode } from '../../courses/rowMode';
import { homeTexts } from '../texts';
import { arrangeCategories, categoryState, firstCategory } from './categoryOrder';
import { type HomeData, noCategory } from './homeState';

/** Whoever has asked hears by themselves what comes of it. */
const LEFT_TO_OTHERS: Reply = { result: DONE, data: undefined };

/** One pass through the chain. When another begins, it ends at its next answer. */
type Run = object;

/**
 * Fills the home with one thing after the other; whatever arrives shows at once. The busy sign over the app stays until
 * the courses are there or the user has given up.
 */
export class DataChain {
  private latest?: Run;
  private uncover: () => void = () => undefined;
  private latestTopics?: Run;
  /** Somebody is to say whether it goes on. */
  private isAsking = false;
  /** Courses that were asked for before their turn, while they are new enough. */
  private ahead?: ReturnType<typeof loadCourseItems>;

  constructor(
    private home: HomeData,
    private isOpen = true,
  ) {}

  get state(): HomeData['state'] {
    return this.home.state;
  }
  /** Goes on in the home that has opened, or begins there. */
  openIn(home: HomeData): void {
    this.home = home;
    this.isOpen = true;
    const { progress } = home.state;
    if (!this.latest || progress === 'failed') void this.start();
    else if (progress === 'busy') this.cover();
  }

  private get app() {
    return this.home.app;
  }
  private cover(): void {
    this.uncover();
    this.uncover = beginBusy(this.app);
  }
  private begin(isCovered = true): Run {
    this.latest = {};
    if (isCovered) this.cover();
    void this.home.change({ progress: 'busy' });
    return this.latest;
  }
  /** The home closes: what is still on its way doesn't matter any more. */
  stop(): void {
    this.latest = {};
    this.latestTopics = {};
    this.uncover();
  }

  /** Resolves when the courses are there, or won't come. */
  async start(isCovered = true): Promise<void> {
    const run = this.begin(isCovered);
    this.latestTopics = run;
    const merchantId = merchantIdOf(this.app.state.asyncStorage);
    const isTeacher = merchantId !== '';
    await this.home.change({ merchantId, isTeacher });
    return isTeacher ? this.fetchClassList(run) : this.fetchMenuData(run);
  }
  /** The courses anew, and before them whatever never arrived. */
  reload(): Promise<void> {
    const { menuId, bannerData } = this.home.state;
    if (!menuId) return this.start();
    return bannerData ? this.fetchCourseData(this.begin()) : this.fetchBannerData();
  }
  /** What somebody pulls down is to be as it is by now, the topics above it, too. */
  async refresh(): Promise<void> {
    await Promise.all([this.reload(), this.home.state.bannerData && this.refreshTopics()]);
  }
  /** The school has given the family another class, or a topic more. */
  async refreshTopics(): Promise<Reply> {
    const run = {};
    this.latestTopics = run;
    const [menu, classes] = await Promise.all([
      fetchCourseMenu(this.app),
      this.home.state.isTeacher ? fetchClasses(this.app) : undefined,
    ]);
    const menuData = arrangeCategories(menu.data.rows, this.app.state.region);
    if (run !== this.latestTopics || menu.result !== DONE || !menuData.length) return menu;
    await this.home.change({ menuData, ...(classes?.result === DONE && { classList: classes.data.rows }) });
    if (!menuData.some(({ id }) => isSameId(id, this.home.state.menuId))) void this.start();
    return menu;
  }
  /** The same where nobody waits for it. */
  async catchUp(isOld: boolean): Promise<Reply | undefined> {
    this.ahead = undefined;
    const { bannerData, progress } = this.home.state;
    if (isOld && progress !== 'busy') void fetchBookmarks(this.app);
    if (!bannerData) return undefined;
    if (progress === 'busy') {
      if (!this.isAsking) void this.reload();
      return LEFT_TO_OTHERS;
    }
    const run = {};
    this.latest = run;
    const topics = isOld ? this.refreshTopics() : undefined;
    const reply = await this.loadCourses();
    if (run !== this.latest) return LEFT_TO_OTHERS;
    if (reply.result === SIGNED_OUT && !this.isHeard) return undefined;
    // A refusal reads as an empty course.
    if (reply.data.all.length) this.take(run, reply.data);
    const others = await topics;
    return others && isOutage(others) ? others : reply;
  }

  private async fetchClassList(run: Run): Promise<void> {
    const reply = await this.insist(run, () => fetchClasses(this.app));
    if (!reply) return;
    await this.home.change({ classList: reply.data.rows });
    return this.fetchMenuData(run);
  }

  private async fetchMenuData(run: Run): Promise<void> {
    const reply = await this.insist(run, () => fetchCourseMenu(this.app));
    if (!reply) return;
    const menuData = arrangeCategories(reply.data.rows, this.app.state.region);
    const first = firstCategory(menuData);
    if (!first) {
      await this.home.change({ ...noCategory, menuData: [] });
      return this.refuse(run, reply, () => this.start());
    }
    await this.home.change({ menuData, ...categoryState(first) });
    return this.fetchBannerData(run);
  }

  async fetchBannerData(run = this.begin()): Promise<void> {
    const { menuId } = this.home.state;
    // None of these waits for another on its way; their answers are taken one after the other.
    const askBanner = () => fetchCourse(this.app, menuId);
    const ahead = {
      banner: askBanner(),
      bookmarks: fetchBookmarks(this.app),
      lessons: refreshLiveLessons(this.app),
    };
    this.ahead = this.loadCourses();
    const reply = await this.insist(run, askBanner, ahead.banner);
    if (!reply) return;
    if (reply.result !== DONE) return this.refuse(run, reply, () => this.fetchBannerData());
    await this.home.change({ bannerData: reply.data });
    if (!(await this.insist(run, () => fetchBookmarks(this.app), ahead.bookmarks))) return;
    await ahead.lessons;
    if (run === this.latest) await this.fetchCourseData(run, this.ahead);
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
  /** The school takes some away from pupils when their time is over. */
  private isShown = ({ rawData }: CourseListEntry): boolean =>
    rowMode(this.app, rawData, this.home.state.bannerData, courseStatus(rawData) ?? 'all') !== 'hidden';
  private async fetchCourseData(run: Run, ahead?: ReturnType<typeof loadCourseItems>): Promise<void> {
    const reply = await this.insist(run, this.loadCourses, ahead);
    if (!reply) return;
    this.take(run, reply.data);
    this.uncover();
  }
  private take(run: Run, { entries, all }: CourseItems): void {
    const statusStatistic = countStatuses(all.filter(this.isShown));
    void this.home.change({ courseRawData: entries, statusStatistic, progress: 'done' });
    void this.fetchHighlightData(run);
  }

  /** Works of the class: the way to them shows as soon as there is one. The count of messages comes last. */
  private async fetchHighlightData(run: Run): Promise<void> {
    if (!this.home.state.highlightRawData.length) {
      const { data } = await fetchHighlights(this.app, 0, 1);
      if (run !== this.latest) return;
      if (data.rows.length) await this.home.change({ highlightRawData: data.rows });
    }
    if (run === this.latest) await refreshMessageBadge(this.app);
  }

  /** What the service says in the end; nothing when the user has given up, or something else has begun. */
  private async insist<T>(
    run: Run,
    load: () => Promise<Reply<T>>,
    ahead?: Promise<Reply<T>>,
  ): Promise<Reply<T> | undefined> {
    const reply = await (ahead ?? load());
    if (run !== this.latest) return undefined;
    if (reply.result !== SIGNED_OUT && !isOutage(reply)) return reply;
    if (reply.result === SIGNED_OUT) await this.refuse(run, reply);
    else if (this.isHeard && (await this.isAskedAgain(reply))) return this.insist(run, load);
    else this.giveUp(run);
    return undefined;
  }
  private async isAskedAgain(reply: Reply): Promise<boolean> {
    const until = networkBack(this.app, reply)?.then(() => 'retry' as const);
    this.isAsking = true;
    const answer = await askPerson(this.app, homeTexts, outageWord(reply), ['retry', 'iGotIt'], { until });
    this.isAsking = false;
    return answer === 'retry';
  }
  /**
   * Nobody hears of trouble before there is a home, which then begins anew, nor while it asks who is there: behind the
   * question the home shows by itself what is missing.
   */
  private get isHeard(): boolean {
    return this.isOpen && !isHeldUp(this.app) && !isChildAlone(this.app);
  }
  private async refuse(run: Run, reply: Reply, again?: () => Promise<void>): Promise<void> {
    if (run !== this.latest) return;
    this.giveUp(run);
    if (this.isHeard) await tellTrouble(this.app, reply, again && { retry: () => void again() });
  }
  private giveUp(run: Run): void {
    if (run !== this.latest) return;
    this.uncover();
    void this.home.change({ progress: 'failed' });
  }
}
