/*
 * Draws numbered circles joined by lines, and compares each number with `at` to colour it. The
 * base style of a circle is the present step; `done` and `coming` are laid over it.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { useLowWindow } from '../form/AccountFormFrame';
import { stepName } from '../form/StepArrows';
import { regTexts } from './texts';

const STEPS = [1, 2, 3, 4];
const LAST = 4;
const CIRCLE = 36;

/** The four steps of a new family, and where it is; at the last everything is done. */
export function RegProgress({ app, at }: { app: App; at: number }) {
  if (useLowWindow()) return null;
  // To a screen reader the bar is one image with one label, the present step and its name, not
  // four circles and four words.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${stepName({ at, of: LAST }, app.state.language)}: ${say(app, regTexts, `step${at as 1}`)}`}
      style={styles.bar}
    >
      {STEPS.map((step) => {
        // At 3, steps 1 and 2 get a check, 3 keeps its number on dark green and 4 is pale. At 4,
        // `step < at` is false for the last one, so the second half gives it its check.
        const isDone = step < at || at === LAST;
        const isComing = step > at;
        return (
          <View key={step} style={styles.step}>
            {step > 1 && <View style={[styles.line, step <= at && styles.passed]} />}
            <View style={[styles.circle, isDone && styles.done, isComing && styles.coming]}>
              {isDone ? (
                <Icon name="check" size={20} color={colors.greenDark} />
              ) : (
                <Txt inBar bold color={isComing ? colors.greenDark : colors.white}>
                  {step}
                </Txt>
              )}
            </View>
            <Txt
              inBar
              center
              kind="tiny"
              color={isComing ? colors.inkFaint : colors.greenDark}
              style={styles.name}
            >
              {say(app, regTexts, `step${step}`)}
            </Txt>
          </View>
        );
      })}
    </View>
  );
}
/**
 * A line runs from the middle of the step before to the middle of its own, less half a circle at
 * both ends. Its top is 36 / 2 - 2 = 16, so with a height of 4 it lies around 18, the middle of
 * the circle. This needs steps of equal width.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: space.s,
    paddingBottom: space.m,
    backgroundColor: colors.white,
  },
  step: { flex: 1, maxWidth: 150, alignItems: 'center', gap: 2 },
  name: { paddingHorizontal: 2 },
  line: {
    position: 'absolute',
    top: CIRCLE / 2 - 2,
    left: '-50%',
    right: '50%',
    height: 4,
    marginHorizontal: CIRCLE / 2,
    backgroundColor: colors.line,
  },
  passed: { backgroundColor: colors.green },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.greenDark,
  },
  done: { borderWidth: 3, borderColor: colors.green, backgroundColor: colors.white },
  coming: { backgroundColor: colors.line },
});
