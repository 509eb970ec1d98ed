import type { Id } from '../../api/records';
import type { Home } from './homeState';

/** Every course gets a page of its own, which stands for the category, too. */
export function openCourse({ navigation, state }: Home, courseId: Id, courseName: string): void {
  const { menuImage: courseImage, isSchoolBaseCourse } = state;
  navigation.push('KidHome2', { courseId, courseName, courseImage, isSchoolBaseCourse });
}
