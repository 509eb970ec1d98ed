import type { App } from './App';

/** Where the way in is taken up again: from the beginning, at the stored sign-in, or at the sign-in screen. */
export type RoutingEntry = 'start' | 'restore' | 'login';

/**
 * Goes back to the screen that decides who sees what, and lets it decide anew: after a sign-in, a sign-out, a change
 * of member or of a setting that changes the content.
 */
export function restartRouting(app: App, entry: RoutingEntry = 'start'): void {
  const { references, navigator } = app.state;
  const router = references.Router;
  (router?.navigation ?? navigator)?.navigate('Router', { fullscreen: false });
  if (entry === 'start') router?.start();
  else if (entry === 'restore') router?._getAsyncStorage();
  else router?._routeToLoginMain();
}
