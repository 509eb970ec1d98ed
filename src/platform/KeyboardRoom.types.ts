import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface KeyboardRoomProps {
  /** Something else gives way already. */
  isOff?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
