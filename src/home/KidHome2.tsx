import { isOutage } from '../api/ask';
import { fetchCourse } from '../api/courses';
import type { CourseItemRecord } from '../api/records';
import type { ScreenProps } from '../app/Screen';
import { fetchBookmarks } from '../courses/bookmarks';
import { type CoursePageParams, CourseScreen } from '../courses/CourseScreen';
import { openRow } from '../courses/openRow';

declare module '../app/navigation' {
  interface RouteParams {
    KidHome2: CoursePageParams;
  }
}

/** One course with its rows; a course among them opens another page on top. */
export class KidHome2 extends CourseScreen {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.courseName });

  protected get about() {
    return this.params;
  }

  protected catchUp(isOld: boolean) {
    if (isOld) void fetchBookmarks(this.app);
    return super.catchUp(isOld);
  }
  protected async fetchCourse() {
    const [course, bookmarks] = await Promise.all([
      fetchCourse(this.app, this.params.courseId),
      fetchBookmarks(this.app),
    ]);
    return isOutage(bookmarks) ? { ...bookmarks, data: undefined } : course;
  }
  protected open = (row: CourseItemRecord) => {
    const { stage: filter, openCourse } = this;
    openRow(this.app, row, { course: this.state.bannerData, filter, openCourse });
  };
  private openCourse = ({ ref_id, name = '' }: CourseItemRecord) => {
    const { courseImage, isSchoolBaseCourse } = this.params;
    this.navigation.push('KidHome2', { courseId: ref_id, courseName: name, courseImage, isSchoolBaseCourse });
  };
}
