import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import type { Hand } from './Hand';

/** Once a finger comes down on the board while a hand rests on a tool or above them, all touches are the board's. */
function takingOver(hand: Hand) {
  const { onResponderGrant, onResponderStart, onResponderMove, onResponderEnd } = hand.handlers;
  const { onResponderRelease, onResponderTerminate } = hand.handlers;
  const { onMoveShouldSetResponder, onTouchEnd, onTouchCancel } = hand.handlers;
  return {
    onStartShouldSetResponderCapture: (event: GestureResponderEvent) =>
      event.nativeEvent.touches.length > 1 && !hand.isDown && hand.isTouchedBy(event),
    onResponderGrant,
    onResponderStart,
    onResponderMove,
    onResponderEnd,
    onResponderRelease,
    onResponderTerminate,
    onMoveShouldSetResponder,
    onTouchEnd,
    onTouchCancel,
  };
}

interface Props {
  hand: Hand;
  above: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** The board with its tools and the bar above: a hand that rests on one of those holds up nobody who draws. */
export function Around({ hand, above, style, children }: Props) {
  const [handlers] = useState(() => takingOver(hand));
  return (
    // Browsers never ask the outermost of the views that take touches.
    <View onStartShouldSetResponder={() => false} style={{ flex: 1 }}>
      <View style={{ flex: 1 }} {...handlers}>
        {above}
        <View style={style}>{children}</View>
      </View>
    </View>
  );
}
