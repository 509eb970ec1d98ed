import { Pressable, type PressableProps } from 'react-native';

/** Takes the taps of whoever sees it; keyboards and screen readers have another way to the same. */
export const FingerArea = (props: PressableProps) => (
  <Pressable accessible={false} tabIndex={-1} {...props} />
);
