import { AccessibilityInfo, type View, type ViewProps } from 'react-native';
import { device } from './device';
import { inWords } from './signs';

/** Says something to whoever can't see it, once the reader has said what it is at. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(inWords(text), { queue: true });

/** Tells now and at every change whether somebody has the screen read aloud. */
export function onReader(tell: (isOn: boolean) => void): () => void {
  AccessibilityInfo.isScreenReaderEnabled().then(tell, () => undefined);
  const listening = AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  return () => listening.remove();
}

/** A screen has slid in before it is named: sooner the reader still talks about what has gone. */
const SETTLED = 600;
/** What something in view is called. */
interface Name {
  text?: string;
  /** The screen that bears it: another one of the same name is named, too. */
  of?: object;
}
/** A tab's name goes before that of its screen. */
const names: { place?: Name; screen?: Name } = {};
let heard: Name = {};
/** What lies over the screens: below it nothing is named, but once it has gone. */
const windows = new Set<View>();
let telling: ReturnType<typeof setTimeout> | undefined;
function tellName(): void {
  const name = (names.place?.text ? names.place : names.screen) ?? {};
  if (windows.size > 0 || (name.text === heard.text && name.of === heard.of)) return;
  heard = name;
  if (name.text) announce(name.text);
}
function tellLater(): void {
  clearTimeout(telling);
  telling = setTimeout(tellName, SETTLED);
}
const naming = (kind: keyof typeof names) => (text?: string, of?: object) => {
  const name = { text, of };
  names[kind] = name;
  tellLater();
  return () => {
    if (names[kind] === name) names[kind] = undefined;
  };
};
/** Names the screen that has come into view; the returned function takes that back. */
export const tellScreen = naming('screen');
/** Screens with a tab are called as it is. */
export const tellPlace = naming('place');

/** What React Native tells of a view that is there. */
interface Element {
  id: string;
  children?: Iterable<Element>;
}
const HEADING = 'heading';
/** Says of words that they name what they stand over. */
export const heading: object = { id: HEADING };
function headingIn(area: Element): Element | undefined {
  if (area.id === HEADING) return area;
  for (const one of area.children ?? []) {
    const found = headingIn(one);
    if (found) return found;
  }
}
/**
 * Leads the reader to the name of what has come to lie over the app, as the systems do with windows of their own; by itself
 * Android's would begin with the cross. The returned function takes that back.
 */
export function tellWindow(area: View): () => void {
  const lead = () => {
    const found = headingIn(area as unknown as Element) as unknown as View | undefined;
    AccessibilityInfo.sendAccessibilityEvent(found ?? area, 'focus');
  };
  windows.add(area);
  const timer = setTimeout(lead, SETTLED);
  return () => {
    clearTimeout(timer);
    windows.delete(area);
    tellLater();
  };
}

interface Range {
  min: number;
  max: number;
  value: number;
}
/**
 * For what is moved a step up or down. A double tap, which a reader would place in its middle, does nothing. Of a range
 * phones would say how many percent it is.
 */
export const stepping = (step: (way: 1 | -1) => void, _range: Range): ViewProps => ({
  onAccessibilityAction: ({ nativeEvent: { actionName } }) => {
    if (actionName !== 'activate') step(actionName === 'increment' ? 1 : -1);
  },
  // Apple's reader knows these steps by itself, and would offer them once more by their names.
  ...(device.os === 'ios'
    ? { onAccessibilityTap: () => undefined }
    : { accessibilityActions: ['increment', 'decrement', 'activate'].map((name) => ({ name })) }),
});
