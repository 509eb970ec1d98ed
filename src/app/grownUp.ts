import type { App } from './App';
import { when } from './moments';
import { isDialogOpen, isHeldUp, openDialog } from './openDialogs';

/** What a parent is asked for; only "BIRTH" has a question of its own. */
export type GateMode =
  | 'BIRTH'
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

/** Runs `onPass` once a grown-up has answered; a closed gate drops it. */
export function displayParentalGate(app: App, mode: GateMode, onPass: () => void): void {
  if (app.state.skipParentalIdentification) onPass();
  else openDialog(app, 'ParentalGate', { mode, onPass });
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

const isOneNeeded = (app: App): boolean => isChildAlone(app) || app.state.isLogoUp || isHeldUp(app);
/** A child alone fetches a grown-up first, and so does whoever hasn't said yet who is there; a grown-up goes on at once. */
export const withGrownUp = (app: App, mode: GateMode, goOn: () => void): void =>
  isOneNeeded(app) ? displayParentalGate(app, mode, goOn) : goOn();
/** The same for whoever waits for what comes of it; nothing once the question has been put away. */
export const doneWithGrownUp = async <T>(
  app: App,
  mode: GateMode,
  work: () => Promise<T>,
): Promise<T | undefined> => (isOneNeeded(app) && !(await isGrownUp(app, mode)) ? undefined : work());
