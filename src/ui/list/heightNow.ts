import type { View } from 'react-native';

/** Tells how high a view has become, before it shows. */
export const heightNow = (view: View | null, tell: (height: number) => void): void =>
  view?.measure((_x, _y, _width, height) => tell(height));
