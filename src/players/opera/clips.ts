import type { OperaText } from './texts';

/** A dance is shown forwards, backwards or both ways, at its own speed, slowly or both, and once without words. */
interface ClipLook {
  /** Its words go by the same name. */
  code: OperaText;
  color: string;
  isDark?: boolean;
  isWide?: boolean;
}
/** In the order of their buttons. */
export const clipLooks: readonly ClipLook[] = [
  { code: 'AN', color: '#FFA24C', isWide: true },
  { code: 'PN', color: '#FFA24C' },
  { code: 'ON', color: '#63B432' },
  { code: 'PS', color: '#504ED3', isDark: true },
  { code: 'OS', color: '#CA3A7F', isDark: true },
  { code: 'PA', color: '#FFA24C' },
  { code: 'OA', color: '#CA3A7F', isDark: true },
  { code: 'PURE', color: '#FF7777', isWide: true },
];
/** Addresses by code. */
export type Clips = Partial<Record<string, string>>;

const FIRST = ['AN', 'PA', 'PN', 'PS', 'OA', 'ON', 'OS', 'PURE'];
/** The one that plays until the family chooses another. */
export const firstClip = (clips: Clips): string =>
  [...FIRST, ...Object.keys(clips)].find((code) => clips[code]) ?? '';
