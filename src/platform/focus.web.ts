import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { comeIntoView, isDrawn, said } from './heard.web';

/** What is inert takes no keys. */
export const unusable: object = {};

/** Whoever uses a keyboard or a screen reader arrives on the screen that opens, and comes back to where they were. */
export function useKeyboardPlace(area: RefObject<View | null>, isOnTop: boolean): void {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    if (!isOnTop) return;
    comeIntoView(element);
    const take = () => (left.current?.isConnected ? left.current : element).focus({ preventScroll: true });
    if (!element.contains(document.activeElement)) take();
    // The window of a screen that leaves holds the keyboard to its end, and then drops it.
    const catchDropped = ({ target, relatedTarget }: FocusEvent) => {
      const isDropped = () => document.activeElement === document.body && !isDrawn(target as Element);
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
export const goesByButtons = (area: View | null): boolean =>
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

/** Says of a view beside a menu that it stays in reach while the menu is open. */
export const inReach = { dataSet: { reach: '' } } as object;
/** For what closes a menu at a tap beside it. */
export const besideMenu = inReach;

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
    const { onEscape } = open.findLast(({ area }) => isDrawn(area)) ?? {};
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
  /** False while another screen lies over its own: for phones' readers. */
  isInView?: boolean;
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
      const heading = area.querySelector('h1');
      dialog.ariaLabel = name ?? heading?.ariaLabel ?? heading?.textContent ?? null;
    };
    call();
    // What it says may come later, and change.
    const changes = new MutationObserver(call);
    changes.observe(area, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [place, isOn, name]);
}
