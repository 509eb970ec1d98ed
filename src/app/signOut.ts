import type { App } from './App';
import { restartRouting } from './routing';
import { logout } from './session';
import { askPerson, ifOwnerAllows } from './talk';
import { screenPack } from './texts/common';

const texts = screenPack({
  message: ['訊息', '讯息', 'Message'],
  confirmExit: ['是否確定登出？', '是否确定登出？', 'Do you confirm to logout?'],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
});

/** Signs out whoever the device's owner allows to; `then` runs when nobody is signed in any more. */
export const signOut = (app: App, then: () => void): void =>
  ifOwnerAllows(app, () => logout(app, then), texts);

/** The same for whoever means it, and on to the sign-in. */
export async function askToSignOut(app: App): Promise<void> {
  if ((await askPerson(app, texts, 'confirmExit', ['yes', 'no'])) !== 'yes') return;
  // Somebody who has just signed out isn't offered the companion app's sign-in.
  signOut(app, () => app.setState({ syncAccountRequired: false }, () => restartRouting(app)));
}
