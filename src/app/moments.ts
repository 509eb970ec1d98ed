import type { App } from './App';
import type { DialogName } from './dialogProps';
import { rulesOf } from './routes';
import type { AppState } from './state';
import { isSignedIn } from './users';

/** Resolves once that is so; at once where it is already. */
export const when = (app: App, isSo: (state: AppState) => boolean): Promise<void> =>
  new Promise((done) => {
    if (isSo(app.state)) return done();
    const end = app.subscribe(() => {
      if (!isSo(app.state)) return;
      end();
      done();
    });
  });

/** The logo has given way: to a home, the sign-in, or whatever else comes first. */
export const firstScreenIsUp = (app: App): Promise<void> => when(app, ({ isLogoUp }) => !isLogoUp);

/** Whoever is signed in sees their home, or nobody is. */
export const isHomeUp = ({ isLogoUp, mainViewIsLoaded, asyncStorage, currentScreen }: AppState): boolean =>
  !isLogoUp && !rulesOf(currentScreen).isStart && (mainViewIsLoaded || !isSignedIn(asyncStorage));
export const homeIsUp = (app: App): Promise<void> => when(app, isHomeUp);

const FORMS: readonly DialogName[] = [
  'AddChild',
  'Backgrounds',
  'EditMember',
  'InviteRelative',
  'PasscodeSetup',
  'UploadMethods',
  'Viewfinder',
];
/** Somebody registers, gets a new password, writes something about the family, or is about to make a work. */
export const isFormOpen = ({ openRoutes, dialogs }: AppState): boolean =>
  openRoutes.some((route) => rulesOf(route).isForm) || dialogs.some(({ name }) => FORMS.includes(name));
