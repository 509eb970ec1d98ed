import { inWords } from './signs';

/** Browsers keep camera and microphone from a page that comes without encryption. */
export const isUnencrypted = false;
let language = 'english';
export function tellLanguage(next: string): void {
  language = next;
}
/** What a text bears that a reader wouldn't say as people do. It tells languages apart by the letters. */
export function heardAs(text: unknown): object | undefined {
  const parts = [text].flat();
  const words = parts.every((one) => /string|number/.test(typeof one)) ? parts.join('') : '';
  const said = /\d ?\/ ?\d|\d-\d/.test(words) && inWords(words, language);
  return said && said !== words ? { accessibilityLabel: said } : undefined;
}
export const allowZoom = (_isAllowed: boolean): void => undefined;
