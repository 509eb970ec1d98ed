import type { App } from './App';
import { when } from './moments';
import { ofApp } from './ofApp';
import { isDialogOpen, isHeldUp, openDialog } from './openDialogs';
import { isSignedIn } from './users';
import { waits } from './waits';

/** What a parent is asked for; only the first two have a question of their own. */
export type GateMode =
  | 'BIRTH'
  | 'FIRSTUSE'
  | 'GotoParentChildMode'
  | 'TIMESETTING'
  | 'INSTALLZOAFAMILY'
  | 'OPENZOAFAMILY'
  | 'SUPPORT'
  | 'OPENLINK'
  | 'GOPLUMGROVE'
  | 'SWAPACCOUNT'
  | 'PARENTMODE'
  | 'ACCOUNT'
  | 'SETUPPASSCODE';

export const isChildAlone = ({ state }: App): boolean => !state.isParent;
/** Nobody has said yet who is there. */
const isUndecided = (app: App): boolean => app.state.isLogoUp || isHeldUp(app);
/** One has shown to be one, and hasn't handed the device over since. */
export const isParentThere = (app: App): boolean =>
  !isUndecided(app) && !isChildAlone(app) && app.state.isParentSeen;

const answersOf = ofApp(() => ({ last: Number.NEGATIVE_INFINITY, seen: 0 }));
/** The clock that nobody sets stands still while the device sleeps, and the other one doesn't. */
function sinceAnswer(app: App): number {
  const { last, seen } = answersOf(app);
  return Math.max(performance.now() - last, Date.now() - seen);
}
/** One is there at this moment, whoever has the device next. */
export const noteGrownUp = (app: App): void =>
  void Object.assign(answersOf(app), { last: performance.now(), seen: Date.now() });
/** On the parents' side of a family whoever has answered is there from now on; a child goes on alone. */
function welcome(app: App): void {
  noteGrownUp(app);
  const isOnParentsSide = isSignedIn(app.state.asyncStorage) && !isUndecided(app) && !isChildAlone(app);
  if (isOnParentsSide) app.put({ isParentSeen: true });
}
/**
 * One answer is enough for one errand, also where that leads to another home: until when, by the clock that nobody sets,
 * the grown-up counts who has let it begin. Left lying about, the device may have changed hands.
 */
export const companyUntil = (app: App): number =>
  performance.now() + waits.grownUpStays - (isParentThere(app) ? 0 : sinceAnswer(app));
export const hasCompany = (app: App): boolean => performance.now() < companyUntil(app);

/** Runs `onPass` once a grown-up has answered; a closed gate drops it. */
export function displayParentalGate(app: App, mode: GateMode, onPass: () => void): void {
  if (app.state.skipParentalIdentification) return onPass();
  const pass = () => {
    welcome(app);
    onPass();
  };
  openDialog(app, 'ParentalGate', { mode, onPass: pass });
}
/** Whether a grown-up has answered, as soon as the question has gone. */
export async function isGrownUp(app: App, mode: GateMode): Promise<boolean> {
  let hasPassed = false;
  displayParentalGate(app, mode, () => {
    hasPassed = true;
  });
  await when(app, () => !isDialogOpen(app, 'ParentalGate'));
  await new Promise<void>((drawn) => app.whenDrawn(drawn));
  return hasPassed;
}

/** Where nobody is signed in, nobody has been asked. */
const isOneNeeded = (app: App): boolean =>
  isUndecided(app) || isChildAlone(app) || (isSignedIn(app.state.asyncStorage) && !app.state.isParentSeen);
/** A child alone fetches a grown-up first, and so does whoever hasn't said yet who is there; a grown-up goes on at once. */
export const withGrownUp = (app: App, mode: GateMode, goOn: () => void): void =>
  isOneNeeded(app) ? displayParentalGate(app, mode, goOn) : goOn();
/** The same for whoever waits for what comes of it; nothing once the question has been put away. */
export const doneWithGrownUp = async <T>(
  app: App,
  mode: GateMode,
  work: () => Promise<T>,
): Promise<T | undefined> => (isOneNeeded(app) && !(await isGrownUp(app, mode)) ? undefined : work());
/** For what a grown-up has opened: a child may find it there long after, and fetches one again. */
export const withSameGrownUp = (app: App, mode: GateMode, goOn: () => void): void =>
  hasCompany(app) ? goOn() : displayParentalGate(app, mode, goOn);
