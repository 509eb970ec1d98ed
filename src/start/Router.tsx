import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchAccount } from '../api/account';
import { DONE, isOutage, NO_ANSWER, OFFLINE, type Reply } from '../api/ask';
import type { AccountRecord, Region, SessionRecord, YesNo } from '../api/records';
import { exchangeToken, readCompanionRecord } from '../app/companion';
import { isGrownUp } from '../app/grownUp';
import { when } from '../app/moments';
import type { OpenedWith } from '../app/navigation';
import { localAuthentication } from '../app/ownerCheck';
import type { Route } from '../app/routes';
import type { RoutingEntry } from '../app/routing';
import { Screen } from '../app/Screen';
import { logout, storedSession, storeSession } from '../app/session';
import { writePlace } from '../app/settingKeys';
import { askInWords, askPerson, outageWord, say } from '../app/talk';
import { homeOf } from '../app/users';
import { waits } from '../app/waits';
import { noteCompany } from '../grownUps/company';
import { Stillness } from '../platform/stillness';
import { later } from '../ui/later';
import { Spinner } from '../ui/Spinner';
import { colors } from '../ui/theme';
import { startupStep } from './StartupBar';
import { routerTexts } from './texts';

/** Below the other screens it would turn for as long as the app runs. */
const Wheel = () => !useContext(Stillness) && <Spinner size={45} color={colors.green} />;
const ModeChoice = later(() => import('./ModeChoice').then((file) => file.ModeChoice), Wheel);

interface Params {
  /** Where to begin; a new one has the screen begin anew. */
  begin?: { entry: RoutingEntry; companyUntil?: number };
}
declare module '../app/navigation' {
  interface RouteParams {
    Router: Params;
  }
}
interface State {
  /** The child is asked whether a parent watches along. */
  modalVisible: boolean;
}

/**
 * Decides who sees what: takes up the stored sign-in, has it confirmed, and opens the home of that kind of user, or
 * the sign-in screen. It stays below all later screens, which come back here whenever that has to be decided anew.
 */
export class Router extends Screen<Params, State> {
  state: State = { modalVisible: false };
  private begun?: Params['begin'];
  private begunAt = 0;

  protected onMount() {
    this.begin();
  }
  componentDidUpdate() {
    if (this.params.begin !== this.begun) this.begin();
  }

  private begin() {
    this.begun = this.params.begin;
    this.begunAt = Date.now();
    this.app.put({ mainViewIsLoaded: false, isParentSeen: false });
    const entry = this.begun?.entry ?? 'start';
    if (entry === 'start') this.start();
    else if (entry === 'restore') void this._getAsyncStorage();
    else if (entry === 'login') void this.open('LoginMain');
    else void this._getUser(entry.token);
  }
  private start = () =>
    localAuthentication(
      this.app,
      this._getAsyncStorage,
      (reason) => void askInWords(this.app, routerTexts, '', reason, ['retry']).then(this.start),
    );

  _getAsyncStorage = async (): Promise<void> => {
    startupStep('getAsyncStorage');
    const stored = await storedSession();
    if (!stored?.familyToken) return this._getSharedGroupPreferences();
    // The home of whom the device remembers fills itself while the cloud confirms the sign-in.
    this.app.put({ asyncStorage: stored });
    void this.app.prepare(homeOf(stored));
    return this._getUser(stored.familyToken);
  };

  /** Offers the sign-in of the companion parents' app, once. */
  _getSharedGroupPreferences = async (): Promise<void> => {
    startupStep('getSharedGroupPreferences');
    const record = await readCompanionRecord(this.app);
    const { syncAccountRequired, waitingLink } = this.app.state;
    if (!record?.token || !record.uuid || !syncAccountRequired || waitingLink) return this.exitToSignIn();
    if ((await this.ask('doYouSync', 'yes', 'no')) === 'no') return this.exitToSignIn();
    const { token, region, language } = record;
    this.app.setState({ region, language });
    await writePlace(this.app);
    return this._translateToken(token, region);
  };
  _translateToken = async (token: string, region: Region): Promise<void> => {
    startupStep('translateToken');
    const own = await exchangeToken(this.app, token, region);
    return own === null ? this.exitToSignIn() : this._getUser(own);
  };

