import type { App } from '../../app/App';
import { homeParams } from '../../app/home';
import { textOf } from '../../app/pack';
import { restartRouting } from '../../app/routing';
import { waits } from '../../app/waits';
import { openPlace } from '../actions';
import { openCompanionApp } from '../companion';
import type { FuncName } from '../items';
import { texts } from './texts';

const say = ({ state }: App, key: keyof typeof texts) => textOf(texts, state.language, key);

/** Leaves the device to the child. */
function openChildHome(app: App): void {
  const { navigator, references } = app.state;
  const home = references.ChildHome;
  if (!home?.componentDidMount) {
    const params = { showNews: false, newsBadgeNum: 0, kidHomeNavBarIsHidden: false };
    return navigator?.navigate('ChildHome', { ...homeParams(app, references.Navigator), ...params });
  }
  navigator?.navigate('ChildHome');
  setTimeout(() => {
    home.state.hasReminded = false;
    home.componentDidMount();
  }, waits.afterModal);
}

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
  app._drawer?.close();
  if (funcName === 'childhome') return app.setState({ isParent: false }, () => openChildHome(app));
  setTimeout(() => {
    if (funcName === 'intranet') void openCompanionApp(app, texts);
    else if (funcName === 'logout') askToSignOut(app);
    else openPlace(app, funcName, true);
  }, waits.afterDrawer);
}
