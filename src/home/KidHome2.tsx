import { StyleSheet, View } from 'react-native';
import { DONE, isOutage, type Reply } from '../api/ask';
import { fetchBookmarks, fetchCourse } from '../api/courses';
import type { CourseItemRecord, CourseRecord, Id } from '../api/records';
import { beginBusy } from '../app/busy';
import { isLow } from '../app/layout';
import { type Route, rulesOf } from '../app/routes';
import { Screen, type ScreenProps } from '../app/Screen';
import { say, tellTrouble } from '../app/talk';
import { waits } from '../app/waits';
import { CourseBanner, type Introduction } from '../courses/CourseBanner';
import { CourseList } from '../courses/CourseList';
import { changeBookmark, withBookmark } from '../courses/changeBookmark';
import { type CourseListEntry, noCounts, type Status } from '../courses/courseEntries';
import { isSeries } from '../courses/gridOf';
import { ListState, type Progress } from '../courses/ListState';
import { loadCourseItems } from '../courses/loadCourseItems';
import { openRow } from '../courses/openRow';
import { StatusTabs } from '../courses/StatusTabs';
import { courseTexts } from '../courses/texts';
import { arrivals } from '../outbox/send';
import { accentOf, colors } from '../ui/theme';

export interface CoursePageParams {
  courseId: Id;
  courseName: string;
  courseImage?: string;
  isSchoolBaseCourse?: boolean;
}
declare module '../app/navigation' {
  interface RouteParams {
    KidHome2: CoursePageParams;
  }
}
const initialState = {
  /** Until it is there, the page shows what its opener knew. */
  bannerData: undefined as CourseRecord | undefined,
  bookmarkData: [] as number[],
  courseRawData: [] as CourseListEntry[],
  courseFilter: 'inProgress' as Status,
  statusStatistic: noCounts,
  progress: 'busy' as Progress,
};

/** One course with its rows; a course among them opens another page on top. */
export class KidHome2 extends Screen<CoursePageParams, typeof initialState> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.courseName });
  state = initialState;
  private latestLoad = 0;
  /** A long list is drawn once the page has slid in; its answers are on their way before. */
  private slidIn?: Promise<void>;
  private endBusy: () => void = () => undefined;

  protected onMount() {
    this.atClose(() => this.endBusy());
    this.atClose(arrivals.subscribe(() => void this.loadCourses()));
    this.slidIn = new Promise((done) => this.timers.after(waits.firstRequest, done));
    void this.load();
  }
  onReturn(from: Route) {
    if (rulesOf(from).changesCourses) void this.loadCourses();
  }

  private cover() {
    this.endBusy();
    this.endBusy = beginBusy(this.app);
  }
  /** Whatever hasn't arrived yet, one thing after the other. */
  private load = async (): Promise<void> => {
    this.cover();
    this.setState({ progress: 'busy' });
    if (!this.state.bannerData) {
      const course = await fetchCourse(this.app, this.params.courseId);
      if (course.result !== DONE) return this.stop(course);
      this.setState({ bannerData: course.data });
      const bookmarks = await fetchBookmarks(this.app);
      if (isOutage(bookmarks)) return this.stop(bookmarks);
      this.setState({ bookmarkData: bookmarks.data });
    }
    return this.loadCourses();
  };
  private async loadCourses(): Promise<void> {
    const load = ++this.latestLoad;
    const { courseId, isSchoolBaseCourse } = this.params;
    const filter = isSchoolBaseCourse ? this.state.courseFilter : 'all';
    const reply = await loadCourseItems(this.app, { courseId, filter });
    await this.slidIn;
    if (load !== this.latestLoad) return;
    if (reply.result !== DONE) return this.stop(reply);
    this.endBusy();
    const { entries, counts } = reply.data;
    this.setState({ courseRawData: entries, statusStatistic: counts, progress: 'done' });
  }
  private async stop(reply: Reply): Promise<void> {
    this.endBusy();
    this.setState({ progress: 'failed' });
    // Whoever has left the page needn't hear of it.
    if (!this.isClosed) await tellTrouble(this.app, reply, { retry: this.load });
  }

  private chooseStatus = (courseFilter: Status) =>
    this.setState({ courseFilter, courseRawData: [] }, this.load);
  private mark = (resId: number, isSet: boolean) =>
    void changeBookmark(this.app, resId, isSet, () =>
      this.setState(({ bookmarkData }) => ({ bookmarkData: withBookmark(bookmarkData, resId, isSet) })),
    );
  private introduce = (introduction: Introduction) =>
    this.navigation.navigate('CourseIntroduction', { ...this.params, ...introduction });

  private open = (row: CourseItemRecord) => {
    const { bannerData: course, courseFilter: filter } = this.state;
    openRow(this.app, row, { course, filter, openCourse: this.openCourse });
  };
  private openCourse = ({ ref_id, name }: CourseItemRecord) => {
    const { courseImage, isSchoolBaseCourse } = this.params;
    this.navigation.push('KidHome2', { courseId: ref_id, courseName: name, courseImage, isSchoolBaseCourse });
  };

  private header() {
    const { bannerData, courseFilter, statusStatistic } = this.state;
    const { courseName, courseImage, isSchoolBaseCourse = false } = this.params;
    const { language } = this.app.state;
    return (
      <>
        <CourseBanner
          course={bannerData ?? { name: courseName }}
          picture={courseImage}
          isRound
          isSchoolBased={isSchoolBaseCourse}
          screen={this.app.state}
          language={language}
          color={accentOf(this.app.state)}
          onInfo={this.introduce}
        />
        {isSchoolBaseCourse && (
          <StatusTabs
            chosen={courseFilter}
            counts={statusStatistic}
            language={language}
            isLow={isLow(this.app.state)}
            onChoose={this.chooseStatus}
          />
        )}
      </>
    );
  }
  render() {
    const { courseRawData, courseFilter, bookmarkData, progress } = this.state;
    const text = say(this.app, courseTexts, `noContentJson.${courseFilter}`);
    return (
      <View style={styles.page}>
        <CourseList
          app={this.app}
          entries={courseRawData}
          bookmarks={bookmarkData}
          isWide={isSeries(this.params.courseId)}
          header={this.header()}
          empty={<ListState app={this.app} progress={progress} text={text} onRetry={this.load} />}
          hasScrollButtons
          onOpen={this.open}
          onBookmark={this.mark}
          onPull={this.load}
        />
      </View>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
