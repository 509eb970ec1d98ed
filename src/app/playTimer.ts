/*
 * Limits a child's play: runs the countdown, warns shortly before the end, locks the app when time
 * is up, and lets a parent change or lift the limit. startTimer fixes an end time in the app
 * state; tick compares it with the clock every second and saves the rest under a key for child and
 * day. At the end tick stops the timer and brings up the locker. endPlayLimit and startPlayLimit
 * change state first, then storage, then the timer. The child's home has its own copy of the
 * countdown, which tellChildHome keeps up to date.
 */
import { ClipPlayer } from '../media/ClipPlayer';
import { vibrate } from '../platform/feel';
import { storage } from '../platform/storage';
import { remindKid } from '../ui/sounds';
import { showToast } from '../ui/toast';
import type { App } from './App';
import { dateFormatter } from './dates';
import { displayParentalGate, refreshSettings } from './gate';
import { openKidHome } from './home';
import { textOf } from './pack';
import { dialogTexts } from './texts/dialogs';
import { waits } from './waits';

const MINUTE = 60_000;
/**
 * In seconds, unlike the two constants around it, which are milliseconds.
 */
const LAST_WARNING = 15;
const COUNTDOWN_STAYS = 3500;
const PLAYERS = ['EmbeddedVideoPlayer', 'EmbeddedAudioPlayer'];
const VIEWERS = ['EmbeddedWebView', 'EmbeddedImageViewer', 'EmbeddedPDFViewer'];

interface Countdown {
  timeLeft?: number;
  timeIsUp?: boolean;
  hasReminded?: boolean;
}
/** The child's home shows the countdown; before it has ever opened, a placeholder keeps the numbers. */
function tellChildHome({ state }: App, fields: Countdown, redraw = true): void {
  // Without a redraw the fields go straight into the state object: the numbers stay current, but
  // nothing is drawn for them.
  const { ChildHome } = state.references;
  if (redraw && ChildHome.setState) ChildHome.setState(fields);
  else Object.assign(ChildHome.state, fields);
}

/** What is left of the day's time, by child and day. */
export const remainderKey = ({ state }: App, day: Date): string =>
  `zoaZari_${state.asyncStorage.id}_${dateFormatter(day)}`;

/** Counts down `ms` milliseconds of play. */
export function startTimer(app: App, ms: number): void {
  const now = Date.now();
  // Fixed for the whole countdown, so one that runs past midnight goes on writing under the day it
  // began.
  const key = remainderKey(app, new Date(now));
  clearInterval(app._kidTimer);
  app.setState(
    { startGetTime: now, endGetTime: now + ms, timerIsOn: true, timeIsUp: false, displayTimerLocker: false },
    () => {
      tellChildHome(app, { timeLeft: ms, timeIsUp: false });
      tick(app, key);
      // The first tick has run by now and may have ended the countdown, as with 0 ms; then no
      // interval is set up.
      if (app.state.timerIsOn) app._kidTimer = setInterval(() => tick(app, key), 1000);
      if (app.state.currentScreen === 'ChildPlayer')
        app.state.references.ChildPlayer?.setState({ paused: false });
    },
  );
}
/**
 * The callback runs whether or not a countdown was on, so callers can chain their next step to it.
 */
export function stopTimer(app: App, callback?: () => void): void {
  clearInterval(app._kidTimer);
  app._kidTimer = undefined;
  if (app.state.timerIsOn) app.setState({ timerIsOn: false }, callback);
  else callback?.();
}

function tick(app: App, key: string): void {
  const { timerIsOn, endGetTime, displayTimer, currentScreen } = app.state;
  if (!timerIsOn) return;
  // Measured against the clock instead of counted down, so late or skipped ticks don't lengthen
  // the play.
  const left = endGetTime - Date.now();
  const timeLeft = Math.max(left, 0);
  const isShown = displayTimer && (currentScreen === 'ChildHome' || left <= 5);
  tellChildHome(app, { timeLeft, timeIsUp: left <= 0 }, isShown);
  void storage.setItem(key, String(timeLeft)).catch(() => undefined);
  // Anything from 15000 to 15999 ms rounds down to 15.
  if (Math.floor(timeLeft / 1000) === LAST_WARNING) void finalAlert(app);
  if (left > 0) return;
  // The timer is off before the locker is due, so no further tick can schedule a second one.
  stopTimer(app, () => {
    if (isShown) silenceMedia(app);
    setTimeout(() => app.setState({ displayTimerLocker: true }), waits.timeUpToLocker);
  });
}

function silenceMedia({ state: { references } }: App): void {
  // Takes the first name that is registered, players before viewers. A player is paused as well;
  // either kind leaves fullscreen.
  const name = [...PLAYERS, ...VIEWERS].find((one) => references[one]);
  if (!name) return;
  if (PLAYERS.includes(name)) references[name].setState({ paused: true });
  references[name]._toggleFullscreen(false);
}

/** The countdown shows itself for a moment. */
function showCountdown(app: App): void {
  // A countdown that is already displayed is left alone, or it would be hidden again after
  // COUNTDOWN_STAYS.
  const { ChildHome } = app.state.references;
  if (app.state.currentScreen !== 'ChildHome' || app.state.displayTimer) return;
  ChildHome._toggleTimer?.(true, () =>
    setTimeout(() => app.state.displayTimer && ChildHome._toggleTimer(false), COUNTDOWN_STAYS),
  );
}

