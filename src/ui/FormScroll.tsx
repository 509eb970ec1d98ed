import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { device } from '../platform/device';
import { showField } from '../platform/fieldInView';
import { KeyboardRoom } from '../platform/KeyboardRoom';
import { onSize } from './onSize';
import { ScrollArea } from './ScrollArea';

export interface FormScrollProps {
  scroll?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
  /** Doesn't scroll along, and rides on the keyboard; null where it isn't always there. */
  foot?: ReactNode;
  children: ReactNode;
}
/** Keeps the field with the focus above the keyboard. */
export function FormScroll({ scroll, style, foot, children }: FormScrollProps) {
  // An iPhone's scroll view does it by itself, but not for what stands below.
  const isAlone = foot === undefined;
  const list = useRef<ScrollView>(null);
  useImperativeHandle(scroll, () => list.current as ScrollView);
  return (
    <KeyboardRoom isOff={device.os === 'ios' && isAlone} style={styles.fill}>
      <ScrollArea
        scroll={list}
        onLayout={isAlone ? undefined : onSize(({ height }) => showField(list.current, height))}
        automaticallyAdjustKeyboardInsets={isAlone}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={style}
      >
        {children}
      </ScrollArea>
      {foot}
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
