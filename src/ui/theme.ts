/** The one place that says what PlumGrove looks like. */
export const colors = {
  green: '#56C244',
  greenDark: '#2f7d22',
  greenPale: '#e9f8e4',
  orange: '#e59800',
  orangePale: '#fff3da',
  blue: '#428bd4',
  bluePale: '#e6f1fc',
  plum: '#8e4a8f',
  plumPale: '#f5eaf6',
  red: '#de2828',
  redPale: '#fdeaea',
  ink: '#2b2b33',
  inkSoft: '#666',
  inkFaint: '#9a9aa5',
  line: '#e4e4ea',
  off: '#CCC',
  ground: '#f6f7f3',
  white: '#FFFFFF',
  black: '#000',
} as const;

export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 36 } as const;
export const radius = { s: 8, m: 14, l: 22, round: 999 } as const;
export const size = { tiny: 12, small: 14, body: 16, large: 19, title: 23, huge: 32 } as const;
/** Nothing that is tapped is smaller. */
export const touch = 44;
/** Nothing that children tap is smaller. */
export const childTouch = 60;

/** The rounded face has no Chinese letters; those come from the system's own font by themselves. */
export const font = { normal: 'Fredoka', bold: 'FredokaBold' } as const;

export const shadow = {
  soft: { boxShadow: '0 2px 8px rgba(43, 43, 51, 0.10)' },
  lifted: { boxShadow: '0 8px 24px rgba(43, 43, 51, 0.18)' },
} as const;
