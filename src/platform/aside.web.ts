import type { ViewStyle } from 'react-native';

/** Browsers keep what they don't display. */
export const aside: ViewStyle = { display: 'none' };
