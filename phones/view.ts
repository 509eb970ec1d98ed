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

export const isButton = ({ props }: View): boolean => Boolean(props.onClick) && props.accessible !== false;
const textOf = ({ props, children }: View): string => [props.text ?? '', ...children.map(textOf)].join('');
/** What a screen reader calls it. */
export const nameOf = (view: View): string => String(view.props.accessibilityLabel ?? textOf(view));
