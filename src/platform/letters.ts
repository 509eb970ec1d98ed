import { Dimensions, PixelRatio } from 'react-native';
import { device } from './device';

/** How much larger than usual the owner of the device has it write. */
export const letterScale = (): number => PixelRatio.getFontScale();
/** That can change while the app runs; so can the window, which tells in the same word. */
export function onLetterScale(tell: () => void): () => void {
  const ending = Dimensions.addEventListener('change', tell);
  return () => ending.remove();
}

/** The same for the pages that the app writes: Android enlarges those by itself. */
export const pageScale = (): number => (device.os === 'ios' ? letterScale() : 1);

/** By how much a style has to enlarge letters for that, `most` times at most: phones do it by themselves. */
export const styledScale = (_most: number): number => 1;

/** From Android 14 on the system enlarges what is large by less: letters, and by still less the lines that they stand in. */
const ENLARGES_ALL_ALIKE = device.os === 'android' && device.apiLevel < 34;
const ENLARGES_LINES_LESS = device.os === 'android' && !ENLARGES_ALL_ALIKE;
/** At twice the usual size. */
const MISSING = 0.12;
/**
 * Android keeps letters to `most` times their size, but not the lines that they stand in: a style has to. In lines that
 * are too low it cuts off what hangs below a letter. With room for it they would grow to `usual` times their size.
 */
export const heldLine = (most: number, usual: number): number => {
  const scale = letterScale();
  if (ENLARGES_ALL_ALIKE) return Math.min(1, most / scale);
  if (!ENLARGES_LINES_LESS) return 1;
  return (1 + Math.max(0, scale - 1) * MISSING) * Math.min(1, most / Math.min(scale, usual));
};
