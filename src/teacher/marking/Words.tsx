import { useEffect } from 'react';
import { Keyboard, type StyleProp, StyleSheet, TextInput, type ViewStyle } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { ringless, type useWriting } from '../../app/useWriting';
import { letters } from '../../ui/letters';
import { colors, font, radius, size, space } from '../../ui/theme';
import { markingTexts } from './texts';

interface Props {
  app: App;
  text: string;
  writing: ReturnType<typeof useWriting>;
  onChange: (text: string) => void;
  style: StyleProp<ViewStyle>;
}
/** What the teacher writes to the child. */
export function Words({ app, text, writing: { isWriting, events }, onChange, style }: Props) {
  const label = say(app, markingTexts, 'commentHere');
  // Some phones put the keyboard away and leave the field as it is.
  useEffect(() => {
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hiding.remove();
  }, []);
  return (
    <TextInput
      accessibilityLabel={label}
      placeholder={label}
      placeholderTextColor={colors.inkFaint}
      multiline
      value={text}
      onChangeText={onChange}
      style={[styles.words, style, isWriting && styles.active, ringless]}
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
    fontFamily: font.normal,
    fontSize: letters(size.body).fontSize,
    color: colors.ink,
  },
  active: { borderColor: colors.plum },
});
