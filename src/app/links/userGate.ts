import { showToast } from '../../ui/toast';
import type { App } from '../App';
import { returnToParent } from '../home';
import { pickUserType } from '../users';
import { waits } from '../waits';
import { linkText, sayOfLink } from './say';

/** From wherever the user is to the home of parent and child together. */
const switchToKidHome = (app: App, goOn: () => void): void =>
  returnToParent(app, () => setTimeout(goOn, waits.afterModal));

/** Who may follow a link to a course or resource, and what stands between: a question, a parent, a change of home. */
export function passUserGate(app: App, explainsFirst: boolean, goOn: () => void): void {
  const userType = pickUserType(app.state.asyncStorage);
  if (userType === 1) return sayOfLink(app, 'userTypeNotMatch');
  if (userType === 2) {
    if (app.state.openRoutes.includes('KidHome')) return goOn();
    return sayOfLink(app, 'swapKidHomeRemind', { onYes: () => switchToKidHome(app, goOn) });
  }
  if (app.state.isParent) return goOn();
  const askParent = () =>
    app._displayParentalGate('GotoParentChildMode', undefined, () => switchToKidHome(app, goOn));
  const onYes = () =>
    explainsFirst ? showToast(linkText(app, 'parentalRemind'), { onShown: askParent }) : askParent();
  sayOfLink(app, 'swapToParentMode', { onYes });
}
