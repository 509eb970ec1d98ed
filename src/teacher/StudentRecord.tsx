/*
 * Loads the school's own courses, shows the homework of the first one and puts the others into a
 * banner. `fetchCourse` fills the fields, and the getters hand them to the base screen, so until
 * it has answered they describe no course and no classes. A new choice of grade or class empties
 * the list and loads again with the new filter.
 */
import { DONE, isOutage, type Reply } from '../api/ask';
import { fetchClasses, fetchCourseMenu } from '../api/courses';
import type { CourseItemRecord, Id, SchoolClassRecord } from '../api/records';
import { drawerScreenHeader } from '../app/drawerHeader';
import type { ScreenContext } from '../app/Screen';
import { say } from '../app/talk';
import { BannerWays } from '../courses/BannerWays';
import { type ClassFilter, chosenClasses, gradeAsked, noFilter } from '../courses/classes';
import { isSchoolBased } from '../courses/schoolMenu';
import { HomeworkScreen } from './overview/HomeworkScreen';
import { OtherCourse } from './overview/OtherCourse';
import { fetchSchoolCourses } from './overview/schoolCourses';
import { overviewTexts } from './overview/texts';

/** All homework of the school's own course, by grade and class. Where it has several, the banner leads to the others. */
export class StudentRecord extends HomeworkScreen<object> {
  static navigationOptions = ({ app }: ScreenContext) =>
    drawerScreenHeader({ app }, say(app, overviewTexts, 'title'));
  private courseId: Id = 0;
  private others: CourseItemRecord[] = [];
  /** Nobody is told that she has none before the cloud has answered. */
  private allClasses?: SchoolClassRecord[];
  private filter = noFilter;

  protected get about() {
    return {
      courseId: this.courseId,
      courseName: say(this.app, overviewTexts, 'title'),
      isSchoolBaseCourse: true,
    };
  }
  protected get classes() {
    return chosenClasses(this.allClasses ?? [], this.filter);
  }
  protected get part() {
    return { ...super.part, grade: gradeAsked(this.filter) };
  }
  protected get cards() {
    return { ...super.cards, showsGrade: true };
  }
  protected get ways() {
    const { app, others, classes, since, open: onOpen } = this;
    // With a single course there is nothing to lead to, so no banner is drawn.
    if (!others.length) return undefined;
    return (
      <BannerWays isSmall app={app}>
        {others.map((course) => (
          <OtherCourse key={course.ref_id} {...{ app, course, classes, since, onOpen }} />
        ))}
      </BannerWays>
    );
  }
  protected get teaches() {
    const { allClasses: classes, filter, choose: onFilter } = this;
    // Undefined until the classes are known, which differs from an empty list, the answer for a
    // teacher without classes.
    return classes && { classes, filter, onFilter };
  }
  private choose = (filter: ClassFilter): void => {
    // The filter has to change before `load` runs, because `part` and `classes` read it from the
    // field.
    this.filter = filter;
    this.setState({ courseRawData: [] }, this.load);
  };

  protected async fetchCourse(): Promise<Reply<CourseItemRecord | undefined>> {
    const [menu, classes] = await Promise.all([fetchCourseMenu(this.app), fetchClasses(this.app)]);
    // Returns before `allClasses` is touched, so a failed request leaves the earlier list, or
    // undefined on the first visit.
    if (isOutage(classes)) return { ...classes, data: undefined };
    this.allClasses = classes.data.rows;
    const ids = menu.data.rows.filter(isSchoolBased).map(({ id }) => id);
    // Hands on the menu's own result. A menu that came but names no course of the school's own
    // thus ends as a success without a course.
    if (menu.result !== DONE || !ids.length) return { ...menu, data: undefined };
    const { result, data } = await fetchSchoolCourses(this.app, ids, classes.data.rows);
    const [course, ...others] = data;
    // An empty list leaves `course` undefined, and the id falls back to 0.
    this.courseId = course?.ref_id ?? 0;
    this.others = others;
    return { result, data: course };
  }
}
