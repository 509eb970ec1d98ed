import { isSameId } from '../../api/ids';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { startClip } from '../../app/clip';
import { ofApp } from '../../app/ofApp';
import { closeDialog, isDialogOpen, openDialog } from '../../app/openDialogs';
import { isRecording, limitMedia, type MediaLimit } from '../../app/runningMedia';
import { keepSettings, PARENTAL_SETTINGS, readSettings } from '../../app/settingKeys';
import type { AppState, KeptTurn, Turn } from '../../app/state';
import { waits } from '../../app/waits';
import { vibrate } from '../../platform/feel';
import { remindKid } from '../../ui/sounds';
import { createStore, type Store } from '../../ui/store';
import { everySecond } from './everySecond';
import { askCloudTime, createOwnClock, type OwnClock } from './ownClock';

const MINUTE = 60;
/** Seconds before the recess. */
export const KIND_WORD = 15;
const LAST_MOMENT = 3;

const DEFAULTS = { newPlayTime: 30, newRecessTime: 15 };
/** As a parent has chosen. */
export const minutesOf = ({ state }: App, field: keyof typeof DEFAULTS): number =>
  state[field] || DEFAULTS[field];
const newTurn = (app: App): Turn => ({
  timerMode: 'play',
  playTimeLeft: MINUTE * minutesOf(app, 'newPlayTime'),
  recessTimeLeft: MINUTE * minutesOf(app, 'newRecessTime'),
});

/** The recess begins a second after the clock has shown 00:00, and ends likewise. */
function afterSecond(app: App, turn: Turn): Turn {
  const { timerMode, playTimeLeft, recessTimeLeft } = turn;
  if (timerMode === 'play')
    return playTimeLeft > 0 ? { ...turn, playTimeLeft: playTimeLeft - 1 } : { ...turn, timerMode: 'recess' };
  return recessTimeLeft > 0 ? { ...turn, recessTimeLeft: recessTimeLeft - 1 } : newTurn(app);
}
/** Rest counts wherever it is taken, and the time to play stands still meanwhile. */
function afterNap(app: App, turn: Turn, seconds: number): Turn {
  const recessTimeLeft = turn.recessTimeLeft - Math.max(0, Math.round(seconds));
  if (recessTimeLeft <= 0) return newTurn(app);
  return turn.timerMode === 'play' ? turn : { ...turn, recessTimeLeft };
}

interface Timer {
  /** Who plays by it, or has done so last. */
  child: Id;
  /** None while no child plays by it. */
  turn: Store<Turn | undefined>;
  time: OwnClock;
  stop?: () => void;
  limit?: MediaLimit;
  release?: () => void;
}
const timerOf = ofApp(
  (): Timer => ({ child: '', turn: createStore<Turn | undefined>(undefined), time: createOwnClock() }),
);
export const turnOf = (app: App): Store<Turn | undefined> => timerOf(app).turn;
export const isResting = (app: App): boolean => turnOf(app).get()?.timerMode === 'recess';

async function keepTurns(app: App, keptTurns: AppState['keptTurns']): Promise<void> {
  app.put({ keptTurns });
  await keepSettings({ keptTurns });
}
function keep(app: App, turn: Turn, others = app.state.keptTurns): Promise<void> {
  const { child, time } = timerOf(app);
  return keepTurns(app, { ...others, [child]: { ...turn, seenAt: time.now() } });
}
function limit(app: App, wanted?: MediaLimit): void {
  const timer = timerOf(app);
  if (wanted === timer.limit) return;
  const release = timer.release;
  timer.limit = wanted;
  timer.release = wanted && limitMedia(app, wanted);
  release?.();
}

/** Has everybody follow the turn: the child's clock, the players, the screen that covers the recess. */
function take(app: App, turn?: Turn): void {
  const before = turnOf(app).get();
  turnOf(app).set(turn);
  const isRecess = turn?.timerMode === 'recess';
  const left = turn?.playTimeLeft ?? Number.POSITIVE_INFINITY;
  limit(app, isRecess ? 'still' : left <= LAST_MOMENT ? 'small' : undefined);
  if (isRecess !== isDialogOpen(app, 'ParentTimer'))
    isRecess ? openDialog(app, 'ParentTimer') : endRecess(app);
  if (before && before.playTimeLeft > KIND_WORD && left <= KIND_WORD) warn(app);
}
/** The question for grown-ups goes with it: a child who has tapped that out of the recess would sit before it for ever. */
function endRecess(app: App): void {
  const question = app.state.dialogs.find(({ name }) => name === 'ParentUnlocker');
  // It may be the way to the parents' side by now.
  if (question && !('blockReturn' in question.props)) closeDialog(app, 'ParentUnlocker');
  closeDialog(app, 'ParentTimer');
}
function warn(app: App): void {
  vibrate(1500);
  if (!isRecording(app)) startClip(remindKid[app.state.language === 'english' ? 'english' : 'zh']);
}

function run(app: App, first: Turn | KeptTurn): void {
  const timer = timerOf(app);
  timer.stop?.();
  // As long as the cloud says nothing, no time has passed since the turn was kept.
  timer.time.set('seenAt' in first ? first.seenAt : Date.now());
  timer.stop = everySecond(
    () => go(app, afterSecond(app, timer.turn.get() ?? first)),
    () => void creditRest(app),
  );
  go(app, first);
  void creditRest(app);
}
function go(app: App, turn: Turn): void {
  void keep(app, turn);
  take(app, turn);
}
/** Counts the rest that was taken while nothing ran here. Another window may have let the child play meanwhile. */
async function creditRest(app: App): Promise<void> {
  const now = await askCloudTime(app);
  const { keptTurns } = await readSettings({ keptTurns: PARENTAL_SETTINGS.keptTurns });
  const { child, time } = timerOf(app);
  const turn = keptTurns?.[child];
  if (!turn || !turnOf(app).get()) return;
  if (now !== undefined) time.set(now);
  go(app, afterNap(app, turn, (time.now() - turn.seenAt) / 1000));
}
/** The child neither plays nor rests by it until it is resumed. */
export function halt(app: App): void {
  const timer = timerOf(app);
  timer.stop?.();
  timer.stop = undefined;
  take(app);
}

/** A grown-up hands the device over, and is offered a timer. */
export function offerTimer(app: App): void {
  if (!app.state.useParentTimer) openDialog(app, 'ParentTimerSetting');
}
/** That child is alone with the app: its turn goes on. */
export function resumeTurn(app: App, child: Id): void {
  const timer = timerOf(app);
  if (timer.turn.get() && isSameId(timer.child, child)) return;
  halt(app);
  timer.child = child;
  const turn = app.state.keptTurns[child];
  if (turn || app.state.useParentTimer) run(app, turn ?? newTurn(app));
}
/** What is left of the turn waits for the child, until a grown-up has been seen. */
export function stopTurn(app: App): void {
  halt(app);
  closeDialog(app, 'ParentTimerSetting');
}
/** A grown-up is there: the next time a child is alone it has the whole time again. */
export const renewTurns = (app: App): void => void keepTurns(app, {});

/** The settings close: what has been chosen counts from now on, also for whoever starts the app anew. */
export async function closeTimerSetting(app: App): Promise<void> {
  halt(app);
  const turn = app.state.useParentTimer ? newTurn(app) : undefined;
  await (turn ? keep(app, turn, {}) : keepTurns(app, {}));
  closeDialog(app, 'ParentTimerSetting');
  if (!turn) return;
  const waiting = setTimeout(() => run(app, turn), waits.timerRestart);
  timerOf(app).stop = () => clearTimeout(waiting);
}
