/**
 * The dialogs that belong to no single screen, each with what it is opened with. A dialog says it beside its component,
 * as screens do in `navigation.ts`, and has its line in `navigation/dialogs/DialogHost.tsx`.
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
