import { fetchCloudTime } from '../../api/ask';
import { clock as deviceClock } from '../../api/clock';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { startClip } from '../../app/clip';
import { cloudDay } from '../../app/dates';
import { displayParentalGate } from '../../app/grownUp';
import { ofApp } from '../../app/ofApp';
import { closeDialog, isDialogOpen, openDialog } from '../../app/openDialogs';
import { textOf } from '../../app/pack';
import { isRecording, limitMedia, pauseMedia } from '../../app/runningMedia';
import { changeSettings, readText } from '../../app/settingKeys';
import { dialogTexts } from '../../app/texts/dialogs';
import { waits } from '../../app/waits';
import { vibrate } from '../../platform/feel';
import { storage } from '../../platform/storage';
import { remindKid } from '../../ui/sounds';
import { createStore, type Store } from '../../ui/store';
import { showToast } from '../../ui/toast';
import {
  beginTime,
  type ChildsDay,
  childrenHere,
  dailyMinutes,
  forgetTime,
  keepTimeLeft,
  readTimeLeft,
  refreshLimits,
} from './childsDay';
import { everySecond } from './everySecond';
import { askCloudTime, createOwnClock, type OwnClock } from './ownClock';
import { halt, isResting, renewTurns, resumeTurn } from './recess';

const MINUTE = 60_000;
const COUNTDOWN_STAYS = 3500;
/** After so many seconds a child who has no more time, or whose clock may be wrong, is looked after again. */
const LOOK = 60;

/** What a child sees of its time to play; it changes every second. */
export interface Countdown {
  /** Milliseconds. */
  timeLeft: number;
  isUp: boolean;
  /** The clock shows itself for a moment. */
  isShown: boolean;
}
interface Clock {
  countdown: Store<Countdown>;
  /** Says which day it is. */
  time: OwnClock;
  /** The cloud has set it. */
  isTimeSure: boolean;
  /** The latest wish to play on: an earlier one that is late counts no more. */
  wish?: object;
  /** None while no day is followed. */
  stop?: () => void;
  /** Lets films and sounds play again; none while they may. */
  release?: ReturnType<typeof limitMedia>;
}
const clockOf = ofApp(
  (): Clock => ({
    countdown: createStore<Countdown>({ timeLeft: 0, isUp: false, isShown: false }),
    time: createOwnClock(),
    isTimeSure: false,
  }),
);
export const countdownOf = (app: App): Store<Countdown> => clockOf(app).countdown;
const isTimeUp = (app: App): boolean => countdownOf(app).get().isUp;
const note = (app: App, fields: Partial<Countdown>): void => {
  const { countdown } = clockOf(app);
  countdown.set({ ...countdown.get(), ...fields });
};

/** What the cloud's clock has last said on this device. */
const LAST_TOLD = 'plumgroveCloudTime';
/**
 * Today by the cloud's calendar, wherever the device is. As long as the cloud says nothing, no time has passed since it
 * last did: whoever sets the device's clock begins no new day.
 */
async function findToday(app: App, told?: Promise<number | undefined>): Promise<string> {
  const clock = clockOf(app);
  const now = await askCloudTime(app, told);
  clock.isTimeSure = now !== undefined;
  if (now !== undefined) {
    clock.time.set(now);
    void storage.setItem(LAST_TOLD, String(now));
  } else {
    const lastTold = Number(await readText(LAST_TOLD)) || deviceClock.now();
    clock.time.set(Math.max(lastTold, clock.time.now()));
  }
  return cloudDay(clock.time.now());
}

/** That child is alone with the app, and goes on with what is left of its day. */
export async function resumePlayTime(app: App, child: Id, time?: Promise<number | undefined>): Promise<void> {
  if (!dailyMinutes(app, child)) {
    stopTimer(app);
    // The end of a day's play has halted it.
    return resumeTurn(app, child);
  }
  const clock = clockOf(app);
  const wish = {};
  clock.wish = wish;
  clock.stop?.();
  const told = time ?? fetchCloudTime(app);
  const day = { child, date: await findToday(app, told) };
  const timeLeft = await readTimeLeft(app, day);
  if (clock.wish !== wish) return;
  follow(app, day, timeLeft);
  const { stop, isTimeSure } = clock;
  if (isTimeSure) return;
  // A slow cloud may still say that another day has begun.
  void told.then((now) => {
    if (now !== undefined && clock.stop === stop) void resumePlayTime(app, child, told);
  });
}
/** A grown-up is there, or the time begins anew: nothing holds anybody up any more, and films may go on. */
export function stopTimer(app: App, doFilmsGoOn = false): void {
  const clock = clockOf(app);
  clock.stop?.();
  clock.release?.(doFilmsGoOn);
  Object.assign(clock, { wish: undefined, stop: undefined, release: undefined });
  note(app, { isUp: false });
  closeDialog(app, 'TimerLocker');
}

