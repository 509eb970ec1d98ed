import type { App } from '../app/App';
import { pause } from '../app/pause';
import { type Route, rulesOf } from '../app/routes';
import { waits } from '../app/waits';
import { fetchScreen } from '../stack/ScreenHost';
import { fetchDrawings } from '../ui/icons/drawings';
import { later } from '../ui/later';
import { dialogs } from './dialogs/DialogHost';
import { MenuToCome } from './drawer/MenuToCome';
import { rootRoutes } from './screens';

// Menus and windows over the screens: none of them is in the first download.
export const Menu = later(() => import('./drawer/Menu').then((file) => file.Menu), MenuToCome);
export const TabBar = later(() => import('./bar/TabBar').then((file) => file.TabBar));
export const HomeShortcut = later(() => import('./overlays/HomeShortcut').then((file) => file.HomeShortcut));
export const TimerBadge = later(() => import('./beyondHome').then((file) => file.TimerBadge));
/** While a child plays, what ends the play must be at hand, whatever the network does. */
export function fetchRecess(): void {
  for (const part of [dialogs.ParentTimer, dialogs.ParentUnlocker, dialogs.ParentTimerSetting])
    void part.fetch();
}
export const ContactBar = later(() => import('./overlays/ContactBar').then((file) => file.ContactBar));

/** Once a home is up: whatever the next tap may open is here before it. */
export function fetchAhead(): void {
  for (const part of [Menu, ...Object.values(dialogs)]) void part.fetch();
  for (const [route, source] of Object.entries(rootRoutes))
    if (!rulesOf(route).isSignIn) void fetchScreen(route, source).catch(() => undefined);
}

/** Resolves when the screen has something to show; without its data it opens after a while. */
export async function prepareScreen(app: App, route: Route): Promise<void> {
  void fetchDrawings();
  const screen = await fetchScreen(route, rootRoutes[route]).catch(() => undefined);
  await Promise.race([screen?.prepare?.(app), pause(waits.homeFills)]);
}
