import type { PressableProps } from 'react-native';
import { Touchable } from './Touchable';

/** For the taps of whoever sees it; keyboards and screen readers have another way to the same, or miss nothing. */
export const forFingers = { accessible: false, tabIndex: -1 } as const;
export const FingerArea = (props: PressableProps) => <Touchable {...forFingers} {...props} />;
