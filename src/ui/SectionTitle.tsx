import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from './Txt';
import { space, touch } from './theme';

interface Props {
  text: string;
  /** Stands at the end of the line, such as a small quiet button. */
  children?: ReactNode;
}
/** Names what stands below it, where a screen shows more than one thing. */
export const SectionTitle = ({ text, children }: Props) => (
  <View style={styles.line}>
    <Txt accessibilityRole="header" bold kind="large" lines={2} style={styles.text}>
      {text}
    </Txt>
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: {
    minHeight: touch,
    paddingHorizontal: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  text: { flex: 1 },
});