/** A quarter of a minute before the end the child hears a kind word. */
export async function finalAlert(app: App): Promise<void> {
  const isPlaying = app.state.currentScreen === 'ChildPlayer';
  const player = app.state.references.ChildPlayer;
  vibrate();
  showCountdown(app);
  if (isPlaying) {
    player?.setState({ paused: true });
    await pause(250);
  }
  // Waits for the clip to report its end, so that the film doesn't talk over it.
  await new Promise((done) => new ClipPlayer().play(remindKid[app.state.language], done));
  // Resumes only what was paused above, and only if the child is still in the player after the
  // clip.
  if (!isPlaying || app.state.currentScreen !== 'ChildPlayer') return;
  await pause(250);
  player?.setState({ paused: false });
}
const pause = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** Opens the setting of the play time for a parent. */
export function askForPlayTime(app: App): void {
  displayParentalGate(app, 'TIMESETTING', undefined, () => {
    // The backup is what closeTimeSetting puts back when the parent leaves without a change.
    const open = () => app.setState({ backupTimeSetting: app.state.timeSetting, displayTimeSetting: true });
    if (app.state.references.ChildHome.state.timeIsUp) setTimeout(open, waits.timeUpToLocker);
    else open();
  });
}
export function unlockPlayTime(app: App): void {
  app.setState({ tryingUnlock: true }, () => askForPlayTime(app));
}

export const LONGEST_PLAY = 60;
/** A first step up from "no limit", shown as one minute, leads to two. */
export const moreMinutes = (minutes: number): number => Math.min(Math.max(minutes, 1) + 1, LONGEST_PLAY);
/**
 * Stops at one: 2 gives 1, 1 stays 1, and 0, which means no limit, stays 0.
 */
export const fewerMinutes = (minutes: number): number => (minutes > 1 ? minutes - 1 : minutes);

/**
 * Leaves the setting without applying it: both the chosen and the temporary value return to the
 * backup.
 */
export function closeTimeSetting(app: App): void {
  const { backupTimeSetting } = app.state;
  const values = { timeSetting: backupTimeSetting, tempTimeSetting: backupTimeSetting };
  app.setState({ ...values, displayTimeSetting: false, tryingUnlock: false }, () => refreshSettings(app));
}

const unlocked = {
  displayTimeSetting: false,
  tryingUnlock: false,
  displayTimerLocker: false,
  timeIsUp: false,
};

/** No limit any more. */
export function endPlayLimit(app: App): void {
  const none = { timeSetting: 0, tempTimeSetting: 0, backupTimeSetting: 0, startGetTime: 0, endGetTime: 0 };
  app.setState({ ...none, ...unlocked }, async () => {
    tellChildHome(app, { timeLeft: 0, timeIsUp: false });
    await storage.setItem('zoaZariTimeSetting', '').catch(() => undefined);
    stopTimer(app, () => refreshSettings(app));
    showCountdown(app);
  });
}

/** Every start gives the child the whole time of the day again. */
export function startPlayLimit(app: App): void {
  // "No limit" is 0 but is shown as one minute, so starting from there gives one minute.
  const timeSetting = Math.max(app.state.timeSetting, 1);
  app.setState({ ...unlocked, timeSetting }, async () => {
    await storage.setItem('zoaZariTimeSetting', String(timeSetting)).catch(() => undefined);
    // Kept in milliseconds, as tick does: 20 minutes are written as "1200000", over whatever was
    // left of today.
    await storage.setItem(remainderKey(app, new Date()), String(timeSetting * MINUTE)).catch(() => undefined);
    stopTimer(app, () => setTimeout(() => goOnPlaying(app, timeSetting), waits.afterModal));
  });
}
/**
 * In the settings the home is opened and begins the countdown; elsewhere it starts here. The
 * child's home then shows the numbers, while other screens get a toast.
 */
function goOnPlaying(app: App, minutes: number): void {
  if (app.state.currentScreen === 'Setting') return openHomeOfMode(app);
  startTimer(app, minutes * MINUTE);
  if (app.state.currentScreen === 'ChildHome') return showCountdown(app);
  setTimeout(() => showToast(textOf(dialogTexts, app.state.language, 'timerIsRestarted')), waits.afterModal);
}

/** The home starts the countdown itself, so it is made to begin anew. */
function openHomeOfMode(app: App): void {
  const { isNewMode, useChildHome, references, navigator } = app.state;
  references.Navigator?.setState({ fromDrawer: false, activeFuncName: 'kidhome' });
  // The newer child's home needs both switches on; otherwise the other home is opened and
  // restarted, if it has registered.
  if (!isNewMode || !useChildHome) {
    openKidHome(app);
    return references.KidHome?.restart?.();
  }
  tellChildHome(app, { hasReminded: false });
  navigator?.navigate('ChildHome', {
    openedBy: app,
    reloadRequired: false,
    fullscreen: false,
    kidHomeNavBarIsHidden: false,
  });
  // Optional, since the placeholder that stands in before the home has ever opened may have no
  // restart.
  references.ChildHome.restart?.();
}
