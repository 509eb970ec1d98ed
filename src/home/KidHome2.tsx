import { StyleSheet, View } from 'react-native';
import { DONE, NO_ANSWER, OFFLINE, place, type Reply } from '../api/ask';
import type { CourseItemRecord, CourseRecord, Id } from '../api/records';
import { Screen, type ScreenProps } from '../app/Screen';
import { changeBookmark, loadBookmarks, withBookmark } from '../courses/bookmarks';
import { CourseBanner, type Introduction } from '../courses/CourseBanner';
import { CourseList } from '../courses/CourseList';
import { type CourseListEntry, noCounts, type Status } from '../courses/courseEntries';
import { isSeries } from '../courses/gridOf';
import { loadCourseItems } from '../courses/loadCourseItems';
import { openRow } from '../courses/openRow';
import { StatusTabs } from '../courses/StatusTabs';
import { EmptyList } from '../ui/list/EmptyList';
import { colors } from '../ui/theme';
import { homeText, tellTrouble } from './alerts';

export interface CoursePageParams {
  courseId: Id;
  courseName: string;
  courseImage?: string;
  isSchoolBaseCourse?: boolean;
  fullscreen: boolean;
}
const initialState = {
  /** Until it is there, the page shows what its opener knew. */
  bannerData: undefined as CourseRecord | undefined,
  bookmarkData: [] as number[],
  courseRawData: [] as CourseListEntry[],
  courseFilter: 'inProgress' as Status,
  statusStatistic: noCounts,
};

/** One course with its rows; a course among them opens another page on top. */
export class KidHome2 extends Screen<CoursePageParams, typeof initialState> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.courseName });
  state = initialState;
  private latestLoad = 0;
  private isClosed = false;

  protected onMount() {
    this.noteOpenPages();
    this.app.setState({ isRefreshing: true });
  }
  protected onOpen() {
    void this._fetchBannerData();
  }
  protected onClose() {
    this.isClosed = true;
  }
  componentWillUnmount() {
    super.componentWillUnmount();
    this.noteOpenPages();
  }
  /** The menus offer a way home from a pile of pages. */
  private noteOpenPages() {
    const pages: KidHome2[] = this.app.state.references.KidHome2;
    this.app.put({ kidHome2Count: pages.length, currentKidHome2: pages.at(-1)?.navigation });
  }

  _fetchBannerData = async (): Promise<void> => {
    const fields = { id: this.params.courseId, ...place(this.app) };
    const reply = await this.ask<CourseRecord>('resource', '/course/get', fields);
    if (reply.result !== DONE) return this.stop(reply, this._fetchBannerData);
    this.setState({ bannerData: reply.data });
    return this._fetchBookmarkData();
  };
  _fetchBookmarkData = async (): Promise<void> => {
    const reply = await loadBookmarks(this.app);
    if (reply.result === OFFLINE || reply.result === NO_ANSWER)
      return this.stop(reply, this._fetchBookmarkData);
    if (reply.result === DONE) this.setState({ bookmarkData: reply.data });
    return this._fetchCourseData();
  };
  _fetchCourseData = async (): Promise<void> => {
    const load = ++this.latestLoad;
    const { courseId, isSchoolBaseCourse } = this.params;
    const filter = isSchoolBaseCourse ? this.state.courseFilter : 'all';
    const reply = await loadCourseItems(this.app, { courseId, filter });
    if (load !== this.latestLoad) return;
    if (reply.result !== DONE) return this.stop(reply, this._fetchCourseData);
    this.app.setState({ isRefreshing: false });
    this.setState({ courseRawData: reply.data.entries, statusStatistic: reply.data.counts });
  };
  private async stop(reply: Reply, work: () => Promise<void>): Promise<void> {
    this.app.setState({ isRefreshing: false });
    // Whoever has left the page needn't hear of it.
    if (!this.isClosed) await tellTrouble(this.app, reply, 'getDataFailure', () => this.underSpinner(work));
  }
  private underSpinner(work: () => Promise<void>) {
    this.app.setState({ isRefreshing: true });
    void work();
  }

  private reload = () => this.underSpinner(this._fetchCourseData);
  private chooseStatus = (courseFilter: Status) =>
    this.setState({ courseFilter, courseRawData: [] }, this.reload);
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
    const params = { ...this.params, courseId: ref_id, courseName: name, fullscreen: false };
    this.navigation.push('KidHome2', params);
  };

  private header() {
    const { bannerData, courseFilter, statusStatistic } = this.state;
    const { courseName, courseImage, isSchoolBaseCourse = false } = this.params;
    const { language, isParent } = this.app.state;
    return (
      <>
        <CourseBanner
          course={bannerData ?? { name: courseName }}
          picture={courseImage}
          isRound
          isSchoolBased={isSchoolBaseCourse}
          screen={this.app.state}
          language={language}
          color={isParent ? colors.blue : colors.green}
          onInfo={this.introduce}
        />
        {isSchoolBaseCourse && (
          <StatusTabs
            chosen={courseFilter}
            counts={statusStatistic}
            language={language}
            onChoose={this.chooseStatus}
          />
        )}
      </>
    );
  }
  render() {
    const { courseRawData, courseFilter, bookmarkData } = this.state;
    const { isRefreshing } = this.app.state;
    return (
      <View style={styles.page}>
        <CourseList
          app={this.app}
          entries={courseRawData}
          bookmarks={bookmarkData}
          isWide={isSeries(this.params.courseId)}
          header={this.header()}
          empty={
            isRefreshing ? null : <EmptyList text={homeText(this.app, `noContentJson.${courseFilter}`)} />
          }
          hasScrollButtons
          onOpen={this.open}
          onBookmark={this.mark}
          onPull={this.reload}
        />
      </View>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
