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

/** A child alone fetches a grown-up first, and so does whoever hasn't said yet who is there; a grown-up goes on at once. */
export const withGrownUp = (app: App, mode: GateMode, goOn: () => void): void =>
  isChildAlone(app) || app.state.isLogoUp || isHeldUp(app) ? displayParentalGate(app, mode, goOn) : goOn();
