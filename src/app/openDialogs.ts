import { goOn } from '../ui/goingOn';
import type { App } from './App';
import type { DialogName, DialogProps, OpenDialog } from './dialogProps';

type Props<Name extends DialogName> = object extends DialogProps[Name]
  ? [props?: DialogProps[Name]]
  : [props: DialogProps[Name]];

let count = 0;

/**
 * What a child can't get past lies over everything else, what only grown-ups can answer over that, and over all a newer
 * version that must be had; whoever goes for it may have to show to be grown up.
 */
const RANKS: Partial<Record<DialogName, number>> = {
  InitOption: 1,
  TimerLocker: 1,
  ParentTimer: 1,
  PlayTimeSetting: 2,
  ParentAge: 2,
  ParentUnlocker: 2,
  ParentTimerSetting: 2,
  UpdatePrompt: 3,
  ParentalGate: 4,
};
const rankOf = ({ name }: OpenDialog): number => RANKS[name] ?? 0;

/** The one that is drawn; those below it wait until it has closed. */
export const topDialog = ({ state }: App): OpenDialog | undefined => {
  const highest = Math.max(...state.dialogs.map(rankOf));
  return state.dialogs.findLast((dialog) => rankOf(dialog) === highest);
};

/** Nobody gets past a question that has to be answered, nor out of a recess or the end of the day’s play. */
const HELD: readonly DialogName[] = [
  'InitOption',
  'TimerLocker',
  'ParentTimer',
  'ParentAge',
  'ParentUnlocker',
];
/** These come by themselves: whoever waits for something still does. */
const UNCALLED: readonly DialogName[] = [...HELD, 'UpdatePrompt'];

/** Opens a dialog over all others of its rank; one that is up already begins anew there. */
export function openDialog<Name extends DialogName>(app: App, name: Name, ...[props]: Props<Name>): void {
  if (!UNCALLED.includes(name)) goOn();
  const others = app.state.dialogs.filter((dialog) => dialog.name !== name);
  app.setState({ dialogs: [...others, { name, props: props ?? {}, id: ++count } as OpenDialog] });
}
/** Closes it, whatever lies above; `then` runs when it is gone. */
export function closeDialog(app: App, name: DialogName, then?: () => void): void {
  app.setState({ dialogs: app.state.dialogs.filter((dialog) => dialog.name !== name) }, then);
}
export const isHeld = ({ name, props }: OpenDialog): boolean =>
  HELD.includes(name) || ('isForceUpdate' in props && props.isForceUpdate);
export const isHeldUp = ({ state }: App): boolean => state.dialogs.some(isHeld);
/** Makes room for something new. */
export function clearDialogs(app: App): void {
  app.setState({ dialogs: app.state.dialogs.filter(isHeld) });
}
/** Nobody is signed in any more: whatever was asked of them, or held them up, is over. */
export function closeDialogs(app: App): void {
  app.setState({ dialogs: app.state.dialogs.filter(({ name }) => name === 'UpdatePrompt') });
}
export const isDialogOpen = ({ state }: App, name: DialogName): boolean =>
  state.dialogs.some((dialog) => dialog.name === name);
