import type { App } from '../app/App';
import { isChildAlone } from '../app/grownUp';
import { isFormOpen, isHomeUp, when } from '../app/moments';
import { isDialogOpen, isHeldUp } from '../app/openDialogs';
import { pause } from '../app/pause';
import { isSignedIn } from '../app/users';
import { waits } from '../app/waits';

/** A child who is resting can be disturbed, but nobody who hasn't said yet who is there. */
const hasSaidWho = (app: App): boolean =>
  !isHeldUp(app) || (isChildAlone(app) && !isDialogOpen(app, 'InitOption'));
/** The home is up and has asked who is there, and nobody is in the middle of a form. */
const isFree = (app: App): boolean => isHomeUp(app.state) && !isFormOpen(app.state) && hasSaidWho(app);

/** Resolves as soon as what comes from outside disturbs nobody. */
export async function whenFree(app: App, holds: () => boolean = () => true): Promise<void> {
  const isTime = () => isFree(app) && holds();
  while (!isTime()) {
    await when(app, isTime);
    // The home may have one more question.
    await pause(waits.afterModal);
  }
}
/** Only a grown-up reads the family's messages: a child would close them, and nobody would know. */
export const whenGrownUpIsFree = (app: App): Promise<void> =>
  whenFree(app, () => isSignedIn(app.state.asyncStorage) && !isChildAlone(app));
