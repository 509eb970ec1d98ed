import { device } from '../platform/device';
import { screen } from '../platform/screen';
import type { App, Insets } from './App';
import { closePicker } from './picker';
import { rulesOf } from './routes';
import type { AppState } from './state';

interface Size {
  width: number;
  height: number;
}

export type Held = Pick<AppState, 'isTablet' | 'orientation'>;
/** A phone that is held across has no height to spare: whatever isn't content takes one line there. */
export const isLow = ({ isTablet, orientation }: Held): boolean => !isTablet && orientation === 'landscape';

export const tabBarHeight = (held: Held): number => (isLow(held) ? 44 : 60);

type Known = Pick<AppState, 'currentScreen' | 'navigator' | 'isTablet' | 'navBarHeight'>;
/** The sizes that every screen lays itself out by, from the size of the root view. */
export function measure(state: Known, { width, height }: Size, insets: Insets, immersive: boolean) {
  const orientation = width > height ? ('landscape' as const) : ('portrait' as const);
  const isFullscreen = state.navigator?.params.fullscreen === true;
  const { hasNoBar, hasTabs } = rulesOf(state.currentScreen);
  const header = hasNoBar || isFullscreen ? 0 : state.navBarHeight;
  const tabs = hasTabs && !isFullscreen ? tabBarHeight({ ...state, orientation }) : 0;
  const statusBarHeight = immersive ? 0 : insets.top;
  // Across, an iPhone's line lies over the picture; Android's buttons always need their room.
  const safeBottomHeight = device.os === 'ios' && orientation === 'landscape' ? 0 : insets.bottom;
  const tabletEdge = device.os === 'ios' && state.isTablet && orientation === 'landscape' ? 10 : 0;
  return {
    orientation,
    screenWidth: width,
    screenHeight: height,
    statusBarHeight,
    safeBottomHeight,
    safeScreenHeight: height - statusBarHeight - header - safeBottomHeight - tabs - tabletEdge,
  };
}

/** Measures anew when the window has another size; `force` does so in any case. */
export function measureLayout(app: App, size: Size, force = false): void {
  const width = Math.trunc(size.width);
  const height = Math.trunc(size.height);
  const { screenWidth, screenHeight, safeScreenHeight } = app.state;
  const isKnown = safeScreenHeight > 0 && width === screenWidth && height === screenHeight;
  if (width === height || (!force && isKnown)) return;
  const layout = measure(app.state, { width, height }, app.insets, screen.isImmersive());
  closePicker(app);
  if (layout.safeScreenHeight > 0) app.setState(layout);
}

/** The size counts anew, as it is or as a player that fills the screen says. */
export const remeasure = (
  app: App,
  size: Size = { width: app.state.rootViewWidth, height: app.state.rootViewHeight },
): void => measureLayout(app, size, true);
