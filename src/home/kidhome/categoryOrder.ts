import type { CourseMenuRecord, Language, Region } from '../../api/records';
import { isSeries } from '../../courses/gridOf';
import { isSchoolBased } from '../../courses/schoolMenu';
import { type HomeState, noCategory } from './homeState';

const isListed = ({ status }: CourseMenuRecord): boolean => status === 'VALID';

/** The school's own categories come first, then those that every family has. */
export function arrangeCategories(rows: CourseMenuRecord[], region: Region): CourseMenuRecord[] {
  const ofSchool = rows.filter(({ menu_type }) => menu_type !== 'ZOA');
  const forAll = rows.filter((row) => row.menu_type === 'ZOA' && isListed(row));
  return [...(region === 'cn' ? ofSchool.filter(isListed) : ofSchool), ...forAll];
}

/** The first one, unless the school hasn't filled it yet: then the series. */
export function firstCategory(categories: CourseMenuRecord[]): CourseMenuRecord | undefined {
  const [first] = categories;
  const isUnfilled = first && isSchoolBased(first) && Number.parseInt(`${first.num_of_item}`, 10) === 0;
  return (isUnfilled && categories.find(({ id }) => isSeries(id))) || first;
}

/** The state of a home that turns to a category: nothing of it is here yet. */
export function categoryState(category: CourseMenuRecord): Partial<HomeState> {
  const isSchoolBaseCourse = isSchoolBased(category);
  return {
    ...noCategory,
    menuId: `${category.id}`,
    menuImage: category.file ?? '',
    isSchoolBaseCourse,
    courseFilter: isSchoolBaseCourse ? 'inProgress' : 'all',
  };
}

export const categoryPicture = (file?: string | null): string =>
  (file ?? '').replaceAll('\\', '').split('!')[0];

export function categoryName(name: string, language: Language): string {
  const short = name.replace(' - ', '-');
  return language === 'english' ? short.replace('校本課程', ' School Curriculum ') : short;
}
