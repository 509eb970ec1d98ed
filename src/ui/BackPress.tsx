import { useEffect, useRef } from 'react';
import { onBack } from '../platform/back';

/** While it is there the system's back button does this and nothing else; false leaves the press to those below. */
export function BackPress({ does }: { does: () => unknown }) {
  const latest = useRef(does);
  latest.current = does;
  useEffect(() => onBack(() => latest.current() !== false), []);
  return null;
}
