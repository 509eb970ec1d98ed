/** The page itself names them, in the form that is made for browsers. */
export const useFonts = (): void => undefined;
