import { StyleSheet } from 'react-native';
import { Txt } from './Txt';

/** What a screen is called whose pictures say it to the eye. */
export const HeardTitle = ({ text }: { text: string }) => (
  <Txt accessibilityRole="header" lines={1} style={styles.unseen}>
    {text}
  </Txt>
);
/** A browser knows windows by their label. */
export const WindowName = (_props: { text: string }) => null;

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
