/*
 * Draws a labelled radio group of rounded buttons that wrap onto further lines. It holds no state:
 * a tap reports its value through onChoose, and the button whose value equals chosen is drawn
 * filled. GradeChoice and SexChoice supply the words and colours.
 */
import { StyleSheet, View } from 'react-native';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';

interface Choice<Value> {
  /**
   * Serves as the React key too, so no two choices of a row may share it.
   */
  value: Value;
  text: string;
  /**
   * Border and word while not chosen; once chosen it fills the button behind a white word, so it
   * must be dark enough for that.
   */
  ink: string;
}
interface RadioRowProps<Value> {
  label: string;
  choices: readonly Choice<Value>[];
  /**
   * A plain string rather than Value, so a stored value can be passed as it is. One that is not
   * among the choices, or undefined, marks nothing.
   */
  chosen?: string;
  onChoose: (value: Value) => void;
}
/** A few short words, one of which is true. */
export const RadioRow = <Value extends string>({
  label,
  choices,
  chosen,
  onChoose,
}: RadioRowProps<Value>) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.choices}>
    <Txt center color={colors.inkSoft}>
      {label}
    </Txt>
    <View style={styles.row}>
      {choices.map(({ value, text, ink }) => {
        const isChosen = value === chosen;
        return (
          <Tap
            key={value}
            label={text}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => onChoose(value)}
            style={[styles.choice, { borderColor: ink }, isChosen && { backgroundColor: ink }]}
          >
            <Txt bold color={isChosen ? colors.white : ink}>
              {text}
            </Txt>
          </Tap>
        );
      })}
    </View>
  </View>
);

/**
 * The least width keeps a short word such as a grade as easy to hit as a long one.
 */
const styles = StyleSheet.create({
  choices: { gap: space.xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
  choice: {
    minWidth: childTouch,
    height: childTouch,
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
