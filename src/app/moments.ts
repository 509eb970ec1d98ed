import type { App } from './App';
import type { AppState } from './state';
import { isSignedIn } from './users';

const hasHome = ({ isLogoUp, mainViewIsLoaded, asyncStorage }: AppState): boolean =>
  !isLogoUp && (mainViewIsLoaded || !isSignedIn(asyncStorage));

/** Resolves once whoever is signed in sees their home, or nobody is: what comes from outside the app waits for it. */
export const homeIsUp = (app: App): Promise<void> =>
  new Promise((done) => {
    if (hasHome(app.state)) return done();
    const end = app.subscribe(() => {
      if (!hasHome(app.state)) return;
      end();
      done();
    });
  });
