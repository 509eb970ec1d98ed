import {
  fetchAccount,
  type KidOfCompanion,
  logIn,
  PARENT_IN_COMPANION,
  SET_UP_MISSING,
} from '../../api/account';
import { DONE, type Reply } from '../../api/ask';
import type { AccountRecord } from '../../api/records';
import type { App } from '../../app/App';
import { errand } from '../../app/errand';
import type { NavigationHandle } from '../../app/navigation';
import { restartRouting } from '../../app/routing';
import { storeSession } from '../../app/session';
import { askPerson, tell, say as wordOf } from '../../app/talk';
import { commonTexts } from '../../app/texts/common';
import type { NewPupil } from '../binding/flow';
import { tidyEntry } from '../emailPhone';
import type { FromSignIn } from '../joining/parentAccount';
import { resultLine } from '../resultLine';
import { getResults, loginResults } from '../results';
import { openRegistration } from './openRegistration';
import { loginTexts } from './texts';

/** What the sign-in needs of the screen that asks for it. */
interface SignInForm {
  app: App;
  navigation: NavigationHandle;
  typed: { userAccPassport: string; userAccPassword: string };
  /** Writes into the line under the fields. */
  say: (line: string) => void;
  startOver: () => void;
}

const REFUSED = 0;
/** A number may be typed in groups; what looks like one may also be an account of a school. */
async function logInAs(app: App, passport: string, password: string): ReturnType<typeof logIn> {
  const reply = await logIn(app, passport, password);
  const entry = tidyEntry(passport);
  return reply.result === REFUSED && entry !== passport ? logIn(app, entry, password) : reply;
}

/** Signs in with what is typed, and goes on to wherever the account belongs. */
export async function signIn(form: SignInForm): Promise<void> {
  const { app, typed, say } = form;
  const reply = await errand(app, logInAs(app, typed.userAccPassport, typed.userAccPassword));
  if (!reply) return;
  if (reply.result === PARENT_IN_COMPANION) return welcomeParent(form, reply as Reply<KidOfCompanion>);
  say(reply.result === DONE ? '' : resultLine(app, loginResults, reply));
  if (reply.result === DONE) await enter(form, reply.data as string);
  if (reply.result === SET_UP_MISSING) await setUpKid(form, reply.data as string);
}

async function enter(form: SignInForm, token: string): Promise<void> {
  const reply = await accountOf(form, token);
  if (!reply) return;
  const { status } = reply.data;
  if (status === 'VALID') await keep(form, reply, token);
  else if (status === 'VERIFY') await askToVerify(form, reply.data);
  else form.say(wordOf(form.app, commonTexts, 'operationFailure'));
}

function welcomeParent(form: SignInForm, reply: Reply<KidOfCompanion>): void {
  const { kid_token, email } = reply.data;
  const line = resultLine(form.app, loginResults, reply, { emailAddress: email });
  const goOn = () => {
    form.say(line);
    void setUpKid(form, kid_token, email);
  };
  tell(form.app, line, goOn);
}

async function setUpKid(form: SignInForm, kidToken: string, parentEmail?: string): Promise<void> {
  const reply = await accountOf(form, kidToken);
  if (reply) bind(form, { kidData: reply.data, kidToken, parentEmail });
}
const bind = ({ navigation, typed }: SignInForm, known: FromSignIn & NewPupil): void =>
  navigation.push('BindNavigator', { initialView: 'Bind1', ...typed, ...known });

/** The account behind a token. None when the user has been told why. */
async function accountOf({ app, say }: SignInForm, token: string): Promise<Reply<AccountRecord> | undefined> {
  const { isTaiwanVersion, region } = app.state;
  const reply = await errand(app, fetchAccount(app, token));
  if (!reply) return undefined;
  if (reply.result !== DONE || !reply.data) {
    say(resultLine(app, getResults, reply));
    return undefined;
  }
  if (!isTaiwanVersion || reply.data.region?.toLowerCase() === region) return reply;
  tell(app, wordOf(app, loginTexts, 'regionNotMatch'));
  return undefined;
}

async function keep({ app }: SignInForm, reply: Reply<AccountRecord>, token: string): Promise<void> {
  if (await storeSession(app, reply, token)) return restartRouting(app);
  tell(app, wordOf(app, loginTexts, 'localDataError'), () => {
    app.setState({ asyncStorage: {} });
    restartRouting(app, 'login');
  });
}

/** Registered once, but the code that was sent has never been entered. */
async function askToVerify(form: SignInForm, parentData: AccountRecord): Promise<void> {
  const { app, navigation, typed, startOver } = form;
  const names = { emailPhone: typed.userAccPassport };
  const ways = ['yesVerify1', 'yesVerify2', 'noVerify'] as const;
  const answer = await askPerson(app, loginTexts, 'needVerify', ways, { names });
  if (answer === 'yesVerify1') bind(form, { parentData });
  else if (answer === 'yesVerify2') openRegistration(app, navigation, { ...typed, parentData });
  else startOver();
}
