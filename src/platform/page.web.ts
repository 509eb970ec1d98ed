import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Whoever uses a keyboard or a screen reader arrives on the screen that opens, and comes back to where they were. */
export function useKeyboardPlace(area: RefObject<View | null>, isOnTop: boolean): void {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    if (!isOnTop) return;
    if (!element.contains(document.activeElement)) (left.current ?? element).focus({ preventScroll: true });
    return () => {
      const { activeElement } = document;
      left.current = element.contains(activeElement) ? (activeElement as HTMLElement) : null;
    };
  }, [area, isOnTop]);
}

const LANGUAGES: Record<string, string> = { zh: 'zh-Hant-HK', cn: 'zh-Hans', english: 'en' };
/** Decides how the browser reads aloud, and in which hand it writes Chinese letters. */
export function tellLanguage(language: string): void {
  document.documentElement.lang = LANGUAGES[language] ?? 'en';
}
