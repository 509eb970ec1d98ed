import { fetchCourse } from '../api/courses';
import type { ScreenProps } from '../app/Screen';
import { type HomeworkPageParams, HomeworkScreen } from './overview/HomeworkScreen';

/** The homework of a course inside the school's own; a course among it opens another page on top. */
export class StudentRecord2 extends HomeworkScreen<HomeworkPageParams> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.courseName });

  protected get about() {
    return this.params;
  }
  protected get classes() {
    return this.params.classes;
  }
  protected fetchCourse = () => fetchCourse(this.app, this.params.courseId);
}
