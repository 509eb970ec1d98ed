import * as NavigationBar from 'expo-navigation-bar';
import * as Orientation from 'expo-screen-orientation';
import * as Splash from 'expo-splash-screen';
import { Dimensions } from 'react-native';
import { device } from './device';
import type { ScreenControl } from './screen.types';

const { OrientationLock } = Orientation;
let immersive = false;

const NAMES: Partial<Record<Orientation.Orientation, string>> = {
  [Orientation.Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [Orientation.Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Orientation.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Orientation.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};
const nameOf = (orientation: Orientation.Orientation): string => NAMES[orientation] ?? 'UNKNOWN';
const quietly = (work: Promise<unknown>) => void work.catch(() => undefined);

export const screen: ScreenControl = {
  lock: (to) =>
    quietly(
      Orientation.lockAsync(to === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE),
    ),
  unlock: () => quietly(Orientation.unlockAsync()),
  orientation: async () => nameOf(await Orientation.getOrientationAsync()),
  onOrientation(tell) {
    const subscription = Orientation.addOrientationChangeListener((event) =>
      tell(nameOf(event.orientationInfo.orientation)),
    );
    return () => subscription.remove();
  },
  setImmersive(on) {
    immersive = device.os === 'android' && on;
    if (device.os === 'android') quietly(NavigationBar.setVisibilityAsync(on ? 'hidden' : 'visible'));
  },
  isImmersive: () => immersive,
  isShared() {
    const [window, display] = (['window', 'screen'] as const).map((which) => {
      const { width, height } = Dimensions.get(which);
      return width * height;
    });
    return device.os === 'ios' && window < 0.9 * display;
  },
  hideSplash: () => quietly(Splash.hideAsync()),
};
