import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCover } from '../platform/page';
import { hushing } from '../platform/speech';
import { createStore } from './store';

/** Says of a view beside a menu that it stays in reach while the menu is open. */
export const inReach = { dataSet: { reach: '' } } as object;

interface Props {
  /** False while it only fades away. */
  isOn?: boolean;
  /** It covers the screen, but not what is `inReach`. */
  isMenu?: boolean;
  /** The Escape key; the system's own windows have it without. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
/** How many menus lie open over the screen: what hovers in a corner gives way to them. */
export const openMenus = createStore(0);

/** What lies over something else. Keyboards and screen readers stay in it until it goes, and then come back. */
export function Cover({ isOn = true, isMenu, onEscape, style, children }: Props) {
  const area = useRef<View>(null);
  useCover(area, { isOn, isMenu, onEscape });
  useEffect(() => {
    if (!isOn || !isMenu) return;
    openMenus.set(openMenus.get() + 1);
    return () => openMenus.set(openMenus.get() - 1);
  }, [isOn, isMenu]);
  return (
    <View {...hushing} ref={area} tabIndex={-1} accessibilityViewIsModal={isOn} style={style}>
      {children}
    </View>
  );
}
