import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { unusable, useCover } from '../platform/focus';
import { onReader } from '../platform/heard';
import { hushing } from '../platform/speech';
import { CloseButton } from './CloseButton';
import { WindowName } from './HeardTitle';
import { InView, Named, useWindowNames } from './names';
import { openMenus, useAddedTo } from './openWindows';
import { space } from './theme';
import { useWindow } from './window';

/** What is there but can't be seen: neither keyboards nor screen readers find it. */
export const outOfReach = (isAway: boolean): object => ({
  'aria-hidden': isAway,
  inert: isAway,
  ...(isAway && unusable),
});

/**
 * For whoever has the screen read aloud: menus close at a tap beside them, which the reader would place in the middle of
 * the menu.
 */
export function WayOut({ onPress }: { onPress: () => void }) {
  const [isRead, setRead] = useState(false);
  useEffect(() => onReader(setRead), []);
  const { top, left } = useWindow().insets;
  const corner = { position: 'absolute', top: top + space.s, left: left + space.s } as const;
  return isRead && <CloseButton onPress={onPress} style={corner} />;
}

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
  useCover(area, { name, isOn, isWindow, isInView: useContext(InView), onEscape });
  useAddedTo(openMenus, isOn && isMenu);
  return (
    <View
      {...hushing}
      ref={area}
      tabIndex={-1}
      role={isWindow ? undefined : 'dialog'}
      onAccessibilityEscape={onEscape}
      style={style}
    >
      <Named value={useWindowNames()}>
        {name && <WindowName text={name} />}
        {children}
      </Named>
      {isMenu && isOn && onEscape && <WayOut onPress={onEscape} />}
    </View>
  );
}
