import type { ReactNode } from 'react';

export interface OverAllProps {
  isShown: boolean;
  /** True for what belongs to the whole app: it lies over all that belongs to a screen. */
  isOverScreens: boolean;
  /** The Escape key of a browser, and two fingers that draw a Z for an iPhone's reader. */
  onEscape?: () => void;
  children: ReactNode;
}
