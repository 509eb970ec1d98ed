import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Whoever uses a keyboard or a screen reader arrives on the screen that opens, and comes back to where they were. */
export function useKeyboardPlace(area: RefObject<View | null>, isOnTop: boolean): void {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    if (!isOnTop) return;
    shown = element;
    retitle();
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

/** Somebody is there who goes from one thing to the next by its keys; a button that was only tapped doesn't count. */
export const hasKeyboard = (area: View | null): boolean =>
  Boolean((area as unknown as HTMLElement | null)?.querySelector(':focus-visible'));

/** Of pages side by side one is in view: whoever was on the one before comes along. */
export function useTurn(page: RefObject<View | null>, isInView: boolean): void {
  const wasInView = useRef(isInView);
  useLayoutEffect(() => {
    const element = page.current as unknown as HTMLElement;
    const { activeElement: at, body } = document;
    // A button that led on may be off by now, and has dropped the keyboard.
    const isHere = at === body || element.parentElement?.contains(at);
    if (isInView && !wasInView.current && isHere) element.focus({ preventScroll: true });
    wasInView.current = isInView;
  }, [page, isInView]);
}

/** How many covers lie over an element; one that has gone from the page is forgotten. */
const covers = new WeakMap<HTMLElement, number>();
function lay(element: HTMLElement, more: 1 | -1): void {
  const count = (covers.get(element) ?? 0) + more;
  covers.set(element, count);
  element.inert = count > 0;
}
/** The largest elements without anything that stays in reach: the area itself, and what says so of a menu. */
function outside(area: HTMLElement, within: Element, stays = ''): HTMLElement[] {
  if (within === area || within === said || (stays && within.matches(stays))) return [];
  const isDivided = within.contains(area) || (stays && within.querySelector(stays));
  return isDivided
    ? [...within.children].flatMap((part) => outside(area, part, stays))
    : [within as HTMLElement];
}
const open: { area: HTMLElement; onEscape?: () => void }[] = [];
addEventListener(
  'keyup',
  (event) => {
    // Another screen may have opened above it.
    const { onEscape } = open.findLast(({ area }) => area.checkVisibility()) ?? {};
    if (event.key !== 'Escape' || !onEscape) return;
    // What lies below would close as well.
    event.stopImmediatePropagation();
    onEscape();
  },
  true,
);

interface CoverOptions {
  name?: string;
  isOn: boolean;
  isWindow?: boolean;
  onEscape?: () => void;
}
/**
 * What the area lies over can be neither reached nor heard: all else in the view that holds it, but for what says that
 * it stays in reach; below a window the whole app. Without a name it is called as its first heading.
 */
export function useCover(
  place: RefObject<View | null>,
  { name, isOn, isWindow, onEscape }: CoverOptions,
): void {
  const left = useRef<HTMLElement>(null);
  const latest = useRef(onEscape);
  latest.current = onEscape;
  useLayoutEffect(() => {
    if (!isOn) return;
    const area = place.current as unknown as HTMLElement;
    const below = isWindow
      ? outside(area, document.body)
      : outside(area, area.parentElement as Element, '[data-reach]');
    const cover = { area, onEscape: onEscape && (() => latest.current?.()) };
    open.push(cover);
    for (const element of below) lay(element, 1);
    left.current = document.activeElement as HTMLElement | null;
    if (!area.contains(left.current)) area.focus({ preventScroll: true });
    return () => {
      open.splice(open.indexOf(cover), 1);
      for (const element of below) lay(element, -1);
    };
  }, [place, isOn]);
  // Windows hold the keyboard until all that belongs to them has ended.
  useEffect(() => {
    const area = place.current as unknown as HTMLElement;
    const comeBack = () => {
      const { activeElement: at, body } = document;
      if ((at === body || area.contains(at)) && left.current?.isConnected) left.current.focus();
    };
    return isOn ? () => void setTimeout(comeBack) : undefined;
  }, [place, isOn]);
  useLayoutEffect(() => {
    const area = place.current as unknown as HTMLElement;
    const dialog = area.closest('[role=dialog], [aria-modal]');
    if (!isOn || !dialog) return;
    const call = () => {
      dialog.ariaLabel = name ?? area.querySelector('h1')?.textContent ?? null;
    };
    call();
    // What it says may come later, and change.
    const changes = new MutationObserver(call);
    changes.observe(area, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [place, isOn, name]);
}

/** Always there, so that what comes into it is read aloud. */
const said = document.body.appendChild(document.createElement('div'));
said.ariaLive = 'polite';
said.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
export function announce(text: string): void {
  // A new one each time: the same words are said again.
  said.replaceChildren(text);
}
/** The screen that came into view last, and what its tab is called. */
let shown: HTMLElement | undefined;
let place: string | undefined;
/** What the browser's tab says, and a screen reader when a screen opens: without a place its first heading. */
function tellTitle(): void {
  const headings = [...(shown?.querySelectorAll('h1') ?? [])].filter((one) => one.checkVisibility());
  const first = headings.find((one) => !one.closest('[role=dialog]')) ?? headings[0];
  const title = place || first?.textContent;
  const named = title ? `${title} · PlumGrove` : 'PlumGrove';
  if (document.title === named) return;
  document.title = named;
  if (title) announce(title);
}
/** Much may change at once. */
const TITLE_WAIT = 150;
let telling: ReturnType<typeof setTimeout> | undefined;
const retitle = () => {
  clearTimeout(telling);
  telling = setTimeout(tellTitle, TITLE_WAIT);
};
new MutationObserver(retitle).observe(document.body, { childList: true, characterData: true, subtree: true });
/** Screens with a tab are called as it is. */
export function tellPlace(name?: string): void {
  place = name;
  retitle();
}

export const isUnencrypted = !window.isSecureContext;

const LANGUAGES: Record<string, string> = { zh: 'zh-Hant-HK', cn: 'zh-Hans', english: 'en' };
/** Decides how the browser reads aloud, and in which hand it writes Chinese letters. */
export function tellLanguage(language: string): void {
  document.documentElement.lang = LANGUAGES[language] ?? 'en';
}
const CHINESE = /^[^a-z]*\p{Script=Han}[^a-z]*$/iu;
const chinese = { lang: LANGUAGES.zh };
/** What a text bears that is Chinese in the midst of English: no English voice can read it. */
export const tongueOf = (text: unknown): object | undefined =>
  typeof text === 'string' && document.documentElement.lang === 'en' && CHINESE.test(text)
    ? chinese
    : undefined;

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
