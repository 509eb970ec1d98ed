import { type RefObject, useLayoutEffect } from 'react';
import { Keyboard, type View } from 'react-native';
import { onReader, tellWindow } from './heard';

/**
 * For a view that is covered. A keyboard, as many covers of tablets have one, goes on to whatever is there, seen or not:
 * nothing can be pressed or written there.
 */
export const unusable: object = {
  onClickCapture: (event: { stopPropagation(): void }) => event.stopPropagation(),
  onFocus: () => Keyboard.dismiss(),
};

/** Phones and tablets do this by themselves. */
export const useKeyboardPlace = (_area: RefObject<View | null>, _isOnTop: boolean): void => undefined;
export const useTurn = (_page: RefObject<View | null>, _isInView: boolean): void => undefined;

let isRead = false;
onReader((isOn) => {
  isRead = isOn;
});
/** Somebody is there who finds buttons one after the other, as long as they show. */
export const goesByButtons = (_area: View | null): boolean => isRead;

/** What React Native tells of a view that is there. */
interface Element {
  id: string;
  parentElement: Element | null;
  children: Iterable<Element>;
  setNativeProps(props: object): void;
}
const REACH = 'reach';
/** Says of a view beside a menu that it stays in reach while the menu is open. */
export const inReach: object = { id: REACH };

/** For what closes a menu at a tap beside it. Readers have a cross in the menu, and would tap what lies in the middle. */
export const besideMenu: object = { accessible: false, importantForAccessibility: 'no' };

const stays = ({ id }: Element): boolean => id === REACH;
/** All beside the area, without what stays in reach; that may lie among others in one view. */
const beside = (area: Element): Element[] =>
  [...(area.parentElement?.children ?? [])]
    .filter((one) => one !== area)
    .flatMap((one) => {
      const parts = [...one.children];
      return parts.some(stays) ? parts : [one];
    })
    .filter((one) => !stays(one));

/** How many covers lie over a view. */
const covers = new WeakMap<Element, number>();
function lay(element: Element, more: 1 | -1): void {
  const count = (covers.get(element) ?? 0) + more;
  covers.set(element, count);
  const isAway = count > 0;
  element.setNativeProps({
    accessibilityElementsHidden: isAway,
    importantForAccessibility: isAway ? 'no-hide-descendants' : 'auto',
  });
}
/**
 * No screen reader finds what the area lies over: all else in the view that holds it, but for what says that it stays in
 * reach. Android knows no views that say so by themselves, and on an iPhone those would hide the way out as well.
 */
export function useCover(
  place: RefObject<View | null>,
  {
    isOn,
    isWindow,
    isInView,
  }: { name?: string; isOn: boolean; isWindow?: boolean; isInView?: boolean; onEscape?: () => void },
): void {
  // A window hides the whole app by itself.
  const isMine = isOn && !isWindow;
  useLayoutEffect(() => {
    const area = place.current as unknown as Element | null;
    if (!isMine || !area) return;
    const below = beside(area);
    for (const element of below) lay(element, 1);
    return () => {
      for (const element of below) lay(element, -1);
    };
  }, [place, isMine]);
  useLayoutEffect(
    () => (isMine && isInView && place.current ? tellWindow(place.current) : undefined),
    [place, isMine, isInView],
  );
}
