import type { App } from '../app/App';
import { rulesOf } from '../app/routes';
import { offerTimer } from './time/recess';

/** The challenge station is open, maybe below a lesson: only its own question, or a grown-up, leads out. */
export const isAtStation = ({ state }: App): boolean => state.openRoutes.includes('GodotWebView');

/** Also where a grown-up has only looked in, for a change of member that came to nothing. */
export const isChildAlone = (app: App): boolean => {
  const { isParent, currentScreen } = app.state;
  return !isParent || isAtStation(app) || rulesOf(currentScreen).isForChild === true;
};

/** Opens the home of parent and child together, or returns to it. */
export const openKidHome = (app: App, params: { isParentSeen?: boolean } = {}): void =>
  app.state.navigator?.navigate('KidHome', params);

/** The child is alone with the app from now on, in a home of its own. */
export const leaveToChild = (app: App): void =>
  app.setState({ isParent: false }, () => {
    app.state.navigator?.navigate('ChildHome');
    offerTimer(app);
  });
