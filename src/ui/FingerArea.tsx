import type { PressableProps } from 'react-native';
import { Touchable } from './Touchable';

/** Takes the taps of whoever sees it; keyboards and screen readers have another way to the same. */
export const FingerArea = (props: PressableProps) => (
  <Touchable accessible={false} tabIndex={-1} {...props} />
);
