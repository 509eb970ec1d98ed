import { fetchAccount } from '../api/account';
import { DONE, isOutage } from '../api/ask';
import { isSameId } from '../api/ids';
import type { AccountRecord } from '../api/records';
import type { App } from '../app/App';
import { errand } from '../app/errand';
import { memberTexts } from '../app/members/texts';
import { clearDialogs } from '../app/openDialogs';
import { askPerson, ifOwnerAllows, tellTrouble } from '../app/talk';
import { isSignedIn } from '../app/users';
import { withParentBack } from '../grownUps/border';
import { linkTexts } from './texts';

type Question = 'addToFamily' | 'registerWith';

/** Takes a link that carries a child's account, or an invitation to another family; true when it is one. */
export function handleUrl(app: App, url: string): boolean {
  const [, kind, token] = /^zoakids:\/\/(kidtoken|familytoken)\/([^/]+)/.exec(url) ?? [];
  if (!token) return false;
  withParentBack(app, () => void (kind === 'kidtoken' ? takeChild(app, token) : takeInvitation(app)));
  return true;
}
const isWanted = async (app: App, question: Question): Promise<boolean> =>
  (await askPerson(app, linkTexts, question, ['yes', 'no'])) === 'yes';

async function takeChild(app: App, kidToken: string): Promise<void> {
  const hasFamily = isSignedIn(app.state.asyncStorage);
  if (!(await isWanted(app, hasFamily ? 'addToFamily' : 'registerWith'))) return;
  if (hasFamily) ifOwnerAllows(app, () => void bind(app, kidToken));
  else await bind(app, kidToken);
}
/** By the child's own record: another device may have taken the child in. */
const isInFamily = ({ state }: App, { family }: AccountRecord): boolean =>
  Boolean(family?.some(({ permit_user }) => isSameId(permit_user, state.asyncStorage.id)));

/** The child joins the family that is signed in, or the one that registers first. */
async function bind(app: App, kidToken: string): Promise<void> {
  const reply = await errand(app, fetchAccount(app, kidToken));
  if (!reply) return;
  if (reply.result === DONE && isInFamily(app, reply.data)) await askPerson(app, memberTexts, 'isInFamily');
  else if (reply.result === DONE) {
    // What lies over the app would cover the form.
    clearDialogs(app);
    app.state.navigator?.push('BindNavigator', { initialView: 'Bind1', kidData: reply.data, kidToken });
  } else if (isOutage(reply)) await tellTrouble(app, reply, { retry: () => void bind(app, kidToken) });
  else await askPerson(app, linkTexts, 'linkEnded');
}

/** There is no request by which a family could join another. */
const takeInvitation = (app: App) => askPerson(app, linkTexts, 'noInvitations');
