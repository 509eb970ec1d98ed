import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom.types';

/** Browsers bring into view what is written in. */
export const KeyboardRoom = ({ style, children }: KeyboardRoomProps) => <View style={style}>{children}</View>;
