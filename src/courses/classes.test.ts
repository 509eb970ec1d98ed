/*
 * Follows a class filter from the list of classes to the text that the course list is asked with.
 */
import type { SchoolClassRecord } from '../api/records';
import { classesInGrade, classValue, gradeAsked, gradesOf } from './classes';

test('a class narrows the list further than its grade', () => {
  const one = (grade_type: string, class_id: string) =>
    ({ grade_id: '5', grade_type, class_id }) as SchoolClassRecord;
  const classes = [one('K1', 'a'), one('K2', 'b'), one('K1', 'c')];
  // The Set in gradesOf keeps the first of equal grades, so K1, K2, K1 gives K1, K2 in order of
  // appearance.
  expect(gradesOf(classes)).toEqual(['K1', 'K2']);
  expect(classesInGrade(classes, 'K1').map(classValue)).toEqual(['5-K1-a', '5-K1-c']);
  expect(gradeAsked({ gradeFilterValue: '', classFilterValue: '' })).toBe('');
  expect(gradeAsked({ gradeFilterValue: 'K1', classFilterValue: '' })).toBe('000000-K1');
  // A chosen class wins over its grade.
  expect(gradeAsked({ gradeFilterValue: 'K1', classFilterValue: '5-K1-a' })).toBe('5-K1-a');
});
