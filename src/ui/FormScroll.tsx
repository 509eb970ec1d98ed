import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { device } from '../platform/device';
import { KeyboardRoom } from '../platform/KeyboardRoom';

export interface FormScrollProps {
  scroll?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
  /** Doesn't scroll along, and rides on the keyboard; null where it isn't always there. */
  foot?: ReactNode;
  children: ReactNode;
}
/** Keeps the field with the focus above the keyboard. */
export const FormScroll = ({ scroll, style, foot, children }: FormScrollProps) => (
  // An iPhone's scroll view does it by itself, but not for what stands below.
  <KeyboardRoom isOff={device.os === 'ios' && foot === undefined} style={styles.fill}>
    <ScrollView
      ref={scroll}
      automaticallyAdjustKeyboardInsets={foot === undefined}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
    {foot}
  </KeyboardRoom>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
