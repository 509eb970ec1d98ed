import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** For `onLayout`: below another screen nothing has a size, and keeps the one that it had. */
export const onSize =
  (take: (size: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent): void => {
    if (layout.width > 0 && layout.height > 0) take(layout);
  };
