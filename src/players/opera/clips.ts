/** A dance is shown forwards, backwards or both ways, at its own speed, slowly or both, and once without words. */
export interface ClipLook {
  code: string;
  label: string;
  color: string;
  isDark?: boolean;
  isWide?: boolean;
}
/** In the order of their buttons; they are called the same in every language. */
export const clipLooks: readonly ClipLook[] = [
  { code: 'AN', label: '正/反方向', color: '#FFA24C', isWide: true },
  { code: 'PN', label: '正方向', color: '#FFA24C' },
  { code: 'ON', label: '反方向', color: '#63B432' },
  { code: 'PS', label: '正方向(慢動作)', color: '#504ED3', isDark: true },
  { code: 'OS', label: '反方向(慢動作)', color: '#CA3A7F', isDark: true },
  { code: 'PA', label: '正方向(正常+慢動作)', color: '#FFA24C' },
  { code: 'OA', label: '反方向(正常+慢動作)', color: '#CA3A7F', isDark: true },
  { code: 'PURE', label: '純音樂版本-正方向', color: '#FF7777', isWide: true },
];
/** Addresses by code. */
export type Clips = Partial<Record<string, string>>;

const FIRST = ['AN', 'PA', 'PN', 'PS', 'OA', 'ON', 'OS', 'PURE'];
/** The one that plays until the family chooses another. */
export const firstClip = (clips: Clips): string =>
  [...FIRST, ...Object.keys(clips)].find((code) => clips[code]) ?? '';
