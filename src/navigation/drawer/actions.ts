/*
 * Closes the drawer and then carries out the tapped entry, going to ChildHome at once and to
 * everything else after a pause.
 */
import type { App } from '../../app/App';
import { askToSignOut } from '../../app/signOut';
import { waits } from '../../app/waits';
import { runItem } from '../actions';
import { openCompanionApp } from '../companion';
import type { FuncName } from '../items';

/** What an item of the drawer does; the drawer closes first. */
export function runDrawerItem(app: App, funcName: FuncName): void {
  const { navigator } = app.state;
  app._drawer?.close();
  if (funcName === 'childhome') return navigator?.navigate('ChildHome');
  // Waits out waits.afterDrawer before anything else opens; names without a branch here fall
  // through to runItem.
  setTimeout(() => {
    if (funcName === 'intranet') void openCompanionApp(app);
    else if (funcName === 'logout') void askToSignOut(app);
    else if (funcName === 'account') navigator?.navigate('AccountList', { fromDrawer: true });
    else runItem(app, funcName);
  }, waits.afterDrawer);
}
