import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { restartRouting } from '../../app/routing';
import { waits } from '../../app/waits';
import { runItem } from '../actions';
import { openCompanionApp } from '../companion';
import type { FuncName } from '../items';
import { texts } from './texts';

const say = ({ state }: App, key: keyof typeof texts) => textOf(texts, state.language, key);

function askToSignOut(app: App): void {
  const leave = () =>
    app._localAuthentication(
      () =>
        app._logout(() =>
          // Somebody who has just signed out isn't offered the companion app's sign-in.
          app.setState({ syncAccountRequired: false }, () => restartRouting(app)),
        ),
      (reason: string) => app._alert(say(app, 'message'), reason, [{ text: say(app, 'iGotIt') }]),
    );
  app._alert(say(app, 'message'), say(app, 'confirmExit'), [
    { text: say(app, 'yes'), onPress: leave },
    { text: say(app, 'no') },
  ]);
}

/** What an item of the drawer does; the drawer closes first. */
export function runDrawerItem(app: App, funcName: FuncName): void {
  const { navigator } = app.state;
  app._drawer?.close();
  // Leaves the device to the child.
  if (funcName === 'childhome')
    return app.setState({ isParent: false }, () => navigator?.navigate('ChildHome'));
  setTimeout(() => {
    if (funcName === 'intranet') void openCompanionApp(app, texts);
    else if (funcName === 'logout') askToSignOut(app);
    else if (funcName === 'account') navigator?.navigate('AccountList', { fromDrawer: true });
    else runItem(app, funcName);
  }, waits.afterDrawer);
}
