import { inWords } from './signs';

/** Browsers keep camera and microphone from a page that comes without encryption. */
export const isUnencrypted = false;
export { tellLanguage } from './signs';
/** What a text bears that a reader wouldn't say as people do. It tells languages apart by the letters. */
export function heardAs(text: unknown): object | undefined {
  const parts = [text].flat();
  const words = parts.every((one) => /string|number/.test(typeof one)) ? parts.join('') : '';
  const said = /\d ?[-/x] ?\d/.test(words) && inWords(words);
  return said && said !== words ? { accessibilityLabel: said } : undefined;
}
export const allowZoom = (_isAllowed: boolean): void => undefined;
