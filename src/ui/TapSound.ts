import { createContext, useContext } from 'react';
import { type Effect, playEffect } from './sounds';

/** Everything inside that is tapped answers with this sound, the moment the finger goes down. */
export const TapSound = createContext<Effect | undefined>(undefined);

export function useTapSound(): () => void {
  const sound = useContext(TapSound);
  return () => sound && playEffect(sound);
}
