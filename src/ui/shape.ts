import { letterScale } from '../platform/letters';
import { useWindow } from './window';

/** The four ways in which a window is laid out: by how much room it has, not by the device that it is on. */
export type Shape = 'phone' | 'phoneAcross' | 'tablet' | 'tabletAcross';

/** What the system's bars leave of the smallest tablets. */
const LARGE = 520;
/** Two things fit side by side; the smallest phones have it when they are held across. */
const ABREAST = 480;
/** Width through height: in a window that is nearly square, such as half of a laptop's, there is more room upright. */
const WIDE = 1.2;

export function shapeOf(width: number, height: number): Shape {
  const kind = Math.min(width, height) >= LARGE ? 'tablet' : 'phone';
  return width > WIDE * height && width >= ABREAST ? `${kind}Across` : kind;
}
/** Changes when the device is turned or the window is drawn to another size. */
export function useShape(): Shape {
  const { width, height } = useWindow();
  return shapeOf(width, height);
}

/** Below this width a phone held across has room for few words beside a picture. */
const SHORT = 700;
export function useShortPhone(): boolean {
  const { width, height } = useWindow();
  return width < SHORT && shapeOf(width, height) === 'phoneAcross';
}

/** Below this height a phone held upright has room for one line above a page. */
const LOW = 640;
export function useLowPhone(): boolean {
  const { width, height } = useWindow();
  return height < LOW && shapeOf(width, height) === 'phone';
}

/** Below this width, for letters of the usual size, a long word stands beside an icon and a switch only if they keep close. */
const NARROW = 230;
export const useFewLetters = (): boolean => useWindow().width < NARROW * letterScale();

/** The same for the longest words of titles, and of what shares a row: they are whole only if they grow less. */
const TIGHT = 280;
export const useTightWords = (): boolean => useWindow().width < TIGHT * letterScale();
