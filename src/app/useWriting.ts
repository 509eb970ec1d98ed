import { useEffect, useRef, useState } from 'react';
import type { App } from './App';
import { remeasure } from './layout';

/** What lies around the input shows the focus. No style sheet: only so does it outweigh the page's own ring. */
export const ringless = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** Follows whether a field is being written in; the app doesn't measure its layout anew meanwhile, but right after. */
export function useWriting(app: App, onStart?: () => void, onEnd?: () => void) {
  const [isWriting, setWriting] = useState(false);
  const writes = useRef(false);
  const tell = (now: boolean) => {
    writes.current = now;
    app.put({ isInputtingText: now });
    if (!now) remeasure(app);
  };
  // A field that goes away says nothing of its own.
  useEffect(() => () => void (writes.current && tell(false)), []);
  const follow = (now: boolean, then?: () => void) => () => {
    setWriting(now);
    tell(now);
    then?.();
  };
  return { isWriting, events: { onFocus: follow(true, onStart), onBlur: follow(false, onEnd) } };
}
