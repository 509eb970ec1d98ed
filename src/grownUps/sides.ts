import type { App } from '../app/App';
import { waits } from '../app/waits';

/** The challenge station is open, maybe below a lesson: only its own question, or a grown-up, leads out. */
export const isAtStation = ({ state }: App): boolean => state.openRoutes.includes('GodotWebView');

/** Opens the home of parent and child together, or returns to it; resolves when it is in view. */
export function openKidHome(app: App): Promise<void> {
  app.state.navigator?.navigate('KidHome');
  return new Promise((inView) => app.whenDrawn(inView));
}
/** What follows in that home waits until it has come to rest. */
export function goOnAtHome(app: App, goOn: () => void): void {
  void openKidHome(app);
  setTimeout(goOn, waits.afterModal);
}
