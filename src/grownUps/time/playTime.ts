import { fetchCloudTime } from '../../api/ask';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { startClip } from '../../app/clip';
import { dateFormatter } from '../../app/dates';
import { displayParentalGate } from '../../app/grownUp';
import { ofApp } from '../../app/ofApp';
import { closeDialog, isDialogOpen, openDialog } from '../../app/openDialogs';
import { textOf } from '../../app/pack';
import { limitMedia, pauseMedia } from '../../app/runningMedia';
import { changeSettings, readText } from '../../app/settingKeys';
import { askPerson } from '../../app/talk';
import { dialogTexts } from '../../app/texts/dialogs';
import { ownFamilyRow } from '../../app/users';
import { waits } from '../../app/waits';
import { vibrate } from '../../platform/feel';
import { storage } from '../../platform/storage';
import { remindKid } from '../../ui/sounds';
import { createStore, type Store } from '../../ui/store';
import { showToast } from '../../ui/toast';
import { everySecond } from './everySecond';

const MINUTE = 60_000;
const LAST_WARNING = 15;
const COUNTDOWN_STAYS = 3500;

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
  /** None while no time counts. */
  stop?: () => void;
  /** Lets films and sounds play again; none while they may. */
  release?: () => void;
}
const clockOf = ofApp(
  (): Clock => ({ countdown: createStore<Countdown>({ timeLeft: 0, isUp: false, isShown: false }) }),
);
export const countdownOf = (app: App): Store<Countdown> => clockOf(app).countdown;
const isTimeUp = (app: App): boolean => countdownOf(app).get().isUp;
const note = (app: App, fields: Partial<Countdown>): void => {
  const { countdown } = clockOf(app);
  countdown.set({ ...countdown.get(), ...fields });
};

/** What is left of the day's time, by child and day. */
const remainderKey = ({ state }: App, day: Date): string =>
  `zoaZari_${state.asyncStorage.id}_${dateFormatter(day)}`;
const keep = (key: string, text: string) => storage.setItem(key, text);

/** Counts down `ms` milliseconds of play. */
export function startTimer(app: App, ms: number, day = new Date()): void {
  stopTimer(app);
  const key = remainderKey(app, day);
  note(app, { timeLeft: ms });
  clockOf(app).stop = everySecond(
    (passed) => tick(app, key, passed),
    // The child may have played in another window.
    () => void resumePlayTime(app),
  );
  tick(app, key, 0);
}
/** A grown-up is there, or the time begins anew: nothing holds anybody up any more. */
export function stopTimer(app: App): void {
  const clock = clockOf(app);
  clock.stop?.();
  clock.release?.();
  Object.assign(clock, { stop: undefined, release: undefined });
  note(app, { isUp: false });
  closeDialog(app, 'TimerLocker');
}

/** The day's play is over: nothing plays any more until a parent gives more time. */
function rest(app: App): void {
  clockOf(app).release ??= limitMedia(app, 'still');
  note(app, { timeLeft: 0, isUp: true });
}

function tick(app: App, key: string, passed: number): void {
  const timeLeft = Math.max(countdownOf(app).get().timeLeft - passed, 0);
  note(app, { timeLeft });
  void keep(key, String(timeLeft));
  if (Math.floor(timeLeft / 1000) === LAST_WARNING) void finalAlert(app);
  if (timeLeft > 0) return;
  stopTimer(app);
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
  const resume = pauseMedia(app);
  await new Promise((onEnd) => startClip(remindKid[app.state.language], { onEnd }));
  if (!isTimeUp(app)) resume();
}

/** Minutes a day that the family has set for a child in its account; 0 for no limit. Only mainland China can set them. */
export const accountLimit = ({ state }: App, child?: FamilyMemberRecord): number =>
  (state.region === 'cn' && Number.parseInt(`${child?.permit_user_duration}`, 10)) || 0;

