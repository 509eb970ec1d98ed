import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';

export interface FormScrollProps {
  /** Height of what stands above on the screen. */
  top?: number;
  scroll?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** Keeps the field with the focus above the keyboard. A short form stands in the middle. */
export const FormScroll = ({ top = 0, scroll, style, children }: FormScrollProps) => (
  <KeyboardAvoidingView
    // An iPhone's scroll view does it by itself.
    behavior={device.os === 'android' ? 'padding' : undefined}
    keyboardVerticalOffset={top}
    style={styles.fill}
  >
    <ScrollView
      ref={scroll}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
