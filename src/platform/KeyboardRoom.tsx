import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, View } from 'react-native';
import { device } from './device';
import type { KeyboardRoomProps } from './KeyboardRoom.types';

const [SHOWN, HIDDEN] =
  device.os === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Phones lay the keyboard over the app: what is in here stays above it. */
export function KeyboardRoom({ isOff = false, style, children }: KeyboardRoomProps) {
  const area = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (isOff) return;
    const giveWay = (keyboardTop: number) =>
      area.current?.measureInWindow((_left, top, _width, height) =>
        setCovered(Math.max(0, top + height - keyboardTop)),
      );
    const follow = (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      giveWay(event.endCoordinates.screenY);
    };
    const up = Keyboard.metrics();
    if (up) giveWay(up.screenY);
    const endings = [
      Keyboard.addListener(SHOWN, follow),
      Keyboard.addListener(HIDDEN, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setCovered(0);
      }),
      // It may have begun to leave before this came; an iPhone's then still counts as there.
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => {
      for (const ending of endings) ending.remove();
    };
  }, [isOff]);
  return (
    <View ref={area} style={[style, covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
