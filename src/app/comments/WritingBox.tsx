/*
 * A labelled field of several lines for writing a comment. The text lives with the caller: what is
 * typed goes out through `onChange` and shows once it comes back as `value`. Whether somebody is
 * writing comes from `useWriting`, whose events are spread onto the field and whose flag turns the
 * border blue.
 */
import { StyleSheet, View } from 'react-native';
import { Field } from '../../ui/Field';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import type { App } from '../App';
import { useWriting } from '../useWriting';

interface Props {
  app: App;
  /** What one is asked to write. */
  label: string;
  value: string;
  /**
   * Gets the whole text after each change, not just what was added.
   */
  onChange: (text: string) => void;
  /** One has come here to write. */
  autoFocus?: boolean;
}
/** Room for a few lines of one's own. */
export function WritingBox({ app, label, value, onChange, autoFocus }: Props) {
  const { isWriting, events } = useWriting(app);
  return (
    <View style={styles.place}>
      <Txt>{label}</Txt>
      <Field
        accessibilityLabel={label}
        multiline
        autoFocus={autoFocus}
        keyboardAppearance="dark"
        value={value}
        onChangeText={onChange}
        style={[styles.box, isWriting && styles.active]}
        {...events}
      />
    </View>
  );
}

/**
 * Serves both as the line height and in the height of the box: 4 × 24 = 96 for the text, plus the
 * padding above and below. Change the two together, or lines will be cut off.
 */
const LINE = 24;
const styles = StyleSheet.create({
  place: { gap: space.s },
  box: {
    height: 4 * LINE + 2 * space.m,
    padding: space.m,
    borderRadius: radius.m,
    borderWidth: 2,
    borderColor: colors.line,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
    lineHeight: LINE,
  },
  active: { borderColor: colors.blue },
});
