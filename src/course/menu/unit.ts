import type { Region, ResourceItemRecord, ResourceRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import type { SectionCode } from '../../courses/sections';
import { versionFor } from '../../courses/voices';

/** Their order on the menu. The exploration has its place beside the thinking. */
const CARDS: SectionCode[] = ['MAIN', 'VOCAB', 'MC', 'EXTEND', 'STORYBOOK'];

export interface UnitCard {
  code: SectionCode;
  picture?: string | null;
}
/** What a unit has to offer. A section that the app doesn't know has no card. */
export const cardsOf = ({ images }: ResourceRecord): UnitCard[] =>
  CARDS.flatMap((code) =>
    (images ?? [])
      .filter(({ type }) => type?.toUpperCase() === code)
      .map(({ file }) => ({ code, picture: file })),
  );

export const isDone = ({ section }: ResourceRecord, code: SectionCode): boolean =>
  Number(section?.[code]?.status ?? 0) >= 1;

/** Looked at is not explored: that takes something to show. */
export const hasMark = (record: ResourceRecord, code: SectionCode): boolean =>
  isDone(record, code) && (code !== 'EXPLORE' || Boolean(record.section?.EXPLORE?.file));

/** The unit's name and what it is to teach, in the words of a voice. */
export function unitWords(
  { name, teaching_point, lang }: ResourceRecord,
  region: Region,
  voice: VoiceLanguage,
) {
  const version = versionFor(lang, region, voice, 'lang');
  return { title: version?.name || name, teachingPoint: version?.teaching_point || teaching_point };
}

const ROWS: Partial<Record<string, string[]>> = {
  news: ['redirect_rs', 'redirect'],
  science: ['document', 'game'],
};
const guide: ResourceItemRecord = { id: 0, item_type: 'guide' };

/** What the menu itself offers beside the sections. The game of an experiment comes after its film. */
export function rowsOf(resourceType: string, items: ResourceItemRecord[]): ResourceItemRecord[] {
  const isScience = resourceType === 'science';
  const rows = items.filter(
    ({ item_type, section }) => ROWS[resourceType]?.includes(item_type) && !(isScience && section === 'MAIN'),
  );
  return isScience ? [guide, ...rows] : rows;
}

export const gameAfterFilm = (
  resourceType: string,
  items: ResourceItemRecord[],
): ResourceItemRecord | undefined =>
  resourceType === 'science'
    ? items.findLast(({ item_type, section }) => item_type === 'game' && section === 'MAIN')
    : undefined;