/** This device may have a limit too: then the shorter one holds. */
export function minutesToday(app: App): number {
  const { timeSetting, asyncStorage } = app.state;
  const limit = accountLimit(app, ownFamilyRow(asyncStorage));
  return timeSetting && limit ? Math.min(timeSetting, limit) : timeSetting || limit;
}

/** With a parent time doesn't count; a child alone goes on with what is left of the day's. */
export async function resumePlayTime(app: App): Promise<void> {
  stopTimer(app);
  const { isParent, hasRemindedTimeSetting } = app.state;
  if (isParent) return;
  if (!minutesToday(app)) return hasRemindedTimeSetting ? undefined : offerLimit(app);
  await playOn(app, new Date());
  // A child who puts the clock on to tomorrow has no more time today.
  const now = await fetchCloudTime(app);
  const day = new Date(now ?? Date.now());
  const isCounting = clockOf(app).stop !== undefined || isTimeUp(app);
  if (isCounting && remainderKey(app, day) !== remainderKey(app, new Date())) await playOn(app, day);
}
async function playOn(app: App, day: Date): Promise<void> {
  const kept = await readText(remainderKey(app, day));
  const left = kept ? Number.parseInt(kept, 10) : minutesToday(app) * MINUTE;
  if (left > 0) return startTimer(app, left, day);
  rest(app);
  openDialog(app, 'TimerLocker');
}
async function offerLimit(app: App): Promise<void> {
  const answer = await askPerson(app, dialogTexts, 'canSetTimer', ['setNow', 'setLater', 'noRemind']);
  if (answer === 'setNow') askForPlayTime(app);
  if (answer !== 'noRemind') return;
  await changeSettings(app, { hasRemindedTimeSetting: true });
}

/** Opens the setting of the play time for a parent. */
export const askForPlayTime = (app: App): void =>
  displayParentalGate(app, 'TIMESETTING', () => openDialog(app, 'PlayTimeSetting'));

export const LONGEST_PLAY = 60;
/** A first step up from "no limit", shown as one minute, leads to two. */
export const moreMinutes = (minutes: number): number => Math.min(Math.max(minutes, 1) + 1, LONGEST_PLAY);
export const fewerMinutes = (minutes: number): number => (minutes > 1 ? minutes - 1 : minutes);

const unlock = (app: App): void => {
  stopTimer(app);
  closeDialog(app, 'PlayTimeSetting');
};

/** No limit any more. */
export async function endPlayLimit(app: App): Promise<void> {
  unlock(app);
  note(app, { timeLeft: 0 });
  await changeSettings(app, { timeSetting: 0 });
  showCountdown(app);
  // The account may have a limit of its own, and the day begins anew with that.
  await keep(remainderKey(app, new Date()), '');
}

/** Every start gives the child the whole time of the day again. */
export async function startPlayLimit(app: App, minutes: number): Promise<void> {
  const timeSetting = Math.max(minutes, 1);
  // A little more for a child whose day is over changes no other day.
  const isForToday = isDialogOpen(app, 'TimerLocker') && minutesToday(app) > 0;
  unlock(app);
  if (!isForToday) await changeSettings(app, { timeSetting });
  await keep(remainderKey(app, new Date()), String(timeSetting * MINUTE));
  setTimeout(() => goOnPlaying(app, timeSetting), waits.afterModal);
}
function goOnPlaying(app: App, minutes: number): void {
  const { currentScreen, language, asyncStorage } = app.state;
  // Parents have no child's home of their own: they go on with the settings.
  if (currentScreen === 'Setting') return asyncStorage.type === 'STUDENT' ? openHomeOfMode(app) : undefined;
  startTimer(app, minutes * MINUTE);
  if (currentScreen === 'ChildHome') return showCountdown(app);
  setTimeout(() => showToast(textOf(dialogTexts, language, 'timerIsRestarted')), waits.afterModal);
}
function openHomeOfMode(app: App): void {
  app.state.navigator?.navigate('ChildHome');
  void resumePlayTime(app);
}
