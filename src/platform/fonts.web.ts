import { useEffect } from 'react';

/** The page itself names them, in the form that is made for browsers; they come while the logo is up. */
export const useFonts = (): void =>
  useEffect(() => {
    for (const name of ['Fredoka', 'FredokaBold']) document.fonts.load(`1em ${name}`).catch(() => undefined);
  }, []);