/** By the second, also once the time is up: the next day begins by itself. */
function follow(app: App, day: ChildsDay, timeLeft: number): void {
  if (timeLeft > 0) {
    stopTimer(app);
    note(app, { timeLeft });
    void beginTime(app, day, timeLeft);
    resumeTurn(app, day.child);
  } else {
    rest(app);
    if (!isDialogOpen(app, 'TimerLocker')) openDialog(app, 'TimerLocker');
  }
  const clock = clockOf(app);
  // After a pause another day may have begun, or the child has played in another window.
  const playOn = () => void resumePlayTime(app, day.child);
  const lookAgain = async () => {
    await refreshLimits(app);
    if (clock.stop === stop) playOn();
  };
  let seconds = 0;
  const stop = everySecond((passed) => {
    seconds++;
    if (cloudDay(clock.time.now()) !== day.date) playOn();
    else if (seconds % LOOK === 0 && (isTimeUp(app) || !clock.isTimeSure)) void lookAgain();
    else if (isCounting(app)) count(app, day, passed);
  }, playOn);
  clock.stop = stop;
}

/** The day's play is over: nothing plays any more until a parent gives more time, and no recess comes over the night. */
function rest(app: App): void {
  halt(app);
  clockOf(app).release ??= limitMedia(app, 'still');
  note(app, { timeLeft: 0, isUp: true });
}
const isNearEnd = (timeLeft: number): boolean => Math.floor(timeLeft / 1000) <= 15;
/** Only play counts. But nobody takes a rest for the last few seconds of a day. */
const isCounting = (app: App): boolean =>
  !isTimeUp(app) && (!isResting(app) || isNearEnd(countdownOf(app).get().timeLeft));

function count(app: App, day: ChildsDay, passed: number): void {
  const before = countdownOf(app).get().timeLeft;
  const timeLeft = Math.max(before - passed, 0);
  note(app, { timeLeft });
  void keepTimeLeft(day, timeLeft);
  if (isNearEnd(timeLeft) && !isNearEnd(before)) void finalAlert(app);
  if (timeLeft > 0) return;
  rest(app);
  setTimeout(() => isTimeUp(app) && openDialog(app, 'TimerLocker'), waits.timeUpToLocker);
}

/** The countdown shows itself for a moment. */
export function showCountdown(app: App): void {
  if (app.state.currentScreen !== 'ChildHome' || countdownOf(app).get().isShown) return;
  note(app, { isShown: true });
  setTimeout(() => note(app, { isShown: false }), COUNTDOWN_STAYS);
}

/** A quarter of a minute before the end the child hears a kind word. */
export async function finalAlert(app: App): Promise<void> {
  vibrate();
  showCountdown(app);
  if (isRecording(app)) return;
  const resume = pauseMedia(app);
  await new Promise((onEnd) => startClip(remindKid[app.state.language], { onEnd }));
  if (!isTimeUp(app)) resume();
}

/** Opens the setting of the play time for a parent. */
export const askForPlayTime = (app: App): void =>
  displayParentalGate(app, 'TIMESETTING', () => openDialog(app, 'PlayTimeSetting'));

export const LONGEST_PLAY = 60;
export const moreMinutes = (minutes: number): number => Math.min(minutes + 1, LONGEST_PLAY);
export const fewerMinutes = (minutes: number): number => Math.max(minutes - 1, 1);

const unlock = (app: App): void => {
  stopTimer(app, true);
  renewTurns(app);
  closeDialog(app, 'PlayTimeSetting');
};

/** No limit of this device any more; the account may have one of its own, and the day begins anew with that. */
export async function endPlayLimit(app: App): Promise<void> {
  unlock(app);
  note(app, { timeLeft: 0 });
  await changeSettings(app, { timeSetting: 0 });
  showCountdown(app);
  const date = await findToday(app);
  await Promise.all(childrenHere(app).map((child) => forgetTime({ child, date })));
  if (!app.state.isParent) await resumePlayTime(app, childrenHere(app)[0]);
}

/** Every start gives the children whom it is for the whole time of the day again. */
export async function startPlayLimit(app: App, minutes: number): Promise<void> {
  const timeSetting = Math.max(minutes, 1);
  const children = childrenHere(app);
  // A little more for a child whose day is over changes no other day.
  const isForToday = isDialogOpen(app, 'TimerLocker') && dailyMinutes(app, children[0]) > 0;
  unlock(app);
  if (!isForToday) await changeSettings(app, { timeSetting });
  const date = await findToday(app);
  const minutesOf = (child: Id) => (isForToday ? timeSetting : dailyMinutes(app, child));
  await Promise.all(children.map((child) => beginTime(app, { child, date }, minutesOf(child) * MINUTE)));
  setTimeout(() => void goOnPlaying(app), waits.afterModal);
}
async function goOnPlaying(app: App): Promise<void> {
  const { currentScreen, language, asyncStorage, navigator } = app.state;
  // Parents have no child's home of their own: they go on with the settings.
  if (currentScreen === 'Setting')
    return asyncStorage.type === 'STUDENT' ? navigator?.navigate('ChildHome') : undefined;
  await resumePlayTime(app, childrenHere(app)[0]);
  if (currentScreen === 'ChildHome') return showCountdown(app);
  setTimeout(() => showToast(textOf(dialogTexts, language, 'timerIsRestarted')), waits.afterModal);
}
