/*
 * Shows a field of several lines for the comment, and keeps no state: the text comes from the
 * caller and each change goes back through onChange.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import type { useWriting } from '../../app/useWriting';
import { Field } from '../../ui/Field';
import { colors, radius, space } from '../../ui/theme';
import { markingTexts } from './texts';

interface Props {
  app: App;
  text: string;
  /**
   * The caller runs the hook and hands its result in, so it can use the same writing state
   * elsewhere.
   */
  writing: ReturnType<typeof useWriting>;
  onChange: (text: string) => void;
  style: StyleProp<ViewStyle>;
}
/** What the teacher writes to the child. */
export function Words({ app, text, writing: { isWriting, events }, onChange, style }: Props) {
  // Serves as placeholder and as accessibility label, since a placeholder is gone once there is
  // text.
  const label = say(app, markingTexts, 'commentHere');
  // The active style comes last, so its border colour wins over the caller's style.
  return (
    <Field
      accessibilityLabel={label}
      placeholder={label}
      placeholderTextColor={colors.inkFaint}
      multiline
      value={text}
      onChangeText={onChange}
      style={[styles.words, style, isWriting && styles.active]}
      {...events}
    />
  );
}

const styles = StyleSheet.create({
  words: {
    minHeight: 76,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    borderWidth: 2,
    borderColor: colors.line,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
  },
  active: { borderColor: colors.plum },
});
