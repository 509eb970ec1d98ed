import type { ResourceItemRecord } from '../../api/records';
import type { SeriesRecord } from '../../api/resources';

/** In the order of the menu: a film, cards to read, a song, and words. */
export const parts = ['main', 'multi', 'ktv', 'vocab'] as const;
export type QuillPart = (typeof parts)[number];

/** What belongs to the lesson as a whole. */
const furnishing = ['BACKGROUND', 'ICON'];
const partOf = ({ section, item_type }: ResourceItemRecord): string => {
  if (section === 'MAIN' || section === 'KTV') return section.toLowerCase();
  return furnishing.includes(section ?? '') ? '' : item_type;
};
export const itemsOf = ({ item }: SeriesRecord, part: QuillPart): ResourceItemRecord[] =>
  (item ?? []).filter((one) => partOf(one) === part);
