import type { App } from '../app/App';
import { type Route, rulesOf } from '../app/routes';
import { storedSession } from '../app/session';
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
  void Menu.fetch();
  for (const [route, source] of Object.entries(rootRoutes))
    if (!rulesOf(route).isSignIn) void fetchScreen(route, source).catch(() => undefined);
}

export async function prepareScreen(app: App, route: Route): Promise<void> {
  void fetchDrawings();
  const screen = await fetchScreen(route, rootRoutes[route]).catch(() => undefined);
  await screen?.prepare?.(app);
}

/** While the app finds out who is signed in, the screen that most likely comes first is fetched. */
export async function fetchFirstScreen(): Promise<void> {
  const route = (await storedSession()) ? 'KidHome' : 'LoginMain';
  if (route === 'KidHome') void fetchDrawings();
  await fetchScreen(route, rootRoutes[route]).catch(() => undefined);
}
