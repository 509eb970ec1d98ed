import type { App } from './App';
import { withGrownUp } from './grownUp';
import { restartRouting } from './routing';
import { logout } from './session';
import { askPerson, ifOwnerAllows } from './talk';
import { screenPack } from './texts/common';
import { isSignedIn } from './users';

const texts = screenPack({
  confirmExit: ['是否確定登出？', '是否确定登出？', 'Do you want to logout?'],
});

/** Signs out whom a grown-up and the device's owner allow to; `then` runs when nobody is signed in any more. */
export function signOut(app: App, then: () => void): void {
  if (!isSignedIn(app.state.asyncStorage)) return then();
  withGrownUp(app, 'ACCOUNT', () => ifOwnerAllows(app, () => void logout(app, then), texts));
}

/** The same for whoever means it, and on to the sign-in. */
export async function askToSignOut(app: App): Promise<void> {
  if ((await askPerson(app, texts, 'confirmExit', ['yes', 'no'])) !== 'yes') return;
  // Somebody who has just signed out is offered neither the companion app's sign-in nor that of another window.
  signOut(app, () => app.setState({ syncAccountRequired: false }, () => restartRouting(app, 'login')));
}
