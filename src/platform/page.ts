/** Browsers keep camera and microphone from a page that comes without encryption. */
export const isUnencrypted = false;
/** The screen readers of phones tell languages apart by the letters. */
export const tongueOf = (_text: unknown): object | undefined => undefined;
export const tellLanguage = (_language: string): void => undefined;
export const allowZoom = (_isAllowed: boolean): void => undefined;
