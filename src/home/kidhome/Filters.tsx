import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import { Choice } from '../../courses/Choice';
import { Txt } from '../../ui/Txt';
import { colors, space, touch } from '../../ui/theme';
import { homeText } from '../texts';
import { classesInGrade, className, classValue, gradesOf } from './classes';
import type { HomeState } from './homeState';

type Filter = Pick<HomeState, 'gradeFilterValue' | 'classFilterValue'>;
interface Props extends Filter {
  app: App;
  classes: HomeState['classList'];
  onChoose: (filter: Partial<Filter>) => void;
}
/** Teachers see the courses of all their classes, of one grade or of one class. */
export function Filters({ app, classes, gradeFilterValue, classFilterValue, onChoose }: Props) {
  if (!classes.length) {
    return (
      <View style={styles.bar}>
        <Txt kind="small" color={colors.inkSoft}>
          {homeText(app, 'noClassList')}
        </Txt>
      </View>
    );
  }
  const grades = gradesOf(classes).map((grade) => ({ value: grade, text: grade }));
  const inGrade = classesInGrade(classes, gradeFilterValue).map((one) => ({
    value: classValue(one),
    text: className(one),
  }));
  return (
    <View style={[styles.bar, isLow(app.state) && styles.beside]}>
      <Choice
        app={app}
        options={[{ value: '', text: homeText(app, 'displayAllGrades') }, ...grades]}
        chosen={gradeFilterValue}
        // Another grade has other classes.
        onChoose={(value) => onChoose({ gradeFilterValue: value, classFilterValue: '' })}
      />
      <Choice
        app={app}
        options={[{ value: '', text: homeText(app, 'displayAllClasses') }, ...inGrade]}
        chosen={classFilterValue}
        onChoose={(value) => onChoose({ classFilterValue: value })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: touch + space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
  },
  // The tabs stand in the same line.
  beside: {
    flexGrow: 2,
    flexBasis: 300,
    minHeight: touch,
    paddingVertical: 0,
    paddingRight: 0,
    gap: space.xs,
  },
});
