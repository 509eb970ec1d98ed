import type { App } from '../app/App';
import { waits } from '../app/waits';
import { displayParentalGate } from './gate';
import { isChildAlone, openKidHome } from './sides';
import { stopTimer } from './time/playTime';

/** A parent has shown to be one, and is there again: the child's times stop counting. */
export function returnToParent(app: App, then?: () => void): void {
  stopTimer(app);
  app.setState({ isParent: true }, () => {
    openKidHome(app, { isParentSeen: true });
    then?.();
  });
}

/** For what has no place on the child's side: a child alone fetches a parent, who then is there. */
export function withParentBack(app: App, goOn: () => void): void {
  const afterwards = () => void setTimeout(goOn, waits.afterModal);
  if (isChildAlone(app))
    displayParentalGate(app, 'GotoParentChildMode', () => returnToParent(app, afterwards));
  else goOn();
}
