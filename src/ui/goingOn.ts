import { createContext, useContext } from 'react';
import { appIsTapped } from '../platform/systemWindow';
import { createStore } from './store';

/** Counts what somebody goes on to: whatever is tapped, and the dialogs and menus that open. */
const steps = createStore(0);
export const goOn = (): void => steps.set(steps.get() + 1);
export const onGoingOn = steps.subscribe;
/** Tells whether nothing else has been begun since. */
export function stillThere(): () => boolean {
  const now = steps.get();
  return () => steps.get() === now;
}

/** So long, a tap is the second of a double tap, and meant for the same thing as the first. */
export const DOUBLE_TAP = 600;
let tappedAt = 0;
function tapped(): void {
  const now = Date.now();
  if (Math.abs(now - tappedAt) < DOUBLE_TAP) return;
  tappedAt = now;
  goOn();
}

/** True around the buttons of a question: whoever answers it still waits for the same thing. */
export const IsAnswer = createContext(false);

/** What a tap does, as the next thing that somebody goes on to. */
export function useGoingOn<Args extends unknown[]>(
  onPress: ((...args: Args) => void) | null | undefined,
): ((...args: Args) => void) | undefined {
  const isAnswer = useContext(IsAnswer);
  if (!onPress) return undefined;
  return (...args) => {
    appIsTapped();
    if (!isAnswer) tapped();
    onPress(...args);
  };
}
