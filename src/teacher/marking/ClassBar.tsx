/*
 * Draws the choice of class and a row of status chips with their counts. It holds no state: the
 * chosen class and status come in from the parent, and taps go back through onClass and onStatus.
 * While no class is chosen, an extra entry with an empty value stands first, so that the empty
 * classId has an option to match.
 */
import { StyleSheet, View } from 'react-native';
import type { PupilReportRecord } from '../../api/marking';
import type { SchoolClassRecord } from '../../api/records';
import type { App } from '../../app/App';
import { two } from '../../app/dates';
import { say } from '../../app/talk';
import { Choice } from '../../courses/Choice';
import { gradeOfClass } from '../../courses/grades';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { markingTexts } from './texts';
import { STATUSES, type WorkStatus, worksIn } from './works';

/**
 * A chip has this as its text colour while unchosen and as its background once chosen.
 */
const COLORS: Record<WorkStatus, string> = {
  all: colors.blueDark,
  submitted: colors.blueDark,
  notSubmitted: colors.redDark,
  marked: colors.greenDark,
  notMarked: colors.orangeDark,
};

interface Props {
  app: App;
  classes: SchoolClassRecord[];
  classId: string;
  works: PupilReportRecord[];
  status: WorkStatus;
  onClass: (classId: string) => void;
  onStatus: (status: WorkStatus) => void;
}
/** Which class, and how many of its works have come, are marked, or wait. */
export const ClassBar = ({ app, classes, classId, works, status, onClass, onStatus }: Props) => (
  <View style={styles.bar}>
    <Choice
      app={app}
      options={[
        ...(classId ? [] : [{ value: '', text: say(app, markingTexts, 'chooseClass') }]),
        ...classes.map((one, place) => {
          // Grade 3 and class name B give "3-B". The longer text puts the place in the list before
          // it, counted from one.
          const short = `${gradeOfClass(app.state.region, one)}-${one.class_name}`;
          // Turned into a string because the classId it is matched with is one.
          return { value: String(one.class_id), text: `${two(place + 1)}. ${short}`, short };
        }),
      ]}
      chosen={classId}
      onChoose={onClass}
    />
    <View accessibilityRole="tablist" style={styles.chips}>
      {STATUSES.map((one) => {
        const isChosen = one === status;
        // The text turns white on the chosen chip, as its own colour then fills the background and
        // would hide it.
        const ink = isChosen ? colors.white : COLORS[one];
        const text = say(app, markingTexts, one);
        // Counted from all works of the class, not from the filtered list, so the numbers stay the
        // same whichever chip is chosen.
        const count = worksIn(one, works).length;
        return (
          <Tap
            key={one}
            label={`${text} ${count}`}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onStatus(one)}
            style={[styles.chip, isChosen && { backgroundColor: COLORS[one] }]}
          >
            <Txt bold kind="small" color={ink}>
              {text}
            </Txt>
            <Txt bold color={ink}>
              {count}
            </Txt>
          </Tap>
        );
      })}
    </View>
  </View>
);

/**
 * Both rows may wrap, and the chips may shrink, so long labels move to a new line on narrow
 * screens instead of running off the edge.
 */
const styles = StyleSheet.create({
  bar: {
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  chips: { flexShrink: 1, justifyContent: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  chip: {
    minHeight: touch,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    backgroundColor: colors.white,
  },
});
