import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, type TextProps } from 'react-native';
import { colors, font, size } from './theme';

export interface TxtProps extends TextProps {
  kind?: keyof typeof size;
  bold?: boolean;
  center?: boolean;
  color?: string;
  lines?: number;
  children?: ReactNode;
}
/** Every text of the app. */
export const Txt = ({ kind = 'body', bold, center, color, lines, style, ...props }: TxtProps) => (
  <Text
    numberOfLines={lines}
    style={[
      styles.text,
      styles[kind],
      bold && styles.bold,
      center && styles.center,
      color ? { color } : null,
      style,
    ]}
    {...props}
  />
);

const sized = (value: number) => ({ fontSize: value, lineHeight: Math.round(value * 1.35) });
const styles = StyleSheet.create({
  text: { fontFamily: font.normal, color: colors.ink },
  // Phones take the weight from the font alone; in a browser Chinese letters need it said.
  bold: { fontFamily: font.bold, ...Platform.select({ web: { fontWeight: '700' } }) },
  center: { textAlign: 'center' },
  tiny: sized(size.tiny),
  small: sized(size.small),
  body: sized(size.body),
  large: sized(size.large),
  title: sized(size.title),
  huge: sized(size.huge),
});
