/*
 * Leads from a stored, handed-over or missing sign-in to the first real screen. `begin` picks the
 * entry; from there the steps call one another: stored token or the companion app's, confirmation
 * by the cloud, storing the session, then a choice by the kind of user. Steps that can't go on end
 * in an alert, a sign-out or the sign-in screen. Most ways out pass through `_fadeOutSpinner`,
 * which hides the picture, navigates, and brings the picture back for the next visit.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { fetchAccount } from '../../api/account';
import { DONE, NO_ANSWER, OFFLINE, type Reply } from '../../api/ask';
import type { AccountRecord, Language, Region, SessionRecord, YesNo } from '../../api/records';
import { storage } from '../../platform/storage';
import { later } from '../../ui/later';
import { glide } from '../../ui/motion';
import { Spinner } from '../../ui/Spinner';
import { colors } from '../../ui/theme';
import { exchangeToken, readCompanionRecord } from '../companion';
import { noteCompany } from '../company';
import { textOf } from '../pack';
import type { RoutingEntry } from '../routing';
import { Screen } from '../Screen';
import { storedSession, storeSession } from '../session';
import { hasResourceRight } from '../users';
import { waits } from '../waits';
import { Logo } from './Logo';
import { startupIsOver, startupStep } from './step';
import { routerTexts } from './texts';

const ModeChoice = later(() => import('./ModeChoice').then((file) => file.ModeChoice));

interface Params {
  /** Where to begin; a new one has the screen begin anew. */
  begin?: { entry: RoutingEntry };
}
declare module '../navigation' {
  interface RouteParams {
    Router: Params;
  }
}
interface State {
  /** The child is asked whether a parent watches along. */
  modalVisible: boolean;
  kidFullName: string;
}

/**
 * Decides who sees what: takes up the stored sign-in, has it confirmed, and opens the home of that kind of user, or
 * the sign-in screen. It stays below all later screens, which come back here whenever that has to be decided anew.
 */
export class Router extends Screen<Params, State> {
  state: State = { modalVisible: false, kidFullName: '' };
  private readonly mainOpacity = new Animated.Value(1);

  /**
   * The `begin` acted on last. It is compared by identity, so asking for the same entry twice
   * takes a new object each time.
   */
  private begun?: Params['begin'];

  protected onMount() {
    this.begin();
  }
  /**
   * Runs after every state change too; without the comparison each redraw would start the routing
   * again.
   */
  componentDidUpdate() {
    if (this.params.begin !== this.begun) this.begin();
  }
  protected onBackPress = () => true;

  /**
   * "start" asks for the device's authentication first, "restore" skips that, "login" goes
   * straight to the sign-in screen, and an entry with a token has that token confirmed without
   * looking into storage.
   */
  private begin() {
    this.begun = this.params.begin;
    const entry = this.begun?.entry ?? 'start';
    if (entry === 'start') this.start();
    else if (entry === 'restore') this._getAsyncStorage();
    else if (entry === 'login') this._routeToLoginMain();
    else void this._getUser(entry.token);
  }
  /**
   * A failed authentication offers nothing but another try, so the stored sign-in isn't read until
   * one succeeds.
   */
  private start = () => {
    this.app._localAuthentication(this._getAsyncStorage, (reason) =>
      this.say(reason, [{ text: this.text('retry'), onPress: this.start }]),
    );
  };

  /**
   * An earlier way out may have left the picture faded, so it is brought back before the work
   * begins.
   */
  _getAsyncStorage = () => {
    glide(this.mainOpacity, 1, waits.routerFadeIn).start(() => void this._getAsyncStorageReal());
  };
  _getAsyncStorageReal = async () => {
    await startupStep(this.app, 'getAsyncStorage');
    const stored = await storedSession();
    if (!stored?.familyToken) return this._getSharedGroupPreferences();
    return this._getUser(stored.familyToken);
  };

