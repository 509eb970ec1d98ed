import { lazy, Suspense } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ask, DONE, identity, NO_ANSWER, OFFLINE, type Reply } from '../../api/ask';
import type { AccountRecord, Language, Region, SessionRecord, YesNo } from '../../api/records';
import { storage } from '../../platform/storage';
import { glide } from '../../ui/motion';
import { Spinner } from '../../ui/Spinner';
import { colors } from '../../ui/theme';
import { exchangeToken, readCompanionRecord } from '../companion';
import { hasDialog, noDialog } from '../dialogsOf';
import { homeParams, openMarked } from '../home';
import { textOf } from '../pack';
import { Screen } from '../Screen';
import { accountFields, storedSession, storeSession } from '../session';
import { hasResourceRight } from '../users';
import { waits } from '../waits';
import { Logo } from './Logo';
import { startupIsOver, startupStep } from './step';
import { routerTexts } from './texts';

const ModeChoice = lazy(() => import('./ModeChoice').then((file) => ({ default: file.ModeChoice })));

interface State {
  /** The child is asked whether a parent watches along. */
  modalVisible: boolean;
  kidFullName: string;
}

/**
 * Decides who sees what: takes up the stored sign-in, has it confirmed, and opens the home of that kind of user, or
 * the sign-in screen. It stays below all later screens, which come back here whenever that has to be decided anew.
 */
export class Router extends Screen<object, State> {
  state: State = { modalVisible: false, kidFullName: '' };
  private readonly mainOpacity = new Animated.Value(1);

  protected onMount() {
    this.start();
  }
  protected onBackPress = () => true;

  start = () => {
    this.app._localAuthentication(
      () => this.app._checkTime(this._getAsyncStorage),
      (reason) => this.say(reason, [{ text: this.text('retry'), onPress: this.start }]),
    );
  };

  _getAsyncStorage = () => {
    glide(this.mainOpacity, 1, waits.routerFadeIn).start(() => void this._getAsyncStorageReal());
  };
  _getAsyncStorageReal = async () => {
    await startupStep(this.app, 'getAsyncStorage');
    const stored = await storedSession();
    if (!stored?.familyToken) return this._getSharedGroupPreferences();
    this.app.put({ tokenType: 'asyncStorage' });
    return this._getUser(stored.familyToken);
  };

  /** Offers the sign-in of the companion parents' app, once. */
  _getSharedGroupPreferences = async () => {
    await startupStep(this.app, 'getSharedGroupPreferences');
    const record = await readCompanionRecord(this.app);
    const { syncAccountRequired, skipModeSelection } = this.app.state;
    if (!record?.token || !record.uuid || !syncAccountRequired || skipModeSelection)
      return this.exitToSignIn();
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
    this.app.put({ tokenType: 'sharedGroupPreferences' });
    return this._getUser(own);
  };

  /** Has the sign-in confirmed by the cloud. */
  _getUser = async (token: string): Promise<void> => {
    await startupStep(this.app, 'getUser');
    const reply = await ask<AccountRecord>(this.app, 'user', '/user/get', accountFields(this.app, token));
    const retry = { text: this.text('retry'), onPress: () => void this._getUser(token) };
    if (reply.result === OFFLINE) this.say(this.text('noConnection'), [retry]);
    else if (reply.result === NO_ANSWER)
      this.say(this.text('timeout'), [retry, { text: this.text('relogin'), onPress: this.signOut }]);
    else if (reply.result === DONE) await this._setAsyncStorage(reply, token);
    else this.timers.after(waits.beforeSignOut, this.signOut);
  };
  private signOut = () => void this.app._logout(this.exitToSignIn);

  _setAsyncStorage = async (reply: Reply<AccountRecord>, token: string) => {
    await startupStep(this.app, 'setAsyncStorage');
    const options = { regionFromRecord: !this.app.state.isPrepro, alongside: startupIsOver };
    if (await storeSession(this.app, reply, token, options))
      this.openFirstScreen(this.app.state.asyncStorage);
    else this.say(this.text('tokenExpired'), [{ text: this.text('iGotIt'), onPress: this.openLogin }]);
  };

