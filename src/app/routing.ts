import type { App } from './App';

/** Where the way in is taken up again: from the beginning, at the stored sign-in, or at the sign-in screen. */
export type RoutingEntry = 'start' | 'restore' | 'login' | { token: string };

/**
 * Goes back to the screen that decides who sees what, and lets it decide anew: after a sign-in, a sign-out, a change
 * of member or of a setting that changes the content. Until `companyUntil` a grown-up's home doesn't ask who is there.
 */
export const restartRouting = (app: App, entry: RoutingEntry = 'start', companyUntil?: number): void =>
  app.state.navigator?.navigate('Router', { begin: { entry, companyUntil }, fullscreen: false });