  /** Has the sign-in confirmed by the cloud. */
  _getUser = async (token: string): Promise<void> => {
    startupStep('getUser');
    const reply = await this.latest(fetchAccount(this.app, token));
    if (!reply) return;
    if (reply.result === DONE) return this._setAsyncStorage(reply, token);
    // Where a sign-out comes to nothing, the cloud is asked again.
    if (!isOutage(reply)) return (await this.signOut()) ? undefined : this._getUser(token);
    if (reply.result === OFFLINE) return this.goOnWithNetwork(token);
    // Without an answer another sign-in may help, but not with a wrong clock.
    const answers = reply.result === NO_ANSWER ? (['retry', 'relogin'] as const) : (['retry'] as const);
    const answer = await this.ask(outageWord(reply), ...answers);
    // A child would sign the family out.
    const isOut = answer === 'relogin' && (await isGrownUp(this.app, 'ACCOUNT')) && (await this.signOut());
    if (!isOut) await this._getUser(token);
  };
  /** What covers the app says meanwhile that there is none. */
  private async goOnWithNetwork(token: string): Promise<void> {
    const { begun } = this;
    await when(this.app, ({ isNetworkConnected }) => isNetworkConnected);
    if (begun === this.begun) await this._getUser(token);
  }
  private signOut = () => logout(this.app, this.exitToSignIn);

  _setAsyncStorage = async (reply: Reply<AccountRecord>, token: string): Promise<void> => {
    startupStep('setAsyncStorage');
    if (await storeSession(this.app, reply, token, { regionFromRecord: true }))
      return this.openFirstScreen(this.app.state.asyncStorage);
    await this.ask('signInEnded', 'iGotIt');
    return this.open('LoginMain');
  };

  private async openFirstScreen(record: SessionRecord): Promise<void> {
    const { type, is_read, email, tel } = record;
    if (type !== 'PARENT' && type !== 'STUDENT') {
      await this.ask('unknownAccount', 'iGotIt');
      return (await this.signOut()) ? undefined : this.openFirstScreen(record);
    }
    // A child's home asks all the same: the device may have been meant for the child.
    const isInTime = performance.now() < (this.begun?.companyUntil ?? 0);
    // That clock stands still while the device sleeps.
    const isAccompanied = isInTime && Date.now() - this.begunAt < waits.grownUpStays;
    if (type === 'PARENT' && isAccompanied) this.app.put({ isParentSeen: true });
    if (type === 'STUDENT' && this.app.state.godotInited) return this.setState({ modalVisible: true });
    const home = homeOf(record);
    const mustAgree = home === 'ParentsHome' && is_read !== 'Y' && (email || tel);
    if (mustAgree) return this.open('UserAgreement', { callback: () => this.open(home) });
    return this.open(home);
  }
  /** The child has said who is there: the cloud notes it, then the home of that side opens. */
  private choose = async (isJoin: YesNo) => {
    await noteCompany(this.app, isJoin);
    this.setState({ modalVisible: false });
    await this.open(isJoin === 'Y' ? 'KidHome' : 'ChildHome');
  };
  /** Nobody is signed in. */
  private exitToSignIn = () => {
    this.app.put({ syncAccountRequired: false });
    return this.open('LoginMain');
  };

  /** Until the screen has something to show, the logo stays; after the start it is the busy sign. */
  private async open<To extends Route>(route: To, ...params: OpenedWith<To>): Promise<void> {
    const { begun } = this;
    await this.app.prepare(route);
    if (begun !== this.begun) return;
    this.app.put({ isParent: route !== 'ChildHome' });
    this.navigation.navigate(route, ...params);
  }

  private text = (key: keyof typeof routerTexts) => say(this.app, routerTexts, key);
  private ask = (question: keyof typeof routerTexts, ...answers: (keyof typeof routerTexts)[]) =>
    askPerson(this.app, routerTexts, question, answers);

  private modeChoice() {
    const { state } = this.app;
    const isCovered = state.dialogs.some(({ name }) => name !== 'PendingLink');
    if (!this.state.modalVisible || isCovered || !state.asyncStorage.familyToken) return null;
    const waiting = state.waitingLink && (`${state.waitingLink.kind}Code` as const);
    return (
      <ModeChoice
        title={this.text('watchWithParents')}
        caption={waiting && this.text(waiting)}
        language={state.language}
        onTogether={() => void this.choose('Y')}
        onAlone={() => void this.choose('N')}
      />
    );
  }
  render() {
    return <View style={styles.page}>{this.modeChoice() ?? <Wheel />}</View>;
  }
}
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
