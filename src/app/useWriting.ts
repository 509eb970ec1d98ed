import { useState } from 'react';
import type { App } from './App';

/** What lies around the input shows the focus. No style sheet: only so does it outweigh the page's own ring. */
export const ringless = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** Follows whether a field is being written in; the app doesn't measure its layout anew meanwhile. */
export function useWriting(app: App, onStart?: () => void, onEnd?: () => void) {
  const [isWriting, setWriting] = useState(false);
  const follow = (now: boolean, tell?: () => void) => () => {
    setWriting(now);
    app.put({ isInputtingText: now });
    tell?.();
  };
  return { isWriting, events: { onFocus: follow(true, onStart), onBlur: follow(false, onEnd) } };
}
