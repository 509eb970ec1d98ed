export type Props = Record<string, unknown>;
/** One native view, as React Native asks for it. */
export interface View {
  kind: string;
  tag: number;
  props: Props;
  /** By which React Native knows where an event belongs. */
  target: object;
  children: View[];
}

export const isDisplayed = ({ props }: View): boolean => props.display !== 'none';
export const isText = ({ kind }: View): boolean => kind === 'RCTText' || kind === 'RCTSelectableText';
export const isField = ({ kind }: View): boolean => /TextInput/.test(kind);
export const isPicture = ({ kind }: View): boolean => kind.endsWith('Image');
/** They draw what is in them by themselves. */
export const isDrawing = ({ kind }: View): boolean => kind.startsWith('RNSVG');
export const isButton = ({ props }: View): boolean => Boolean(props.onClick) && props.accessible !== false;
const textOf = ({ props, children }: View): string => [props.text ?? '', ...children.map(textOf)].join('');
/** What a screen reader calls it. */
export const nameOf = (view: View): string =>
  String(view.props.accessibilityLabel ?? textOf(view)).replaceAll('\u200c', '');