  /** Offers the sign-in of the companion parents' app, once. */
  _getSharedGroupPreferences = async () => {
    await startupStep(this.app, 'getSharedGroupPreferences');
    const record = await readCompanionRecord(this.app);
    const { syncAccountRequired, waitingLink } = this.app.state;
    // The offer needs both a token and a uuid, must not have been used up, and gives way to a
    // waiting link. A record with a token but no uuid leads to the sign-in screen.
    if (!record?.token || !record.uuid || !syncAccountRequired || waitingLink) return this.exitToSignIn();
    const { token, region, language } = record;
    this.say(this.text('doYouSync'), [
      { text: this.text('yes'), onPress: () => void this.takeOver(token, region, language) },
      { text: this.text('no'), onPress: this.exitToSignIn },
    ]);
  };
  /**
   * Region and language change first, so that the steps that follow already speak the new
   * language. A failed write is swallowed: the choice still holds for this run, and only the next
   * start would miss it.
   */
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
    // The companion's token is exchanged for one of this app's own; only that one goes to
    // `_getUser`. Null means there is none, and the way ends at the sign-in.
    const own = await exchangeToken(this.app, token, region);
    if (own === null) return this.exitToSignIn();
    return this._getUser(own);
  };

  /** Has the sign-in confirmed by the cloud. */
  _getUser = async (token: string): Promise<void> => {
    await startupStep(this.app, 'getUser');
    // Offline, only a retry is offered, so a lost connection costs nobody the sign-in. Without an
    // answer the user may also sign in anew. Any result other than these and `DONE` signs out
    // after a pause, without asking.
    const reply = await fetchAccount(this.app, token);
    const retry = { text: this.text('retry'), onPress: () => void this._getUser(token) };
    const relogin = { text: this.text('relogin'), onPress: this.signOut };
    if (reply.result === OFFLINE) this.say(this.text('noConnection'), [retry]);
    else if (reply.result === NO_ANSWER) this.say(this.text('timeout'), [retry, relogin]);
    else if (reply.result === DONE) await this._setAsyncStorage(reply, token);
    else this.timers.after(waits.beforeSignOut, this.signOut);
  };
  private signOut = () => void this.app._logout(this.exitToSignIn);

  _setAsyncStorage = async (reply: Reply<AccountRecord>, token: string) => {
    await startupStep(this.app, 'setAsyncStorage');
    const options = { regionFromRecord: true, alongside: startupIsOver };
    // The record is read from the state only after `storeSession` has resolved to true; before
    // that, the state could still hold the previous one.
    if (await storeSession(this.app, reply, token, options))
      this.openFirstScreen(this.app.state.asyncStorage);
    else this.say(this.text('tokenExpired'), [{ text: this.text('iGotIt'), onPress: this.openLogin }]);
  };

  private openFirstScreen(record: SessionRecord) {
    if (record.type === 'PARENT') this.openForParent(record);
    else if (record.type !== 'STUDENT') {
      this.say(this.text('unknownAccount'), [{ text: this.text('iGotIt'), onPress: this.signOut }]);
    } else if (this.app.state.godotInited) {
      // Only a student is asked who is there, and only with `godotInited`; otherwise the child
      // goes directly to `KidHome`.
      this.timers.after(waits.modeChoice, () => this.askWhoIsThere(record.full_name ?? ''));
    } else this.leadToKidHome();
  }
  private askWhoIsThere(kidFullName: string) {
    this.setState({ modalVisible: true, kidFullName });
  }
  private openForParent(record: SessionRecord) {
    if (hasResourceRight(record)) return this.leadToKidHome();
    // Someone with a phone number whose `is_read` isn't "Y" sees the agreement first; with neither
    // email nor phone number, the parents' home opens at once.
    const mustAgree = record.is_read !== 'Y' && Boolean(record.email || record.tel);
    this._fadeOutSpinner(mustAgree ? this.openAgreements : this.openParentsHome);
  }
  /** The home has the time of the fade to fill itself. */
  private leadToKidHome = () => {
    this.app.prepare('KidHome');
    this._fadeOutSpinner(this.openKidHome);
  };
  private openKidHome = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('KidHome', { newsBadgeNum: 0 });
  };
  private openParentsHome = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('ParentsHome');
  };
  /**
   * The parents' home is passed on as the callback, so `isParent` is set when that runs, not when
   * the agreement opens.
   */
  private openAgreements = () =>
    this.navigation.navigate('UserAgreement', { callback: this.openParentsHome });

  /** The child has said who is there: the cloud notes it, then the home of that side opens. */
  private choose = async (isJoin: YesNo) => {
    // The question stays up until the note is made; then it closes, the picture fades, and the
    // home opens after a further pause.
    await noteCompany(this.app, isJoin);
    this.setState({ modalVisible: false, kidFullName: '' });
    this._fadeOutSpinner(() =>
      this.timers.after(waits.afterModal, isJoin === 'Y' ? this.openKidHome : this.openForChildAlone),
    );
  };
  private openForChildAlone = () => {
    const { isNewMode, useChildHome } = this.app.state;
    // With `isNewMode` on, `isParent` becomes false, and `useChildHome` decides between
    // `ChildHome` and `KidHome`. With it off, `isParent` is true and `KidHome` opens, even though
    // the child is alone.
    this.app.put({ isParent: !isNewMode });
    this.navigation.navigate(isNewMode && useChildHome ? 'ChildHome' : 'KidHome');
  };
  /** The way in is at its end without a sign-in. */
  private exitToSignIn = () =>
    this.app.setState({ ...startupIsOver, syncAccountRequired: false }, this.openLogin);
  private showLogin = () => {
    this.app.put({ isParent: true });
    this.navigation.navigate('LoginMain');
  };
  private openLogin = () => this._fadeOutSpinner(this.showLogin);
  /**
   * Unlike `openLogin`, waits a little between the end of the fade and the sign-in screen.
   */
  _routeToLoginMain = () => this._fadeOutSpinner(() => this.timers.after(waits.toLogin, this.showLogin));

  /**
   * The callback runs once the picture is gone. This screen stays in the stack, so after a rest
   * the picture returns; otherwise whoever is sent back here would find an empty page.
   */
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
    // A waiting link's own dialog doesn't cover the question, but any other does. `modalVisible`
    // stays true meanwhile, so the question returns when that dialog closes.
    const isCovered = state.dialogs.some(({ name }) => name !== 'PendingLink');
    if (!this.state.modalVisible || isCovered || !state.asyncStorage.familyToken) return null;
    // Builds the key of the caption: a link of kind "course" gives "courseCode". Without a link
    // there is no caption.
    const waiting = state.waitingLink && (`${state.waitingLink.kind}Code` as const);
    return (
      <ModeChoice
        title={this.text(state.isNewMode ? 'watchWithParents2' : 'watchWithParents1', {
          userName: this.state.kidFullName,
        })}
        caption={waiting && this.text(waiting)}
        language={state.language}
        onTogether={() => void this.choose('Y')}
        onAlone={() => void this.choose('N')}
      />
    );
  }
  /**
   * The question stands outside the animated view, so that the fading of the picture doesn't fade
   * it as well.
   */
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
