import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DONE, type Reply } from '../api/ask';
import type { CourseItemRecord, CourseRecord, Id } from '../api/records';
import { beginBusy } from '../app/busy';
import type { CourseFilter } from '../app/courseFilter';
import type { Pack } from '../app/pack';
import { Screen } from '../app/Screen';
import { say, tellTrouble } from '../app/talk';
import { waits } from '../app/waits';
import { accentOf, colors } from '../ui/theme';
import { CourseBanner, type Introduction } from './CourseBanner';
import { CourseList, type CourseListProps } from './CourseList';
import { type CourseListEntry, type CourseStatus, countStatuses, noCounts } from './courseEntries';
import { isSeries } from './gridOf';
import { ListState, type Progress } from './ListState';
import { type CourseItems, type CourseItemsWanted, loadCourseItems } from './loadCourseItems';
import { SchoolChoices, type Teaches } from './SchoolChoices';
import { courseTexts } from './texts';

const newCourse = {
  /** Until it is there, the page shows what its opener knew. */
  bannerData: undefined as CourseRecord | undefined,
  courseRawData: [] as CourseListEntry[],
  courseFilter: 'inProgress' as CourseStatus,
  statusStatistic: noCounts,
  progress: 'busy' as Progress,
};

export interface CoursePageParams {
  courseId: Id;
  courseName: string;
  /** By itself the course's own. */
  courseImage?: string;
  isSchoolBaseCourse?: boolean;
}

/** One course with its rows. */
export abstract class CourseScreen<Params extends object = CoursePageParams> extends Screen<
  Params,
  typeof newCourse
> {
  state = newCourse;
  protected readonly subject = 'lessons';
  /** A long list is drawn once the page has slid in; its answers are on their way before. */
  private slidIn?: Promise<void>;
  private endBusy: () => void = () => undefined;

  /** Which course it is. */
  protected abstract get about(): CoursePageParams;
  /** The course itself, with whatever else the page needs once; the rows follow. */
  protected abstract fetchCourse(): Promise<Reply<CourseRecord | undefined>>;
  protected abstract open: (row: CourseItemRecord) => void;
  /** What the cards need beside their rows. */
  protected get cards(): Partial<CourseListProps> {
    return {};
  }
  /** Some see only a part of it. */
  protected get part(): Pick<CourseItemsWanted, 'grade' | 'admits'> {
    return {};
  }
  protected get teaches(): Teaches | undefined {
    return undefined;
  }
  /** What the banner leads to. */
  protected get ways(): ReactNode {
    return undefined;
  }
  protected readonly texts: Pack<`noContentJson.${CourseStatus}`> = courseTexts;
  protected get color(): string {
    return accentOf(this.app.state);
  }

  protected onMount(): void {
    this.atClose(() => this.endBusy());
    this.slidIn = new Promise((done) => this.timers.after(waits.firstRequest, done));
    void this.load();
  }

  private cover(): void {
    this.endBusy();
    this.endBusy = beginBusy(this.app);
  }
  /** Whatever hasn't arrived yet, one thing after the other. */
  protected load = async (): Promise<void> => {
    // An offer to try again may outlive the page.
    if (this.isClosed) return;
    this.cover();
    this.setState({ progress: 'busy' });
    if (!this.state.bannerData) {
      const course = await this.latest(this.fetchCourse(), 'course');
      if (!course) return;
      if (course.result !== DONE) return this.stop(course);
      this.setState({ bannerData: course.data });
    }
    return this.loadCourses();
  };
  /** Only a school's courses are sorted by their time. */
  protected get stage(): CourseFilter {
    return this.about.isSchoolBaseCourse ? this.state.courseFilter : 'all';
  }
  private fetchCourses = () =>
    loadCourseItems(this.app, { courseId: this.about.courseId, filter: this.stage, ...this.part });
  private async loadCourses(): Promise<void> {
    const found = await this.latest(Promise.all([this.fetchCourses(), this.slidIn]));
    if (!found) return;
    const [reply] = found;
    if (reply.result !== DONE) return this.stop(reply);
    this.endBusy();
    this.take(reply.data);
  }
  private take({ entries, all }: CourseItems): void {
    this.setState({ courseRawData: entries, statusStatistic: countStatuses(all), progress: 'done' });
  }
  protected async catchUp(_isOld: boolean): Promise<Reply | undefined> {
    const { bannerData, progress } = this.state;
    // The rows are still to come.
    if (!bannerData) return undefined;
    if (progress === 'busy') return void this.loadCourses();
    const reply = await this.latest(this.fetchCourses());
    // A refusal reads as an empty course.
    if (reply?.data.all.length) this.take(reply.data);
    return reply;
  }
  private async stop(reply: Reply): Promise<void> {
    this.endBusy();
    this.setState({ progress: 'failed' });
    // Whoever has left the page needn't hear of it.
    if (!this.isClosed) await tellTrouble(this.app, reply, { retry: this.load });
  }

  private chooseStatus = (courseFilter: CourseStatus): void =>
    this.setState({ courseFilter, courseRawData: [] }, this.load);
  private introduce = (introduction: Introduction): void =>
    this.navigation.navigate('CourseIntroduction', { ...this.params, ...introduction });

  private header() {
    const { app, teaches } = this;
    const { bannerData, courseFilter, statusStatistic } = this.state;
    const { courseName, courseImage, isSchoolBaseCourse = false } = this.about;
    return (
      <>
        <CourseBanner
          course={bannerData ?? { name: courseName }}
          picture={courseImage || bannerData?.file}
          isRound
          isSchoolBased={isSchoolBaseCourse}
          screen={app.state}
          language={app.state.language}
          color={this.color}
          onInfo={this.introduce}
        >
          {this.ways}
        </CourseBanner>
        {isSchoolBaseCourse && (
          <SchoolChoices
            {...{ app, teaches }}
            status={courseFilter}
            counts={statusStatistic}
            onStatus={this.chooseStatus}
          />
        )}
      </>
    );
  }
  render() {
    const { courseRawData, courseFilter, progress } = this.state;
    const text = say(this.app, this.texts, `noContentJson.${courseFilter}`);
    return (
      <View style={styles.page}>
        <CourseList
          app={this.app}
          entries={courseRawData}
          isWide={isSeries(this.about.courseId)}
          header={this.header()}
          empty={<ListState app={this.app} progress={progress} text={text} onRetry={this.load} />}
          hasScrollButtons
          onOpen={this.open}
          onPull={this.load}
          {...this.cards}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
