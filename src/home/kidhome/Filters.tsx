import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { homeText } from '../texts';
import { classesInGrade, className, classValue, gradesOf } from './classes';
import type { HomeState } from './homeState';

type Filter = Pick<HomeState, 'gradeFilterValue' | 'classFilterValue'>;
interface Props extends Filter {
  app: App;
  classes: HomeState['classList'];
  onChoose: (filter: Partial<Filter>) => void;
}
interface Option {
  value: string;
  text: string;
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

interface ChoiceProps {
  app: App;
  options: Option[];
  chosen: string;
  onChoose: (value: string) => void;
}
function Choice({ app, options, chosen, onChoose }: ChoiceProps) {
  const selected = Math.max(
    0,
    options.findIndex(({ value }) => value === chosen),
  );
  const open = () =>
    app.openPicker({
      title: homeText(app, 'pleaseChoose'),
      confirm: homeText(app, 'confirm'),
      cancel: homeText(app, 'cancel'),
      labels: options.map(({ text }) => text),
      selected,
      onChoose: (place) => onChoose(options[place].value),
    });
  return (
    <Tap label={options[selected].text} onPress={open} style={styles.choice}>
      <Txt bold kind="small" lines={1} color={colors.orangeDark} style={styles.text}>
        {options[selected].text}
      </Txt>
      <Icon name="down" size={18} color={colors.orangeDark} />
    </Tap>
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
  choice: {
    flex: 1,
    maxWidth: 320,
    height: touch,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: colors.orangePale,
  },
  text: { flexShrink: 1 },
});
