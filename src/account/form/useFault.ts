import { useEffect, useRef, useState } from 'react';
import { onKeyboard } from '../../platform/keyboard';
import { useTightWords } from '../../ui/shape';

/** Whoever begins to write sooner hasn't read it: what has to be written anew brings the keyboard along. */
const READ = 1500;

/** Large letters leave small phones no room for it beside a field: once read, it gives its place to whoever writes anew. */
export function useFault(text: string): string {
  const isTight = useTightWords();
  const said = useRef({ text, at: Date.now() });
  if (said.current.text !== text) said.current = { text, at: Date.now() };
  const [read, setRead] = useState('');
  useEffect(() => {
    let isWriting = false;
    return onKeyboard((isOpen) => {
      // An iPhone tells of its keyboard for each field.
      if (isOpen && !isWriting && Date.now() - said.current.at > READ) setRead(said.current.text);
      isWriting = isOpen;
    });
  }, []);
  // The same may be said once more.
  useEffect(() => {
    if (!text) setRead('');
  }, [text]);
  return isTight && text === read ? '' : text;
}
