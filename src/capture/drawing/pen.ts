import type { DrawingTool, Ink } from './marks';

export type BoardTool = DrawingTool | 'scrollable';
/** What the row of choices changes. */
export type SettingMode = 'strokeColor' | 'fillColor' | 'strokeWidth';
export interface Pen extends Ink {
  /** "scrollable" moves the page in place of drawing on it. */
  primaryAction: BoardTool;
  settingMode: SettingMode;
}
export const NEW_PEN: Pen = {
  primaryAction: 'polyline',
  settingMode: 'strokeColor',
  strokeColor: 'black',
  strokeWidth: 3,
  fillColor: 'transparent',
};

const NONE = 'transparent';
export const COLORS = [
  NONE,
  'white',
  'black',
  'gray',
  'red',
  'orange',
  'yellow',
  'green',
  'blue',
  'purple',
  'pink',
] as const;
export const WIDTHS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

export const hasInside = ({ primaryAction }: Pen): boolean =>
  primaryAction === 'rectangle' || primaryAction === 'ellipse';

/** A line needs a colour; only what has an inside may do with that alone. */
export const colorsFor = (pen: Pen): readonly (typeof COLORS)[number][] =>
  pen.settingMode === 'strokeColor' && !hasInside(pen) ? COLORS.slice(1) : COLORS;

/** The hand is put down by a second press, which brings the pencil back. */
export function chooseTool(pen: Pen, tool: BoardTool): Pen {
  if (tool === 'scrollable')
    return pen.primaryAction === tool ? chooseTool(pen, 'polyline') : { ...pen, primaryAction: tool };
  const chosen: Pen = { ...pen, primaryAction: tool };
  if (hasInside(chosen)) return chosen;
  const settingMode = pen.settingMode === 'fillColor' ? 'strokeColor' : pen.settingMode;
  const strokeColor = pen.strokeColor === NONE ? 'black' : pen.strokeColor;
  return { ...chosen, settingMode, strokeColor, fillColor: NONE };
}

/** Outline and inside are never both without a colour: nobody would see what is drawn. */
export function chooseColor(pen: Pen, color: string): Pen {
  const [own, other] =
    pen.settingMode === 'fillColor'
      ? (['fillColor', 'strokeColor'] as const)
      : (['strokeColor', 'fillColor'] as const);
  const isUnseen = color === NONE && pen[other] === NONE;
  return { ...pen, [own]: color, ...(isUnseen ? { [other]: 'black' } : {}) };
}
