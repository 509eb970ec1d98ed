import { Children, type ReactNode } from 'react';
import { Platform, StyleSheet, Text, type TextProps } from 'react-native';
import { heardAs } from '../platform/page';
import { Heading } from './Heading';
import { growthOf, letters } from './letters';
import { colors, font, size } from './theme';

export interface TxtProps extends TextProps {
  kind?: keyof typeof size;
  bold?: boolean;
  center?: boolean;
  /** No last line of a single word or letter, which looks like a mistake in the middle and beside other things. */
  even?: boolean;
  color?: string;
  lines?: number;
  /** It stands in a bar, which never grows with the letters that somebody has chosen for the device. */
  inBar?: boolean;
  /** How many times as large its letters have room to become: whoever needs large ones gets them as large as they fit. */
  room?: number;
  children?: ReactNode;
}
/**
 * The dot between two names begins no line, nor does the star of what has to be filled in. The letters of the app draw a V
 * so near to the blank before it that two words look like one, unless something stands between.
 */
function withMarks(text: ReactNode): ReactNode {
  if (Array.isArray(text)) return Children.map(text, withMarks);
  return typeof text === 'string'
    ? text.replace(/ (?=· |\*$)/g, '\u00a0').replaceAll(' V', ' \u200cV')
    : text;
}

/** Words of another colour within a text: all else they have from it, also the height of its lines. */
export const Tinted = ({ color, children }: { color: string; children: ReactNode }) => (
  <Text style={{ color }}>{children}</Text>
);

/** Every text of the app. */
export const Txt = ({
  kind = 'body',
  bold,
  center,
  even = center,
  color,
  lines,
  inBar,
  room,
  style,
  children,
  ...props
}: TxtProps) => {
  const most = Math.min(growthOf(size[kind]), Math.max(1, room ?? Number.POSITIVE_INFINITY));
  const Words = props.accessibilityRole === 'header' ? Heading : Text;
  return (
    <Words
      numberOfLines={lines}
      textBreakStrategy={even ? 'balanced' : undefined}
      lineBreakStrategyIOS={even ? 'push-out' : undefined}
      allowFontScaling={!inBar}
      maxFontSizeMultiplier={most}
      style={[
        styles.text,
        inBar ? barStyles[kind] : room === undefined ? styles[kind] : letters(size[kind], undefined, most),
        bold && styles.bold,
        center && styles.center,
        even && styles.even,
        color ? { color } : null,
        style,
      ]}
      {...heardAs(children)}
      {...props}
    >
      {withMarks(children)}
    </Words>
  );
};

const styles = StyleSheet.create({
  text: { fontFamily: font.normal, color: colors.ink },
  // Phones take the weight from the font alone; in a browser Chinese letters need it said.
  bold: { fontFamily: font.bold, ...Platform.select({ web: { fontWeight: '700' } }) },
  center: { textAlign: 'center' },
  even: Platform.select({ web: { textWrapStyle: 'balance' } as object, default: {} }),
  tiny: letters(size.tiny),
  small: letters(size.small),
  body: letters(size.body),
  large: letters(size.large),
  title: letters(size.title),
  huge: letters(size.huge),
});
const still = (points: number) => ({ fontSize: points, lineHeight: Math.round(points * 1.2) });
const barStyles = StyleSheet.create({
  tiny: still(size.tiny),
  small: still(size.small),
  body: still(size.body),
  large: still(size.large),
  title: still(size.title),
  huge: still(size.huge),
});
