import { createContext, useContext } from 'react';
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

/** True around the buttons of a question: whoever answers it still waits for the same thing. */
export const IsAnswer = createContext(false);

/** What a tap does, as the next thing that somebody goes on to. */
export function useGoingOn<Args extends unknown[]>(
  onPress: ((...args: Args) => void) | null | undefined,
): ((...args: Args) => void) | undefined {
  const isAnswer = useContext(IsAnswer);
  if (!onPress) return undefined;
  return (...args) => {
    if (!isAnswer) goOn();
    onPress(...args);
  };
}
