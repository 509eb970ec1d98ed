import { device } from '../platform/device';
import { screen } from '../platform/screen';
import type { App } from './App';
import type { ScreenRegistry } from './registry';
import { TAB_BAR_HEIGHT, TAB_ROUTES } from './routes';
import type { AppState } from './state';

interface Size {
  width: number;
  height: number;
}
export interface Insets {
  top: number;
  bottom: number;
}
const BARE_ROUTES = ['Blank', 'WayfindSharingUploader', 'LoginMain', 'PreBlank', 'Router', 'Starter'];

/** Whether the screen on top fills everything; undefined where it doesn't say. */
function isFullscreen(references: ScreenRegistry, route: string): boolean | undefined {
  const entry = references[route];
  const open = Array.isArray(entry) ? entry.at(-1) : entry;
  const params = open?.props?.navigation?.params;
  return params ? params.fullscreen : false;
}

type Known = Pick<AppState, 'currentScreen' | 'references' | 'isTablet' | 'navBarHeight'>;
/** The sizes that every screen lays itself out by, from the size of the root view. */
export function measure(state: Known, { width, height }: Size, insets: Insets, immersive: boolean) {
  const orientation = width > height ? ('landscape' as const) : ('portrait' as const);
  const fullscreen = isFullscreen(state.references, state.currentScreen);
  const header = BARE_ROUTES.includes(state.currentScreen) || fullscreen === true ? 0 : state.navBarHeight;
  const coreRootBarHeight =
    TAB_ROUTES.includes(state.currentScreen) && fullscreen === false ? TAB_BAR_HEIGHT : 0;
  const statusBarHeight = immersive ? 0 : insets.top;
  // Across, an iPhone's line lies over the picture; Android's buttons always need their room.
  const safeBottomHeight = device.os === 'ios' && orientation === 'landscape' ? 0 : insets.bottom;
  const tabletEdge = device.os === 'ios' && state.isTablet && orientation === 'landscape' ? 10 : 0;
  return {
    orientation,
    screenWidth: width,
    screenHeight: height,
    safeScreenWidth: width,
    statusBarHeight,
    safeBottomHeight,
    coreRootBarHeight,
    safeScreenHeight: height - statusBarHeight - header - safeBottomHeight - coreRootBarHeight - tabletEdge,
    newWidth: width,
    newHeight: height,
    lastWidth: width,
    lastHeight: height,
  };
}

/** Measures anew when the window has another size; `force` does so in any case. */
export function measureLayout(app: App, size: Size, force = false): void {
  const width = Math.trunc(size.width);
  const height = Math.trunc(size.height);
  const { lastWidth, lastHeight } = app.state;
  if (width === height || (!force && width === lastWidth && height === lastHeight)) return;
  const layout = measure(app.state, { width, height }, app.insets, screen.isImmersive());
  app.closePicker();
  if (layout.safeScreenHeight > 0) app.setState(layout);
}
