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
/** Whether a child or a grown-up is there hasn't been answered yet. */
const isUndecided = (app: App): boolean => app.state.isLogoUp || isHeldUp(app);
/** A grown-up has answered a question for parents, and no child has had the app to itself since. */
export const isParentThere = (app: App): boolean =>
  !isUndecided(app) && !isChildAlone(app) && app.state.isParentSeen;

const answersOf = ofApp(() => ({ last: Number.NEGATIVE_INFINITY, seen: 0 }));
/** The clock that nobody sets stands still while the device sleeps, and the other one doesn't. */
function sinceAnswer(app: App): number {
  const { last, seen } = answersOf(app);
  return Math.max(performance.now() - last, Date.now() - seen);
}
/** Remembers that a grown-up is there now; `hasCompany` counts from here. */
export const noteGrownUp = (app: App): void =>
  void Object.assign(answersOf(app), { last: performance.now(), seen: Date.now() });
/** On the parents' side of a family whoever has answered is there from now on; a child goes on alone. */
function welcome(app: App): void {
  noteGrownUp(app);
  const isOnParentsSide = isSignedIn(app.state.asyncStorage) && !isUndecided(app) && !isChildAlone(app);
  if (isOnParentsSide) app.put({ isParentSeen: true });
}
/**
 * Until when the last answer to a question for parents counts, by the clock that nobody sets: it is enough for all that it
 * has let begin, also where that leads to another home. Later the device may have changed hands.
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

/** Whether a grown-up has to answer first. Where nobody is signed in none is there for good: each answer counts for a while. */
export const mustFetchGrownUp = (app: App): boolean =>
  isSignedIn(app.state.asyncStorage) ? !isParentThere(app) : !hasCompany(app);
/** A child alone fetches a grown-up first, and so does whoever hasn't said yet who is there; a grown-up goes on at once. */
export const withGrownUp = (app: App, mode: GateMode, goOn: () => void): void =>
  mustFetchGrownUp(app) ? displayParentalGate(app, mode, goOn) : goOn();
/** The same for whoever waits for what comes of it; nothing once the question has been put away. */
export const doneWithGrownUp = async <T>(
  app: App,
  mode: GateMode,
  work: () => Promise<T>,
): Promise<T | undefined> => (mustFetchGrownUp(app) && !(await isGrownUp(app, mode)) ? undefined : work());
/** For what a grown-up has opened: a child may find it there long after, and fetches one again. */
export const withSameGrownUp = (app: App, mode: GateMode, goOn: () => void): void =>
  hasCompany(app) ? goOn() : displayParentalGate(app, mode, goOn);
