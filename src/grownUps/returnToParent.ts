import type { App } from '../app/App';
import { openKidHome } from './sides';
import { stopTimer } from './time/playTime';

/** A parent has shown to be one, and is there again: the child's times stop counting. */
export function returnToParent(app: App, then?: () => void): void {
  stopTimer(app);
  app.setState({ isParent: true }, () => {
    openKidHome(app, { isParentSeen: true });
    then?.();
  });
}
