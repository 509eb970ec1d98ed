import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { onPutAway } from '../platform/keyboard';
import type { App } from './App';
import { remeasure } from './layout';

/** Follows whether a field is being written in; the app doesn't measure its layout anew meanwhile, but right after. */
export function useWriting(app: App, onStart?: () => void, onEnd?: () => void) {
  const [isWriting, setWriting] = useState(false);
  const writes = useRef(false);
  const tell = (now: boolean) => {
    writes.current = now;
    app.put({ isInputtingText: now });
    if (!now) remeasure(app);
  };
  useEffect(() => (isWriting ? onPutAway(Keyboard.dismiss) : undefined), [isWriting]);
  // A field that goes away says nothing of its own.
  useEffect(() => () => void (writes.current && tell(false)), []);
  const follow = (now: boolean, then?: () => void) => () => {
    setWriting(now);
    tell(now);
    then?.();
  };
  return { isWriting, events: { onFocus: follow(true, onStart), onBlur: follow(false, onEnd) } };
}
