import { type ReactNode, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCover } from '../platform/focus';
import { hushing } from '../platform/speech';
import { openMenus, useAddedTo } from './openWindows';

/** Says of a view beside a menu that it stays in reach while the menu is open. */
export const inReach = { dataSet: { reach: '' } } as object;
/** What is there but can't be seen: neither keyboards nor screen readers find it. */
export const outOfReach = (isAway: boolean): object => ({ 'aria-hidden': isAway, inert: isAway });

interface Props {
  /** What a screen reader calls it; by itself its first heading. */
  name?: string;
  /** False while it only fades away. */
  isOn?: boolean;
  /** It fills a window over the whole app, which says itself what it is. */
  isWindow?: boolean;
  /** What hovers in a corner gives way to it. */
  isMenu?: boolean;
  /** The Escape key; the system's own windows have it without. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** What lies over all else in the view that holds it. Keyboards and screen readers stay in it until it goes, and then come back. */
export function Cover({ name, isOn = true, isWindow, isMenu, onEscape, style, children }: Props) {
  const area = useRef<View>(null);
  useCover(area, { name, isOn, isWindow, onEscape });
  useAddedTo(openMenus, isOn && isMenu);
  return (
    <View
      {...hushing}
      ref={area}
      tabIndex={-1}
      {...(isWindow ? null : { role: 'dialog', accessibilityViewIsModal: isOn })}
      style={style}
    >
      {children}
    </View>
  );
}
