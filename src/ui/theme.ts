/**
 * The one place that says what PlumGrove looks like. How to choose:
 *
 * - Grounds are calm: `ground` below everything, white cards on it. A screen has one accent: `accentOf(app.state)`.
 * - A colour has three shades. Itself it is for large areas and marks; `darkOf` it is for texts and for buttons with
 *   white words; `paleOf` it lies behind texts in the dark one. So every text can be read.
 * - One title on a screen (`title` or `huge`), the names of things in bold `body`, what explains them in `small` and
 *   `inkSoft`. Nothing is smaller than `tiny`.
 * - Whatever children touch is `childTouch` high and wide, everything else at least `touch`.
 * - Cards have the corners `l`, what lies in them `m`, buttons and pictures of people are `round`.
 */
export const colors = {
  green: '#56C244',
  greenDark: '#2f7d22',
  greenPale: '#e9f8e4',
  orange: '#e59800',
  orangeDark: '#945700',
  orangePale: '#fff3da',
  blue: '#428bd4',
  blueDark: '#2b6db4',
  bluePale: '#e6f1fc',
  plum: '#8e4a8f',
  plumPale: '#f5eaf6',
  red: '#de2828',
  redDark: '#bf1f1f',
  redPale: '#fdeaea',
  ink: '#2b2b33',
  inkSoft: '#5f5f69',
  /** Of what isn't set or not yet written; it can still be read. */
  inkFaint: '#70707b',
  /** Of stars that are won. */
  star: '#ffb800',
  line: '#e4e4ea',
  off: '#CCC',
  ground: '#f6f7f3',
  white: '#FFFFFF',
  black: '#000',
} as const;

const SHADES: Record<string, { dark: string; pale: string }> = {
  [colors.green]: { dark: colors.greenDark, pale: colors.greenPale },
  [colors.orange]: { dark: colors.orangeDark, pale: colors.orangePale },
  [colors.blue]: { dark: colors.blueDark, pale: colors.bluePale },
  [colors.plum]: { dark: colors.plum, pale: colors.plumPale },
  [colors.red]: { dark: colors.redDark, pale: colors.redPale },
};
export const darkOf = (color: string): string => SHADES[color]?.dark ?? color;
export const paleOf = (color: string): string => SHADES[color]?.pale ?? colors.ground;

/** Blue while a parent is there, green for a child alone. */
export const accentOf = ({ isParent }: { isParent: boolean }): string =>
  isParent ? colors.blue : colors.green;

/** Over what a dialog covers. */
export const veil = 'rgba(20, 20, 26, 0.55)';

export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 36 } as const;
export const radius = { s: 10, m: 16, l: 24, round: 999 } as const;
export const size = { tiny: 12, small: 14, body: 16, large: 19, title: 24, huge: 32 } as const;
export const touch = 44;
export const childTouch = 60;

/** The rounded face has no Chinese letters; those come from the system's own font by themselves. */
export const font = { normal: 'Fredoka', bold: 'FredokaBold' } as const;

export const shadow = {
  soft: { boxShadow: '0 2px 10px rgba(43, 43, 51, 0.08)' },
  lifted: { boxShadow: '0 10px 30px rgba(43, 43, 51, 0.20)' },
  /** The lower edge of a button, so that it looks like something to press. */
  lip: { boxShadow: 'inset 0 -4px 0 rgba(0, 0, 0, 0.16)' },
} as const;
