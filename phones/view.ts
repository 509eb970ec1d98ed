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
/** What is written in it. */
export const wordsOf = ({ props, children }: View): string =>
  [props.text ?? '', ...children.map(wordsOf)].join('').replaceAll('\u200c', '');
/** What a screen reader calls it. */
export const nameOf = (view: View): string =>
  String(view.props.accessibilityLabel ?? wordsOf(view)).replaceAll('\u200c', '');

export const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;
/** The room between each edge of a view and what it shows. */
export const paddingsOf = (props: Props): number[] =>
  SIDES.map((side) => {
    const axis = side === 'Top' || side === 'Bottom' ? 'Vertical' : 'Horizontal';
    return Number(props[`padding${side}`] ?? props[`padding${axis}`] ?? props.padding ?? 0);
  });