  private openFirstScreen(record: SessionRecord) {
    if (record.type === 'PARENT') this.openForParent(record);
    else if (record.type !== 'STUDENT') {
      this.say(this.text('unknownAccount'), [{ text: this.text('iGotIt'), onPress: this.signOut }]);
    } else if (this.app.state.godotInited) {
      this.timers.after(waits.modeChoice, () => this.askWhoIsThere(record.full_name ?? ''));
    } else this.leadToKidHome();
  }
  private askWhoIsThere(kidFullName: string) {
    const { appState, skipModeSelection } = this.app.state;
    // A link waits for the answer: no dialog may hide the question.
    if (skipModeSelection && appState === 'active') this.app.put(noDialog);
    this.setState({ modalVisible: true, kidFullName });
  }
  private openForParent(record: SessionRecord) {
    if (hasResourceRight(record)) return openMarked(this.app, 'kidhome', this.leadToKidHome);
    const mustAgree = record.is_read !== 'Y' && Boolean(record.email || record.tel);
    const open = mustAgree ? this.openAgreements : this.openParentsHome;
    openMarked(this.app, 'parentshome', () => this._fadeOutSpinner(open));
  }
  /** The home has the time of the fade to fill itself. */
  private leadToKidHome = () => {
    this.props.navigator.prepare('KidHome');
    this._fadeOutSpinner(() => this.openKidHome(true));
  };
  private openKidHome = (showNews: boolean) => {
    this.app.put({ isParent: true });
    this.openHome('KidHome', showNews);
  };
  private openHome(route: 'KidHome' | 'ChildHome', showNews: boolean) {
    const params = { showNews, newsBadgeNum: 0, kidHomeNavBarIsHidden: false };
    this.navigation.navigate(route, { ...homeParams(this.app, this), ...params });
  }
  private openParentsHome = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('ParentsHome', homeParams(this.app, this));
  };
  private openAgreements = () => {
    const params = { openedBy: this, fullscreen: false, mode: 'all', node: '', title: '' };
    this.navigation.navigate('UserAgreement', { ...params, callback: this.openParentsHome });
  };

  /** The child has said who is there: the cloud notes it, then the home of that side opens. */
  private choose = async (isJoin: YesNo) => {
    this.app.setState({ isRefreshing: true });
    await this._setJoinLog(isJoin);
    this.app.setState({ isRefreshing: false });
    this.setState({ modalVisible: false, kidFullName: '' });
    openMarked(this.app, 'kidhome', () =>
      this._fadeOutSpinner(() =>
        this.timers.after(waits.afterModal, () =>
          isJoin === 'Y' ? this.openKidHome(true) : this.openForChildAlone(),
        ),
      ),
    );
  };
  private openForChildAlone() {
    const { isNewMode, useChildHome } = this.app.state;
    this.app.put({ isParent: !isNewMode });
    this.openHome(isNewMode && useChildHome ? 'ChildHome' : 'KidHome', false);
  }
  _setJoinLog = async (isJoin: YesNo, callback?: () => void): Promise<void> => {
    const fields = { ...identity(this.app), is_join: isJoin };
    const reply = await ask(this.app, 'resource', '/user_join_log/add', fields);
    if (reply.result === OFFLINE) {
      await new Promise<void>((again) =>
        this.say(this.text('noConnection'), [{ text: this.text('retry'), onPress: again }]),
      );
      return this._setJoinLog(isJoin, callback);
    }
    callback?.();
  };

  /** The way in is at its end without a sign-in. */
  private exitToSignIn = () =>
    this.app.setState({ ...startupIsOver, syncAccountRequired: false }, this.openLogin);
  private showLogin = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('LoginMain', { openedBy: this, fullscreen: false });
  };
  private openLogin = () => this._fadeOutSpinner(this.showLogin);
  _routeToLoginMain = () => this._fadeOutSpinner(() => this.timers.after(waits.toLogin, this.showLogin));

  _fadeOutSpinner = (callback: () => void) => {
    glide(this.mainOpacity, 0, waits.routerFade).start(() => {
      callback();
      this.timers.after(waits.routerRest, () => glide(this.mainOpacity, 1, waits.routerFade).start());
    });
  };

  private text = (key: keyof typeof routerTexts, names = {}) =>
    textOf(routerTexts, this.app.state.language, key, names);
  private say = (message: string, buttons: { text: string; onPress: () => void }[]) =>
    this.app._alert(this.text('message'), message, buttons);

  private modeChoice() {
    const { state } = this.app;
    if (
      !this.state.modalVisible ||
      hasDialog(state) ||
      !state.asyncStorage.familyToken ||
      !state.asyncStorage.id
    )
      return null;
    const waiting = state.courseCode ? 'courseCode' : state.resourceCode ? 'resourceCode' : undefined;
    return (
      <Suspense fallback={null}>
        <ModeChoice
          title={this.text(state.isNewMode ? 'watchWithParents2' : 'watchWithParents1', {
            userName: this.state.kidFullName,
          })}
          caption={waiting && this.text(waiting)}
          language={state.language}
          onTogether={() => void this.choose('Y')}
          onAlone={() => void this.choose('N')}
        />
      </Suspense>
    );
  }
  render() {
    return (
      <View style={styles.page}>
        <Animated.View style={[styles.page, { opacity: this.mainOpacity }]}>
          {this.app.state.startupDisplay ? <Logo /> : <Spinner size={45} color={colors.green} />}
        </Animated.View>
        {this.modeChoice()}
      </View>
    );
  }
}
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
