import type { App } from './App';

/**
 * The dialogs that belong to no single screen, each with what it is opened with. A dialog says it beside its component,
 * as screens do in `navigation.ts`, and has its line in `navigation/dialogs.ts`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the dialogs fill it
export interface DialogProps {}
export type DialogName = keyof DialogProps;

export interface OpenDialog<Name extends DialogName = DialogName> {
  name: Name;
  props: DialogProps[Name];
  /** Another each time it is opened. */
  id: number;
}
type Props<Name extends DialogName> = object extends DialogProps[Name]
  ? [props?: DialogProps[Name]]
  : [props: DialogProps[Name]];

let count = 0;

/** Opens a dialog over all others; one that is up already begins anew there. Only the topmost is drawn. */
export function openDialog<Name extends DialogName>(app: App, name: Name, ...[props]: Props<Name>): void {
  const others = app.state.dialogs.filter((dialog) => dialog.name !== name);
  app.setState({ dialogs: [...others, { name, props: props ?? {}, id: ++count } as OpenDialog] });
}
/** Closes it, whatever lies above; `then` runs when it is gone. */
export function closeDialog(app: App, name: DialogName, then?: () => void): void {
  app.setState({ dialogs: app.state.dialogs.filter((dialog) => dialog.name !== name) }, then);
}
export const isDialogOpen = ({ state }: App, name: DialogName): boolean =>
  state.dialogs.some((dialog) => dialog.name === name);
