import type { App } from '../app/App';
import { displayParentalGate, isChildAlone, isParentThere, noteGrownUp } from '../app/grownUp';
import { rulesOf } from '../app/routes';
import { goOnAtHome } from './sides';
import { leaveChildSide } from './time/childSide';
import { offerTimer } from './time/recess';

/** The device goes to a child, who from now on is alone with it. */
function handOver(app: App): void {
  if (!app.state.isParent) return;
  if (isParentThere(app)) noteGrownUp(app);
  app.setState({ isParent: false });
  offerTimer(app);
}
/** A parent has shown to be one, and is there again: the child's times stop counting. */
function takeBack(app: App, then: () => void): void {
  leaveChildSide(app);
  app.setState({ isParent: true, isParentSeen: true }, then);
}

/**
 * Whether a screen may come into view. The navigator asks before it brings one there, whatever wants it: a tap, "Back",
 * a link, an answer that comes late. On the child's side a child alone goes where it likes; for the parents' side it
 * fetches a grown-up, with whom `open` then runs.
 */
export function admits(app: App, route: string, open: () => void): boolean {
  const { side, isStart } = rulesOf(route);
  if (side === 'child') handOver(app);
  if (side || isStart || !isChildAlone(app)) return true;
  displayParentalGate(app, 'GotoParentChildMode', () => takeBack(app, open));
  return false;
}

/** For what has no place on the child's side: a child alone fetches a parent, who then is there. */
export function withParentBack(app: App, goOn: () => void): void {
  if (!isChildAlone(app)) return goOn();
  displayParentalGate(app, 'GotoParentChildMode', () => takeBack(app, () => goOnAtHome(app, goOn)));
}
