import { device } from '../platform/device';
import { letterScale } from '../platform/letters';
import { screen } from '../platform/screen';
import { type Shape, shapeOf } from '../ui/shape';
import { type Insets, type Room, roomOverAll, windowRoom } from '../ui/window';
import type { App } from './App';
import { closePicker } from './picker';
import { rulesOf } from './routes';
import type { AppState } from './state';

export type Held = Pick<AppState, 'isTablet' | 'orientation'>;
/** The same that `useShape` tells, for what is drawn with the app. */
export const shapeIn = ({ isTablet, orientation }: Held): Shape =>
  `${isTablet ? 'tablet' : 'phone'}${orientation === 'landscape' ? 'Across' : ''}`;
/** A phone that is held across has no height to spare: whatever isn't content takes one line there. */
export const isLow = (held: Held): boolean => shapeIn(held) === 'phoneAcross';

/** What is done there goes better upright, and turning the device helps. */
export const isBetterTurned = (held: Held): boolean => isLow(held) && !screen.isHeldAcross();

export const tabBarHeight = (held: Held): number => (isLow(held) ? 44 : 60);

/** The strip that tells of no network. It stands above what belongs to the system. */
export const OFFLINE_HEIGHT = 20;

/** Of the clock of a child's time to play, with the space around it. */
const CLOCK = 60;
/** Held across, it lies beside the screens, else below them. */
export const besideClock = (edges: Insets, isAcross: boolean): Insets =>
  isAcross ? { ...edges, left: edges.left + CLOCK } : { ...edges, bottom: edges.bottom + CLOCK };

/** What nothing covers of the window. */
const roomIn = ({ state }: App, insets: Insets): Room => ({
  width: Math.trunc(state.rootViewWidth) - insets.left - insets.right,
  height: Math.trunc(state.rootViewHeight) - insets.top - insets.bottom,
  insets,
});

/** The sizes by which a screen lays itself out, from the size of the root view and the bars that lie around the screen. */
export function measure(app: App, route = app.state.currentScreen) {
  const { state, insets } = app;
  const { width, height } = roomIn(app, app.edges);
  const shape = shapeOf(width, height);
  const orientation = shape.endsWith('Across') ? ('landscape' as const) : ('portrait' as const);
  const held = { isTablet: shape.startsWith('tablet'), orientation };
  const screenHeight = Math.trunc(state.rootViewHeight);
  const isFullscreen = state.navigator?.params.fullscreen === true;
  const { hasNoBar, hasTabs } = rulesOf(route);
  const header = hasNoBar || isFullscreen ? 0 : state.navBarHeight;
  const tabs = hasTabs && !isFullscreen ? tabBarHeight(held) : 0;
  const isOffline = !state.isNetworkConnected;
  // Across, an iPhone's line lies over the picture; Android's buttons always need their room.
  const isBelowLine = device.os === 'ios' && orientation === 'landscape' && !isOffline;
  const safeBottomHeight = (isBelowLine ? 0 : insets.bottom) + (isOffline ? OFFLINE_HEIGHT : 0);
  const tabletEdge = device.os === 'ios' && held.isTablet && orientation === 'landscape' ? 10 : 0;
  return {
    ...held,
    letterScale: letterScale(),
    screenWidth: roomIn(app, insets).width,
    screenHeight,
    statusBarHeight: insets.top,
    safeBottomHeight,
    safeScreenHeight: screenHeight - insets.top - header - safeBottomHeight - tabs - tabletEdge,
  };
}
type Layout = ReturnType<typeof measure>;

/** A keyboard takes some of the height, and gives it back: nothing is laid out anew for that. */
const isKeyboard = ({ state }: App, { screenWidth }: Layout): boolean =>
  state.isInputtingText && screenWidth === state.screenWidth;

/** Whenever the window, the system's bars, its letters or the screen in view may have changed. */
export function remeasure(app: App): void {
  const { state, insets } = app;
  const layout = measure(app);
  const isSame =
    insets === windowRoom.get().insets &&
    (Object.keys(layout) as (keyof Layout)[]).every((name) => layout[name] === state[name]);
  // A page that isn't shown has no size.
  if (isSame || layout.safeScreenHeight <= 0 || isKeyboard(app, layout)) return;
  if (layout.screenWidth !== state.screenWidth || layout.screenHeight !== state.screenHeight)
    closePicker(app);
  windowRoom.set(roomIn(app, insets));
  roomOverAll.set(roomIn(app, app.edges));
  app.setState(layout);
}
