import { type Ref, useContext, useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps, type View } from 'react-native';
import { isDown } from './fingers';
import { TapSound } from './TapSound';

interface Props extends PressableProps {
  ref?: Ref<View>;
}
/**
 * What can be pressed, by a finger that comes and goes. Phones end a press as soon as any finger is lifted, and Android has
 * the view below a thumb that rests take the taps of all others, too.
 */
export function Touchable({ onPress, ...props }: Props) {
  /** The first one that came down on it. */
  const own = useRef<string>(undefined);
  const leave = ({ nativeEvent: { changedTouches } }: GestureResponderEvent) => {
    if (changedTouches.some(({ identifier }) => identifier === own.current)) own.current = undefined;
  };
  return (
    <Pressable
      // Android has a click of its own.
      android_disableSound={useContext(TapSound) !== undefined}
      onTouchStart={({ nativeEvent }) => {
        own.current ??= nativeEvent.identifier;
      }}
      onTouchEnd={leave}
      onTouchCancel={leave}
      // Apple's reader would touch what lies in the middle, which may be something else.
      onAccessibilityTap={props.disabled || !onPress ? undefined : () => onPress({} as GestureResponderEvent)}
      onPress={
        onPress && ((event) => (own.current !== undefined && isDown(own.current, event)) || onPress(event))
      }
      {...props}
    />
  );
}
