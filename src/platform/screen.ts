import * as NavigationBar from 'expo-navigation-bar';
import * as Orientation from 'expo-screen-orientation';
import * as Splash from 'expo-splash-screen';
import { Dimensions, StatusBar } from 'react-native';
import { device } from './device';
import type { ScreenControl } from './screen.types';

const { OrientationLock } = Orientation;

const NAMES: Partial<Record<Orientation.Orientation, string>> = {
  [Orientation.Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [Orientation.Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Orientation.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Orientation.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};
const nameOf = (orientation: Orientation.Orientation): string => NAMES[orientation] ?? 'UNKNOWN';
/** Since iPadOS 26; the safe area leaves them out. */
const BUTTONS = { since: 26, end: 40 };
const quietly = (work: Promise<unknown>) => void work.catch(() => undefined);

/** How the app is held; none where every way is allowed. */
let keptTo: 'portrait' | 'landscape' | undefined;
/** How many windows of the system need to turn. */
let turning = 0;
function turn(): Promise<void> {
  if (!keptTo || turning) return Orientation.unlockAsync();
  return Orientation.lockAsync(
    keptTo === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE,
  );
}
/** In milliseconds: the system's window has faded away by then. */
const GONE = 1000;
/** For Apple's camera, which is upright only: an app that is held across would have no place for it. */
export async function turnedFreely<T>(work: () => Promise<T>): Promise<T> {
  if (device.os !== 'ios') return work();
  turning++;
  if (keptTo) await turn().catch(() => undefined);
  return work().finally(() =>
    setTimeout(() => {
      turning--;
      if (keptTo) quietly(turn());
    }, GONE),
  );
}

/** Why the system's bars are away. */
const bars = { isAcross: false, isFilled: false };
/** They would cut what lies across, also once a film in full display has ended there. Android's tablets have room for the upper one. */
function moveBars(): void {
  const isAway = bars.isAcross || bars.isFilled;
  const keepsStatus = device.os === 'android' && device.isTablet && !bars.isFilled;
  StatusBar.setHidden(isAway && !keepsStatus, 'fade');
  if (device.os === 'android') quietly(NavigationBar.setVisibilityAsync(isAway ? 'hidden' : 'visible'));
}
/** What the system calls it. */
function held(orientation: Orientation.Orientation): string {
  const name = nameOf(orientation);
  if (name !== 'UNKNOWN') {
    bars.isAcross = name.startsWith('LANDSCAPE');
    moveBars();
  }
  return name;
}

export const screen: ScreenControl = {
  lock(to) {
    keptTo = to;
    quietly(turn());
  },
  unlock() {
    keptTo = undefined;
    quietly(turn());
  },
  isHeldAcross: () => keptTo === 'landscape',
  // The system may start the app before it has a window.
  orientation: () => Orientation.getOrientationAsync().then(held, () => 'UNKNOWN'),
  onOrientation(tell) {
    const subscription = Orientation.addOrientationChangeListener((event) =>
      tell(held(event.orientationInfo.orientation)),
    );
    return () => subscription.remove();
  },
  setImmersive(on) {
    if (device.os !== 'android') return;
    bars.isFilled = on;
    moveBars();
  },
  isShared() {
    const [window, display] = (['window', 'screen'] as const).map((which) => {
      const { width, height } = Dimensions.get(which);
      return width * height;
    });
    return device.os === 'ios' && window < 0.9 * display;
  },
  buttonsEnd: () =>
    screen.isShared() && Number.parseInt(device.systemVersion, 10) >= BUTTONS.since ? BUTTONS.end : 0,
  hideSplash: () => quietly(Splash.hideAsync()),
};
