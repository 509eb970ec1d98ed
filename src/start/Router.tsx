import { StyleSheet, View } from 'react-native';
import { fetchAccount } from '../api/account';
import { DONE, isOutage, NO_ANSWER, type Reply } from '../api/ask';
import type { AccountRecord, Language, Region, SessionRecord, YesNo } from '../api/records';
import { exchangeToken, readCompanionRecord } from '../app/companion';
import { remeasure } from '../app/layout';
import { localAuthentication } from '../app/ownerCheck';
import { textOf } from '../app/pack';
import { pause } from '../app/pause';
import type { RoutingEntry } from '../app/routing';
import { Screen } from '../app/Screen';
import { logout, storedSession, storeSession } from '../app/session';
import { startupIsOver, startupStep } from '../app/startupStep';
import { outageWord } from '../app/talk';
import { hasResourceRight } from '../app/users';
import { waits } from '../app/waits';
import { noteCompany } from '../grownUps/company';
import { screen } from '../platform/screen';
import { storage } from '../platform/storage';
import { later } from '../ui/later';
import { Spinner } from '../ui/Spinner';
import { colors } from '../ui/theme';
import { versionWillDo } from './firstSight';
import { routerTexts } from './texts';

const ModeChoice = later(() => import('./ModeChoice').then((file) => file.ModeChoice));

/** Parents without the right to the courses have a home of their own. */
const opensKidHome = (record: SessionRecord): boolean =>
  record.type === 'STUDENT' || hasResourceRight(record);

interface Params {
  /** Where to begin; a new one has the screen begin anew. */
  begin?: { entry: RoutingEntry };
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
 *
 * It asks at once; what it has to say or to open waits until it is known that this version will do.
 */
export class Router extends Screen<Params, State> {
  state: State = { modalVisible: false };
  private begun?: Params['begin'];
  private mayShow: Promise<void> = Promise.resolve();

  protected onMount() {
    remeasure(this.app);
    this.mayShow = versionWillDo(this.app).then(screen.unlock);
    this.begin();
  }
  componentDidUpdate() {
    if (this.params.begin !== this.begun) this.begin();
  }
  protected onBackPress = () => true;

  private begin() {
    this.begun = this.params.begin;
    const entry = this.begun?.entry ?? 'start';
    if (entry === 'start') void this.start();
    else if (entry === 'restore') void this._getAsyncStorage();
    else if (entry === 'login') this.openLogin();
    else void this._getUser(entry.token);
  }
  private start = async () => {
    if (this.app.state.laEnabled) await this.mayShow;
    localAuthentication(this.app, this._getAsyncStorage, (reason) =>
      this.say(reason, [{ text: this.text('retry'), onPress: this.start }]),
    );
  };

  _getAsyncStorage = async () => {
    await startupStep(this.app, 'getAsyncStorage');
    const stored = await storedSession();
    if (!stored?.familyToken) return this._getSharedGroupPreferences();
    // The home of whom the device remembers fills itself while the cloud confirms the sign-in.
    if (opensKidHome(stored)) {
      this.app.put({ asyncStorage: stored });
      void this.app.prepare('KidHome');
    }
    return this._getUser(stored.familyToken);
  };

  /** Offers the sign-in of the companion parents' app, once. */
  _getSharedGroupPreferences = async () => {
    await startupStep(this.app, 'getSharedGroupPreferences');
    const record = await readCompanionRecord(this.app);
    const { syncAccountRequired, waitingLink } = this.app.state;
    if (!record?.token || !record.uuid || !syncAccountRequired || waitingLink) return this.exitToSignIn();
    const { token, region, language } = record;
    this.say(this.text('doYouSync'), [
      { text: this.text('yes'), onPress: () => void this.takeOver(token, region, language) },
      { text: this.text('no'), onPress: this.exitToSignIn },
    ]);
  };
  private takeOver = async (token: string, region: Region, language: Language) => {
    this.app.setState({ region, language });
    await storage.setItem('zoaZariLanguage', language).catch(() => undefined);
    await storage.setItem('zoaZariRegion', region).catch(() => undefined);
    this.app.put({ isParent: true });
    this.navigation.navigate('Router', { fullscreen: true });
    await this._translateToken(token, region, language);
  };

