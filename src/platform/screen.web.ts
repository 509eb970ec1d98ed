/*
 * Derives the orientation from the window's proportions alone, a square counting as portrait, and
 * answers the other calls with fixed values or nothing.
 */
import type { ScreenControl } from './screen.types';

const name = (): string => (window.innerWidth > window.innerHeight ? 'LANDSCAPE-LEFT' : 'PORTRAIT');

/** A page can't turn the device and has no system bars to hide. */
export const screen: ScreenControl = {
  lock: () => undefined,
  unlock: () => undefined,
  isHeldAcross: () => false,
  orientation: async () => name(),
  onOrientation(tell) {
    let last = name();
    const look = () => {
      // Going from 800 x 600 to 900 x 600 stays landscape, so nothing is told.
      if (name() === last) return;
      last = name();
      tell(last);
    };
    window.addEventListener('resize', look);
    return () => window.removeEventListener('resize', look);
  },
  setImmersive: () => undefined,
  isShared: () => false,
  buttonsEnd: () => 0,
  hideSplash: () => undefined,
};
