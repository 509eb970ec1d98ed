import { useEffect, useRef, useState } from 'react';
import { onKeyboard } from '../../platform/keyboard';

/** What was refused is about what stood there: it gives its place to whoever begins to write anew. */
export function useFault(text: string): string {
  const said = useRef(text);
  said.current = text;
  const [read, setRead] = useState('');
  useEffect(() => {
    let isWriting = false;
    return onKeyboard((isOpen) => {
      // An iPhone tells of its keyboard for each field.
      if (isOpen && !isWriting) setRead(said.current);
      isWriting = isOpen;
    });
  }, []);
  // The same may be said once more.
  useEffect(() => {
    if (!text) setRead('');
  }, [text]);
  return text === read ? '' : text;
}
