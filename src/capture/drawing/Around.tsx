import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import type { Hand } from './Hand';

/** Once a finger comes down on the board while a hand rests on a tool, all touches are the board's. */
function takingOver(hand: Hand) {
  const { onResponderGrant, onResponderStart, onResponderMove, onResponderEnd } = hand.handlers;
  const { onResponderRelease, onResponderTerminate } = hand.handlers;
  return {
    onStartShouldSetResponderCapture: (event: GestureResponderEvent) =>
      event.nativeEvent.touches.length > 1 && !hand.isDown && hand.isTouchedBy(event),
    onResponderGrant,
    onResponderStart,
    onResponderMove,
    onResponderEnd,
    onResponderRelease,
    onResponderTerminate,
  };
}

interface Props {
  hand: Hand;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** What lies around the board and its tools: a hand that rests on a tool holds up nobody who draws. */
export function Around({ hand, style, children }: Props) {
  const [handlers] = useState(() => takingOver(hand));
  return (
    // Browsers never ask the outermost of the views that take touches.
    <View onStartShouldSetResponder={() => false} style={{ flex: 1 }}>
      <View style={style} {...handlers}>
        {children}
      </View>
    </View>
  );
}
