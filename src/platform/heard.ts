import { AccessibilityInfo, type View, type ViewProps } from 'react-native';
import { device } from './device';

/** Says something to whoever can't see it, once the reader has said what it is at. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Tells now and at every change whether somebody has the screen read aloud. */
export function onReader(tell: (isOn: boolean) => void): () => void {
  AccessibilityInfo.isScreenReaderEnabled().then(tell, () => undefined);
  const listening = AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  return () => listening.remove();
}

/** A screen has slid in before it is named: sooner the reader still talks about what has gone. */
const SETTLED = 600;
/** Names the screen that has come into view; the returned function takes that back. */
export function tellScreen(name?: string): () => void {
  const timer = name ? setTimeout(announce, SETTLED, name) : undefined;
  return () => clearTimeout(timer);
}
/**
 * Leads the reader into a view that has come to lie over the app, as the systems do with windows of their own; the returned
 * function takes that back.
 */
export function tellWindow(area: View): () => void {
  // Android's reader begins anew at what comes first, as after its drawers.
  const event = device.os === 'ios' ? 'focus' : ('windowStateChange' as 'focus');
  const timer = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(area, event), SETTLED);
  return () => clearTimeout(timer);
}
/** Screens with a tab are called as it is. */
export const tellPlace = tellScreen;

/** For what is moved a step up or down. A double tap, which a reader would place in its middle, does nothing. */
export const stepping = (step: (way: 1 | -1) => void): ViewProps => ({
  onAccessibilityAction: ({ nativeEvent: { actionName } }) => {
    if (actionName !== 'activate') step(actionName === 'increment' ? 1 : -1);
  },
  // Apple's reader knows these steps by itself, and would offer them once more by their names.
  ...(device.os === 'ios'
    ? { onAccessibilityTap: () => undefined }
    : { accessibilityActions: ['increment', 'decrement', 'activate'].map((name) => ({ name })) }),
});
