import type { App } from './App';

/** The challenge station is open, maybe below a lesson: only its own question, or a grown-up, leads out. */
export const isAtStation = ({ state }: App): boolean => state.openRoutes.includes('GodotWebView');

export const isChildAlone = (app: App): boolean =>
  (app.state.isNewMode && !app.state.isParent) || isAtStation(app);

/** Opens the home of parent and child together, or returns to it. */
export const openKidHome = (app: App, params: { newsBadgeNum?: number; isParentSeen?: boolean } = {}): void =>
  app.state.navigator?.navigate('KidHome', params);

/** The child is alone with the app from now on, in a home of its own. */
export const leaveToChild = (app: App): void =>
  app.setState({ isParent: false }, () => app.state.navigator?.navigate('ChildHome'));

/** A parent has shown to be one, and is there again: the child's times stop counting. */
export function returnToParent(app: App, then?: () => void): void {
  app._stopTimer();
  app.setState({ isParent: true }, () => {
    openKidHome(app, { isParentSeen: true });
    then?.();
  });
}
