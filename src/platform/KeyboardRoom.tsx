import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { device } from './device';
import type { KeyboardRoomProps } from './KeyboardRoom.types';

const [SHOWN, HIDDEN] =
  device.os === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Phones lay the keyboard over the app: what is in here stays above it. */
export function KeyboardRoom({ isOff = false, style, children }: KeyboardRoomProps) {
  const area = useRef<View>(null);
  /** Where the keyboard begins, for as long as it is there. */
  const edge = useRef<number>(undefined);
  const [covered, setCovered] = useState(0);
  const giveWay = () =>
    area.current?.measureInWindow((_left, top, _width, height) =>
      setCovered(Math.max(0, top + height - (edge.current ?? Number.POSITIVE_INFINITY))),
    );
  useEffect(() => {
    if (isOff) return;
    const follow = (at?: number) => {
      edge.current = at;
      giveWay();
    };
    follow(Keyboard.metrics()?.screenY);
    const endings = [
      Keyboard.addListener(SHOWN, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        follow(event.endCoordinates.screenY);
      }),
      Keyboard.addListener(HIDDEN, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        follow();
      }),
      // It may have begun to leave before this came; an iPhone's then still counts as there.
      Keyboard.addListener('keyboardDidHide', () => follow()),
    ];
    return () => {
      for (const ending of endings) ending.remove();
    };
  }, [isOff]);
  return (
    <View ref={area} onLayout={giveWay} style={[style, covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
