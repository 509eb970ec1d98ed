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

/** How many covers lie over an element. */
const covers = new Map<HTMLElement, number>();
function lay(element: HTMLElement, more: 1 | -1): void {
  const count = (covers.get(element) ?? 0) + more;
  covers.set(element, count);
  element.inert = count > 0;
}
/** The largest elements without anything that stays in reach: the area itself, and what says so. */
function outside(area: HTMLElement, stays: string, within: HTMLElement = document.body): HTMLElement[] {
  if (within === area || within === said || (stays && within.matches(stays))) return [];
  const isDivided = within.contains(area) || (stays && within.querySelector(stays));
  return isDivided
    ? [...within.children].flatMap((part) => outside(area, stays, part as HTMLElement))
    : [within];
}
const open: { area: HTMLElement; onEscape?: () => void }[] = [];
addEventListener(
  'keyup',
  (event) => {
    const { onEscape } = open.at(-1) ?? {};
    if (event.key !== 'Escape' || !onEscape) return;
    // A window around it would close as well.
    event.stopImmediatePropagation();
    onEscape();
  },
  true,
);

/**
 * What lies outside the area can be neither reached nor heard, but for what a menu leaves in reach. The area is called
 * as its first heading.
 */
export function useCover(
  place: RefObject<View | null>,
  { isOn, isMenu, onEscape }: { isOn: boolean; isMenu?: boolean; onEscape?: () => void },
): void {
  const latest = useRef(onEscape);
  latest.current = onEscape;
  useLayoutEffect(() => {
    if (!isOn) return;
    const area = place.current as unknown as HTMLElement;
    const left = document.activeElement as HTMLElement | null;
    const below = outside(area, isMenu ? '[data-reach]' : '');
    const cover = { area, onEscape: onEscape && (() => latest.current?.()) };
    open.push(cover);
    for (const element of below) lay(element, 1);
    const dialog = area.closest('[aria-modal]') ?? area;
    dialog.ariaLabel ??= area.querySelector('h1')?.textContent ?? null;
    if (!area.contains(document.activeElement)) area.focus({ preventScroll: true });
    return () => {
      open.splice(open.indexOf(cover), 1);
      for (const element of below) lay(element, -1);
      // The window that closes drops the keyboard only then.
      setTimeout(() => document.activeElement === document.body && left?.isConnected && left.focus());
    };
  }, [place, isOn]);
}

/** Always there, so that what comes into it is read aloud. */
const said = document.body.appendChild(document.createElement('div'));
said.ariaLive = 'polite';
said.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
export function announce(text: string): void {
  said.textContent = text;
}
/** What the browser's tab says, and a screen reader when a screen opens. */
export function tellTitle(title?: string): void {
  const named = title ? `${title} · PlumGrove` : 'PlumGrove';
  if (document.title === named) return;
  document.title = named;
  if (title) announce(title);
}

export const isUnencrypted = !window.isSecureContext;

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
