import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Whoever uses a keyboard or a screen reader arrives on the screen that opens, and comes back to where they were. */
export function useKeyboardPlace(area: RefObject<View | null>, isOnTop: boolean): void {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    if (!isOnTop) return;
    const take = () => (left.current?.isConnected ? left.current : element).focus({ preventScroll: true });
    if (!element.contains(document.activeElement)) take();
    // The window of a screen that leaves holds the keyboard to its end, and then drops it.
    const catchDropped = ({ target, relatedTarget }: FocusEvent) => {
      const isDropped = () =>
        document.activeElement === document.body && !(target as Element).checkVisibility();
      if (!relatedTarget) setTimeout(() => isDropped() && take());
    };
    // A window that closes gives the keyboard back to where it came from, which may be a screen that has gone.
    const follow = ({ target }: FocusEvent) => {
      if (element.contains(target as Node)) left.current = target as HTMLElement;
      else if (element.parentElement?.contains(target as Node)) take();
    };
    document.addEventListener('focusin', follow);
    document.addEventListener('focusout', catchDropped);
    return () => {
      document.removeEventListener('focusin', follow);
      document.removeEventListener('focusout', catchDropped);
      if (!element.contains(document.activeElement)) left.current = null;
    };
  }, [area, isOnTop]);
}

const LANGUAGES: Record<string, string> = { zh: 'zh-Hant-HK', cn: 'zh-Hans', english: 'en' };
/** Decides how the browser reads aloud, and in which hand it writes Chinese letters. */
export function tellLanguage(language: string): void {
  document.documentElement.lang = LANGUAGES[language] ?? 'en';
}

/** The keyboard of a phone lies over the page; until the returned function is called, the page gives way to it. */
export function makeRoomForKeyboard(): () => void {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  const usual = viewport?.content ?? '';
  if (viewport) viewport.content = `${usual}, interactive-widget=resizes-content`;
  return () => {
    if (viewport) viewport.content = usual;
  };
}

const scrolls = (element: Element, along: 'X' | 'Y'): boolean => {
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
