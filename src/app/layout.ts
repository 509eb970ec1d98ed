import { device } from '../platform/device';
import { screen } from '../platform/screen';
import { shapeOf } from '../ui/shape';
import { windowRoom } from '../ui/window';
import type { App } from './App';
import { closePicker } from './picker';
import { rulesOf } from './routes';
import type { AppState } from './state';

export type Held = Pick<AppState, 'isTablet' | 'orientation'>;
/** A phone that is held across has no height to spare: whatever isn't content takes one line there. */
export const isLow = ({ isTablet, orientation }: Held): boolean => !isTablet && orientation === 'landscape';

export const tabBarHeight = (held: Held): number => (isLow(held) ? 44 : 60);

/** The sizes by which a screen lays itself out, from the size of the root view and the bars that lie around the screen. */
export function measure({ state, insets }: App, route = state.currentScreen) {
  const width = Math.trunc(state.rootViewWidth) - insets.left - insets.right;
  const height = Math.trunc(state.rootViewHeight);
  const shape = shapeOf(width, height);
  const orientation = shape.endsWith('Across') ? ('landscape' as const) : ('portrait' as const);
  const held = { isTablet: shape.startsWith('tablet'), orientation };
  const isFullscreen = state.navigator?.params.fullscreen === true;
  const { hasNoBar, hasTabs } = rulesOf(route);
  const header = hasNoBar || isFullscreen ? 0 : state.navBarHeight;
  const tabs = hasTabs && !isFullscreen ? tabBarHeight(held) : 0;
  const statusBarHeight = screen.isImmersive() ? 0 : insets.top;
  // Across, an iPhone's line lies over the picture; Android's buttons always need their room.
  const safeBottomHeight = device.os === 'ios' && orientation === 'landscape' ? 0 : insets.bottom;
  const tabletEdge = device.os === 'ios' && held.isTablet && orientation === 'landscape' ? 10 : 0;
  return {
    ...held,
    screenWidth: width,
    screenHeight: height,
    statusBarHeight,
    safeBottomHeight,
    safeScreenHeight: height - statusBarHeight - header - safeBottomHeight - tabs - tabletEdge,
  };
}
type Layout = ReturnType<typeof measure>;

/** A keyboard takes some of the height, and gives it back: nothing is laid out anew for that. */
const isKeyboard = ({ state }: App, { screenWidth }: Layout): boolean =>
  state.isInputtingText && screenWidth === state.screenWidth;

/** Whenever the window, the system's bars or the screen in view may have changed. */
export function remeasure(app: App): void {
  const { state, insets } = app;
  const layout = measure(app);
  const isSame = (Object.keys(layout) as (keyof Layout)[]).every((name) => layout[name] === state[name]);
  // A page that isn't shown has no size.
  if (isSame || layout.safeScreenHeight <= 0 || isKeyboard(app, layout)) return;
  closePicker(app);
  const { screenWidth: width, screenHeight: height } = layout;
  windowRoom.set({ width, height, insets });
  app.setState(layout);
}
