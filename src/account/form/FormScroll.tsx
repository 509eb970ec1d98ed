import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';

export interface FormScrollProps {
  /** Height of what stands above on the screen. */
  top?: number;
  scroll?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
  /** Doesn't scroll along, and rides on the keyboard; null where it isn't always there. */
  foot?: ReactNode;
  children: ReactNode;
}
/** Keeps the field with the focus above the keyboard. A short form stands in the middle. */
export const FormScroll = ({ top = 0, scroll, style, foot, children }: FormScrollProps) => (
  <KeyboardAvoidingView
    // An iPhone's scroll view does it by itself, but not for what stands below.
    behavior={device.os === 'android' || foot !== undefined ? 'padding' : undefined}
    keyboardVerticalOffset={top}
    style={styles.fill}
  >
    <ScrollView
      ref={scroll}
      automaticallyAdjustKeyboardInsets={foot === undefined}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </ScrollView>
    {foot}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
