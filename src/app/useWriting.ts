import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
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
  // Android puts the keyboard away at "Back", and leaves the field as it is.
  useEffect(() => {
    if (!isWriting) return;
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hiding.remove();
  }, [isWriting]);
  // A field that goes away says nothing of its own.
  useEffect(() => () => void (writes.current && tell(false)), []);
  const follow = (now: boolean, then?: () => void) => () => {
    setWriting(now);
    tell(now);
    then?.();
  };
  return { isWriting, events: { onFocus: follow(true, onStart), onBlur: follow(false, onEnd) } };
}
