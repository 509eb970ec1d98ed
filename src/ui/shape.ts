import { useWindowDimensions } from 'react-native';

/** The four ways in which a device is held. */
export type Shape = 'phone' | 'phoneAcross' | 'tablet' | 'tabletAcross';

export function shapeOf(width: number, height: number): Shape {
  const kind = Math.min(width, height) >= 600 ? 'tablet' : 'phone';
  return width > height ? `${kind}Across` : kind;
}
/** Changes when the device is turned or the window is drawn to another size. */
export function useShape(): Shape {
  const { width, height } = useWindowDimensions();
  return shapeOf(width, height);
}
