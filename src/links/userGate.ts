import type { App } from '../app/App';
import { isChildAlone } from '../app/grownUp';
import { rulesOf } from '../app/routes';
import { userKindOf } from '../app/users';
import { withParentBack } from '../grownUps/border';
import { goOnAtHome } from '../grownUps/sides';
import { showToast } from '../ui/toast';
import { linkText, sayOfLink } from './say';

/** The courses are there, or come into view by themselves. */
const areCoursesNear = ({ state }: App): boolean =>
  state.openRoutes.includes('KidHome') || Boolean(rulesOf(state.currentScreen).isStart);

/** Who may follow a link to a course or resource, and what stands between: a question, a parent, a change of home. */
export function passUserGate(app: App, explainsFirst: boolean, goOn: () => void): void {
  const user = userKindOf(app.state.asyncStorage);
  if (user === 'parent') return sayOfLink(app, 'userTypeNotMatch');
  if (!isChildAlone(app)) {
    if (user !== 'parentWithLessons' || areCoursesNear(app)) return goOn();
    return sayOfLink(app, 'swapKidHomeRemind', { onYes: () => goOnAtHome(app, goOn) });
  }
  // Whoever is signed in: a child alone stays there until a grown-up says otherwise.
  const askParent = () => withParentBack(app, goOn);
  const onYes = () =>
    explainsFirst ? showToast(linkText(app, 'parentalRemind'), { onShown: askParent }) : askParent();
  sayOfLink(app, 'swapToParentMode', { onYes });
}
