import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom.types';
import { keyboardGap, onKeyboardMove } from './keyboard.web';
import { scrolls } from './page.web';

/** Between the field that is written in and the edge above it. */
const AIR = 12;

/** The field comes to the top, so that the way on, which stands below it, is in view as well. */
function bringUp(area: HTMLElement): void {
  const field = document.activeElement;
  const gap = keyboardGap();
  if (!gap || !field || !area.contains(field)) return;
  let list = field.parentElement;
  while (list && list !== area && !scrolls(list, 'Y')) list = list.parentElement;
  if (!list || list === area) return;
  const top = Math.max(list.getBoundingClientRect().top, gap.top);
  list.scrollTop += field.getBoundingClientRect().top - top - AIR;
}

/** Browsers lay the keyboard over the page: what is in here stays above it. */
export function KeyboardRoom({ style, children }: KeyboardRoomProps) {
  const place = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  const area = () => place.current as unknown as HTMLElement;
  const follow = () => {
    const gap = keyboardGap();
    // Safari moves the whole page up for a field, which has room here as it is, and may leave it there.
    if (window.scrollY || gap?.top) window.scrollTo(0, 0);
    setCovered(gap ? Math.max(0, Math.round(area().getBoundingClientRect().bottom - gap.bottom)) : 0);
  };
  useEffect(() => {
    follow();
    const next = () => bringUp(area());
    area().addEventListener('focusin', next);
    return onKeyboardMove(follow);
  }, []);
  useLayoutEffect(() => {
    if (covered) bringUp(area());
  }, [covered]);
  return (
    // Another one around it may have made room already.
    <View ref={place} onLayout={follow} style={[style, covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
