import { DONE, isOutage, type Reply } from '../api/ask';
import { fetchClasses, fetchCourse, fetchCourseMenu } from '../api/courses';
import type { CourseRecord, Id, SchoolClassRecord } from '../api/records';
import { drawerScreenHeader } from '../app/drawerHeader';
import type { ScreenContext } from '../app/Screen';
import { say } from '../app/talk';
import { type ClassFilter, chosenClasses, gradeAsked, noFilter } from '../courses/classes';
import { isSchoolBased } from '../courses/schoolMenu';
import { forgetCounts } from './marking/unmarked';
import { HomeworkScreen } from './overview/HomeworkScreen';
import { overviewTexts } from './overview/texts';

/** All homework of the school's own course, by grade and class. */
export class StudentRecord extends HomeworkScreen<object> {
  static navigationOptions = ({ app }: ScreenContext) =>
    drawerScreenHeader({ app }, say(app, overviewTexts, 'title'));
  private courseId: Id = 0;
  private allClasses: SchoolClassRecord[] = [];
  private filter = noFilter;

  protected onMount(): void {
    forgetCounts();
    super.onMount();
  }
  protected get about() {
    return {
      courseId: this.courseId,
      courseName: say(this.app, overviewTexts, 'title'),
      courseImage: this.state.bannerData?.file,
      isSchoolBaseCourse: true,
    };
  }
  protected get classes() {
    return chosenClasses(this.allClasses, this.filter);
  }
  protected get part() {
    return { ...super.part, grade: gradeAsked(this.filter) };
  }
  protected get cards() {
    return { ...super.cards, showsGrade: true };
  }
  protected get teaches() {
    return { classes: this.allClasses, filter: this.filter, onFilter: this.choose };
  }
  private choose = (filter: ClassFilter): void => {
    this.filter = filter;
    this.setState({ courseRawData: [] }, this.load);
  };

  /** The one that the home shows, or else the school's first. */
  private async findCourse(): Promise<Reply<Id | undefined>> {
    const { schoolBaseCourseId } = this.app.state;
    if (schoolBaseCourseId) return { result: DONE, data: schoolBaseCourseId };
    const menu = await fetchCourseMenu(this.app);
    return { ...menu, data: menu.data.rows.find(isSchoolBased)?.id };
  }
  protected async fetchCourse(): Promise<Reply<CourseRecord | undefined>> {
    const own = await this.findCourse();
    if (own.result !== DONE || !own.data) return { ...own, data: undefined };
    this.courseId = own.data;
    const [classes, course] = await Promise.all([
      fetchClasses(this.app),
      fetchCourse(this.app, this.courseId),
    ]);
    if (isOutage(classes)) return { ...classes, data: undefined };
    this.allClasses = classes.data.rows;
    return course;
  }
}
