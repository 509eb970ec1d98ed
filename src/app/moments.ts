import type { App } from './App';
import { rulesOf } from './routes';
import type { AppState } from './state';
import { isSignedIn } from './users';

/** Resolves as soon as it holds. */
export const when = (app: App, holds: () => boolean): Promise<void> =>
  new Promise((done) => {
    if (holds()) return done();
    const end = app.subscribe(() => {
      if (!holds()) return;
      end();
      done();
    });
  });

/** Whoever is signed in sees their home, or nobody is. */
export const isHomeUp = ({ isLogoUp, mainViewIsLoaded, asyncStorage, currentScreen }: AppState): boolean =>
  !isLogoUp && !rulesOf(currentScreen).isStart && (mainViewIsLoaded || !isSignedIn(asyncStorage));
/** Somebody registers, or gets a new password. */
export const isFormOpen = ({ openRoutes }: AppState): boolean =>
  openRoutes.some((route) => rulesOf(route).isForm);
