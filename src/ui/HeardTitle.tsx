import { StyleSheet, View } from 'react-native';
import { heading } from '../platform/heard';
import { useName } from './names';

/** What a screen is called whose pictures say it to the eye. */
export function HeardTitle({ text }: { text: string }) {
  useName('own', text);
  return (
    <View
      {...heading}
      accessible
      accessibilityRole="header"
      accessibilityLabel={text}
      style={styles.unseen}
    />
  );
}
/** The same of what lies over a screen. */
export const WindowName = HeardTitle;

// Readers pass over what has no size, or can't be seen at all.
const styles = StyleSheet.create({ unseen: { position: 'absolute', top: 0, left: 0, width: 1, height: 1 } });
