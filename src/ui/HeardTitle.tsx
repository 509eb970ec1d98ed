import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { tellScreen } from '../platform/heard';
import { Txt } from './Txt';

/** What a screen is called whose pictures say it to the eye. */
export function HeardTitle({ text }: { text: string }) {
  useEffect(() => tellScreen(text), [text]);
  return (
    <Txt accessibilityRole="header" lines={1} style={styles.unseen}>
      {text}
    </Txt>
  );
}
const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
