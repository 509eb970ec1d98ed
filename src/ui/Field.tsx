import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { growthOf, letters } from './letters';
import { colors, font, size } from './theme';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}
/** Where somebody writes: its letters grow as far as all others. */
export const Field = ({ style, ...input }: Props) => (
  <TextInput maxFontSizeMultiplier={growthOf(size.body)} {...input} style={[styles.text, style, ringless]} />
);

/** What lies around it shows the focus. No style sheet: only so does it outweigh the page's own ring. */
const ringless = { outlineStyle: 'solid', outlineWidth: 0 } as const;
const styles = StyleSheet.create({
  text: { fontFamily: font.normal, fontSize: letters(size.body).fontSize, color: colors.ink },
});
