import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { styledScale } from '../platform/letters';
import { growthOf } from './letters';
import { colors, font, size } from './theme';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** How many times as large its letters may become. */
  most?: number;
}
/** Where somebody writes: its letters grow as far as all others, unless it has little room. */
export const Field = ({ style, most = growthOf(size.body), ...input }: Props) => (
  <TextInput
    maxFontSizeMultiplier={most}
    {...input}
    style={[styles.text, { fontSize: size.body * styledScale(most) }, style, ringless]}
  />
);

/** What lies around it shows the focus. No style sheet: only so does it outweigh the page's own ring. */
const ringless = { outlineStyle: 'solid', outlineWidth: 0 } as const;
const styles = StyleSheet.create({
  text: { fontFamily: font.normal, color: colors.ink },
});
