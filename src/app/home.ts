import type { App } from './App';

/** Opens the home of parent and child together, or returns to it. */
export const openKidHome = (app: App, params: { newsBadgeNum?: number } = {}): void =>
  app.state.navigator?.navigate('KidHome', params);
