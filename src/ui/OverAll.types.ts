import type { ReactNode } from 'react';

export interface OverAllProps {
  isShown: boolean;
  /** 0 for what belongs to a screen; what belongs to the whole app lies over all that. */
  floor: number;
  /** The Escape key of a browser, and two fingers that draw a Z for an iPhone's reader. */
  onEscape?: () => void;
  children: ReactNode;
}
