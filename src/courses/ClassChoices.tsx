/*
 * Offers a teacher two linked choices, a grade and a class within it, both drawn from the same
 * list of classes. The filter is the caller's: either choice reports a complete new filter, and
 * what is shown changes only when that comes back as a prop. An empty string in a field stands for
 * the entry that shows all.
 */
import { StyleSheet, View } from 'react-native';
import type { SchoolClassRecord } from '../api/records';
import type { App } from '../app/App';
import { isLow } from '../app/layout';
import { say } from '../app/talk';
import { grown } from '../ui/letters';
import { Txt } from '../ui/Txt';
import { colors, size, space, touch } from '../ui/theme';
import { Choice } from './Choice';
import { type ClassFilter, classesInGrade, classValue, gradesOf } from './classes';
import { gradeName } from './grades';
import { courseTexts } from './texts';

interface Props {
  app: App;
  classes: SchoolClassRecord[];
  filter: ClassFilter;
  onChoose: (filter: ClassFilter) => void;
}
/** Teachers see the courses of all their classes, of one grade or of one class. */
export function ClassChoices({ app, classes, filter, onChoose }: Props) {
  const { gradeFilterValue, classFilterValue } = filter;
  // Without classes a line of text takes the place of both choices, and the filter stays as the
  // caller has it.
  if (!classes.length) {
    return (
      <View style={styles.bar}>
        <Txt kind="small" color={colors.inkSoft}>
          {say(app, courseTexts, 'noClassList')}
        </Txt>
      </View>
    );
  }
  const { region } = app.state;
  const nameOf = ({ grade_type, class_name }: SchoolClassRecord) =>
    `${gradeName(region, grade_type)} ${class_name}`;
  const grades = gradesOf(classes).map((grade) => ({
    value: grade,
    text: gradeName(region, grade),
  }));
  // The year is told only in the picker's list; the button shows the short name, with grade and
  // class alone.
  const inGrade = classesInGrade(classes, gradeFilterValue).map((one) => ({
    value: classValue(one),
    text: `${one.year_name} ${nameOf(one)}`,
    short: nameOf(one),
  }));
  // A new grade also clears the class. If the old one were kept and had no place in the new list,
  // Choice would fall back to its first entry and show all classes while the filter still held the
  // old class. A new class leaves the grade as it is.
  return (
    <View style={[styles.bar, isLow(app.state) && [styles.beside, { flexBasis: grown(248, size.small) }]]}>
      <Choice
        app={app}
        options={[{ value: '', text: say(app, courseTexts, 'displayAllGrades') }, ...grades]}
        chosen={gradeFilterValue}
        // Another grade has other classes.
        onChoose={(value) => onChoose({ gradeFilterValue: value, classFilterValue: '' })}
      />
      <Choice
        app={app}
        options={[{ value: '', text: say(app, courseTexts, 'displayAllClasses') }, ...inGrade]}
        chosen={classFilterValue}
        onChoose={(value) => onChoose({ gradeFilterValue, classFilterValue: value })}
      />
    </View>
  );
}

/**
 * On a low screen beside comes after bar, so its zero paddings and smaller height win.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: touch + space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.m,
    rowGap: space.xs,
  },
  // The tabs stand in the same line.
  beside: {
    flexGrow: 1,
    maxWidth: '100%',
    minHeight: touch,
    paddingVertical: 0,
    paddingHorizontal: 0,
    columnGap: space.xs,
  },
});