  _translateToken = async (token: string, region: Region, _language: Language) => {
    await startupStep(this.app, 'translateToken');
    const own = await exchangeToken(this.app, token, region);
    if (own === null) return this.exitToSignIn();
    return this._getUser(own);
  };

  /** Has the sign-in confirmed by the cloud. */
  _getUser = async (token: string): Promise<void> => {
    await startupStep(this.app, 'getUser');
    const reply = await fetchAccount(this.app, token);
    const retry = { text: this.text('retry'), onPress: () => void this._getUser(token) };
    const relogin = { text: this.text('relogin'), onPress: this.signOut };
    // Without an answer another sign-in may help, but neither without a network nor with a wrong clock.
    if (isOutage(reply))
      this.say(this.text(outageWord(reply)), reply.result === NO_ANSWER ? [retry, relogin] : [retry]);
    else if (reply.result === DONE) await this._setAsyncStorage(reply, token);
    else this.timers.after(waits.beforeSignOut, this.signOut);
  };
  private signOut = () => void logout(this.app, this.exitToSignIn);

  _setAsyncStorage = async (reply: Reply<AccountRecord>, token: string) => {
    await startupStep(this.app, 'setAsyncStorage');
    const options = { regionFromRecord: true, alongside: startupIsOver };
    if (await storeSession(this.app, reply, token, options))
      this.openFirstScreen(this.app.state.asyncStorage);
    else this.say(this.text('tokenExpired'), [{ text: this.text('iGotIt'), onPress: this.openLogin }]);
  };

  private openFirstScreen(record: SessionRecord) {
    if (record.type === 'PARENT') this.openForParent(record);
    else if (record.type !== 'STUDENT') {
      this.say(this.text('unknownAccount'), [{ text: this.text('iGotIt'), onPress: this.signOut }]);
    } else if (this.app.state.godotInited) {
      void this.leave(() => this.askWhoIsThere());
    } else void this.leadToKidHome();
  }
  private askWhoIsThere() {
    this.setState({ modalVisible: true });
  }
  private openForParent(record: SessionRecord) {
    if (hasResourceRight(record)) return void this.leadToKidHome();
    const mustAgree = record.is_read !== 'Y' && Boolean(record.email || record.tel);
    void this.leave(mustAgree ? this.openAgreements : this.openParentsHome);
  }
  private leadToKidHome = async () => {
    await Promise.race([this.app.prepare('KidHome'), pause(waits.homeFills)]);
    await this.leave(this.openKidHome);
  };
  private openKidHome = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('KidHome', { newsBadgeNum: 0 });
  };
  private openParentsHome = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('ParentsHome');
  };
  private openAgreements = () =>
    this.navigation.navigate('UserAgreement', { callback: this.openParentsHome });

  /** The child has said who is there: the cloud notes it, then the home of that side opens. */
  private choose = async (isJoin: YesNo) => {
    await noteCompany(this.app, isJoin);
    this.setState({ modalVisible: false });
    this.timers.after(waits.afterModal, isJoin === 'Y' ? this.openKidHome : this.openForChildAlone);
  };
  private openForChildAlone = () => {
    this.app.put({ isParent: false });
    this.navigation.navigate('ChildHome');
  };
  /** The way in is at its end without a sign-in. */
  private exitToSignIn = () =>
    this.app.setState({ ...startupIsOver, syncAccountRequired: false }, this.openLogin);
  private showLogin = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('LoginMain');
  };
  private openLogin = () => void this.leave(this.showLogin);

  private leave = async (open: () => void) => {
    await this.mayShow;
    open();
  };

  private text = (key: keyof typeof routerTexts, names = {}) =>
    textOf(routerTexts, this.app.state.language, key, names);
  private say = (message: string, buttons: { text: string; onPress: () => void }[]) =>
    void this.leave(() => this.app._alert(this.text('message'), message, buttons));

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
    return (
      <View style={styles.page}>
        <Spinner size={45} color={colors.green} />
        {this.modeChoice()}
      </View>
    );
  }
}
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
