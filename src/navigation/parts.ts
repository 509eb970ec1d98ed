import type { App } from '../app/App';
import type { Route } from '../app/routes';
import { tabsOf } from './items';
import { later } from './later';
import { placeOf } from './places';
import { fetchScreen } from './ScreenHost';
import { rootRoutes } from './screens';

// Menus and windows over the screens: none of them is in the first download.
export const Menu = later(() => import('./drawer/Menu').then((file) => file.Menu));
export const TabBar = later(() => import('./bar/TabBar').then((file) => file.TabBar));
export const MemberCards = later(() => import('./overlays/MemberCards').then((file) => file.MemberCards));
export const VoiceLanguageMenu = later(() =>
  import('./overlays/VoiceLanguageMenu').then((file) => file.VoiceLanguageMenu),
);
export const HomeShortcut = later(() => import('./overlays/HomeShortcut').then((file) => file.HomeShortcut));
export const AlertPanel = later(() => import('./overlays/AlertPanel').then((file) => file.AlertPanel));
export const ContactBar = later(() => import('./overlays/ContactBar').then((file) => file.ContactBar));
export const ReplyViewer = later(() => import('./overlays/ReplyViewer').then((file) => file.ReplyViewer));

/** Once a home is up: whatever the next tap may open is here before it. */
export function fetchAhead(app: App): void {
  for (const part of [Menu, MemberCards, VoiceLanguageMenu]) void part.fetch();
  const { bar, circle } = tabsOf(app);
  for (const name of [...bar, ...circle]) {
    const route = name !== 'more' && placeOf(app, name)?.route;
    if (route) void fetchScreen(route, rootRoutes[route]).catch(() => undefined);
  }
}

export async function prepareScreen(app: App, route: Route): Promise<void> {
  const screen = await fetchScreen(route, rootRoutes[route]).catch(() => undefined);
  screen?.prepare?.(app);
}

/** While the app finds out who is signed in, the screen that most likely comes first is fetched. */
export async function fetchFirstScreen(app: App): Promise<void> {
  const route = (await app._getAsyncStorage()) ? 'KidHome' : 'LoginMain';
  await fetchScreen(route, rootRoutes[route]).catch(() => undefined);
}
