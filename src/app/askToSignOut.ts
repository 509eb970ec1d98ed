import type { App } from './App';
import { restartRouting } from './routing';
import { askPerson, say } from './talk';
import { screenPack } from './texts/common';

const texts = screenPack({
  message: ['訊息', '讯息', 'Message'],
  confirmExit: ['是否確定登出？', '是否确定登出？', 'Do you confirm to logout?'],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
});

/** Signs out whoever means it, and is allowed to. */
export async function askToSignOut(app: App): Promise<void> {
  if ((await askPerson(app, texts, 'confirmExit', ['yes', 'no'])) !== 'yes') return;
  app._localAuthentication(
    () => app._logout(() => openSignIn(app)),
    (reason) => app._alert(say(app, texts, 'message'), reason, [{ text: say(app, texts, 'iGotIt') }]),
  );
}
/** Somebody who has just signed out isn't offered the companion app's sign-in. */
const openSignIn = (app: App): void =>
  app.setState({ syncAccountRequired: false }, () => restartRouting(app));
