export const isUnencrypted = !window.isSecureContext;

const LANGUAGES: Record<string, string> = { zh: 'zh-Hant-HK', cn: 'zh-Hans', english: 'en' };
/** Decides how the browser reads aloud, and in which hand it writes Chinese letters. */
export function tellLanguage(language: string): void {
  document.documentElement.lang = LANGUAGES[language] ?? 'en';
}
const CHINESE = /^[^a-z]*\p{Script=Han}[^a-z]*$/iu;
const chinese = { lang: LANGUAGES.zh };
/** What a text bears that is Chinese in the midst of English: no English voice can read it. */
export const heardAs = (text: unknown): object | undefined =>
  typeof text === 'string' && document.documentElement.lang === 'en' && CHINESE.test(text)
    ? chinese
    : undefined;

let isZoomAllowed = true;
/** Whoever finds the page enlarged can always make it small again. */
function keepSize(): void {
  const isEnlarged = (window.visualViewport?.scale ?? 1) > 1.01;
  document.documentElement.classList.toggle('keeps-size', !isZoomAllowed && !isEnlarged);
}
window.visualViewport?.addEventListener('resize', keepSize);
/** Two fingers enlarge the page: a parent may need that, but a child alone finds no way back. */
export function allowZoom(isAllowed: boolean): void {
  isZoomAllowed = isAllowed;
  keepSize();
}

export const scrolls = (element: Element, along: 'X' | 'Y'): boolean => {
  const room =
    along === 'X' ? element.scrollWidth - element.clientWidth : element.scrollHeight - element.clientHeight;
  return room > 0 && /auto|scroll/.test(getComputedStyle(element)[`overflow${along}`]);
};
/** The row that runs across under the mouse, where nothing there runs down. */
function rowAt(target: Element): Element | undefined {
  let row: Element | undefined;
  for (let element: Element | null = target; element; element = element.parentElement) {
    if (scrolls(element, 'Y')) return undefined;
    if (!row && scrolls(element, 'X')) row = element;
  }
  return row;
}
/** Turns that follow each other so closely are one movement, and looking for the row is dear. */
const ONE_TURN = 200;
let turned: { row?: Element; time: number } = { time: -ONE_TURN };
/** The wheel of a mouse turns one way only: over a row that runs across it moves the row. */
addEventListener(
  'wheel',
  ({ target, deltaX, deltaY, timeStamp: time }) => {
    if (deltaX) return;
    turned = { row: time - turned.time < ONE_TURN ? turned.row : rowAt(target as Element), time };
    turned.row?.scrollBy({ left: deltaY });
  },
  { passive: true },
);
