import type { ViewStyle } from 'react-native';

/** Makes a list come to rest on an item. */
export const snapping = {
  props: (itemWidth: number) => ({ snapToInterval: itemWidth, decelerationRate: 'fast' as const }),
  list: undefined as ViewStyle | undefined,
  item: undefined as ViewStyle | undefined,
};
