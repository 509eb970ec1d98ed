/*
 * Gives a list the same three parts as on phones, but leaves the snapping to CSS: the list must
 * snap sideways, and each item offers its centre as the place to rest.
 */
import type { ViewStyle } from 'react-native';

/** Browsers snap by style. */
export const snapping = {
  // The width isn't needed, since the browser finds the resting places from the items themselves.
  props: (_itemWidth: number) => ({}),
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
  item: { scrollSnapAlign: 'center' } as ViewStyle,
};
