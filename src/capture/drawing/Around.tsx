import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  type NativeTouchEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import type { Hand } from './Hand';

/** As the board's own window tells where the fingers are. */
function onWindow(event: GestureResponderEvent, { place }: Hand): GestureResponderEvent {
  const moved = <Touch extends NativeTouchEvent>(touch: Touch): Touch => ({
    ...touch,
    locationX: touch.pageX - place.x,
    locationY: touch.pageY - place.y,
  });
  const { nativeEvent } = event;
  const value = { ...moved(nativeEvent), touches: nativeEvent.touches.map(moved) };
  return Object.create(event, { nativeEvent: { value } });
}

/** Once a finger comes down on the board while a hand rests on a tool, all touches are the board's. */
function takingOver(hand: Hand) {
  const { handlers } = hand;
  const pass = (name: keyof typeof handlers) => (event: GestureResponderEvent) =>
    void (handlers[name] as (event: GestureResponderEvent) => void)(onWindow(event, hand));
  return {
    onStartShouldSetResponderCapture: (event: GestureResponderEvent) => {
      const { nativeEvent } = onWindow(event, hand);
      return nativeEvent.touches.length > 1 && !hand.isDown && hand.reaches(nativeEvent);
    },
    onResponderGrant: pass('onResponderGrant'),
    onResponderStart: pass('onResponderStart'),
    onResponderMove: pass('onResponderMove'),
    onResponderEnd: pass('onResponderEnd'),
    onResponderRelease: pass('onResponderRelease'),
    onResponderTerminate: pass('onResponderTerminate'),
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
