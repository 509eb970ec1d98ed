import type { Region, ResourceItemRecord, ResourceRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import type { SectionCode } from '../../courses/sections';
import { versionFor } from '../../courses/voices';
import type { IconName } from '../../ui/Icon';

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
  return { title: version?.name || name || '', teachingPoint: version?.teaching_point || teaching_point };
}

const ROWS: Partial<Record<string, string[]>> = {
  news: ['redirect_rs', 'redirect'],
  science: ['document', 'game'],
};
const guide: ResourceItemRecord = { id: 0, item_type: 'guide' };
/** Stands for what didn't come, and asks for it again. */
const missing: ResourceItemRecord = { id: 0, item_type: 'missing' };

/**
 * What the menu itself offers beside the sections; `items` are those of the unit, unless they didn't come. The game of
 * an experiment comes after its film.
 */
export function rowsOf(resourceType: string, items?: ResourceItemRecord[]): ResourceItemRecord[] {
  const kinds = ROWS[resourceType];
  if (!kinds) return [];
  const isScience = resourceType === 'science';
  const rows = items?.filter(
    ({ item_type, section }) => kinds.includes(item_type) && !(isScience && section === 'MAIN'),
  );
  return [...(isScience ? [guide] : []), ...(rows ?? [missing])];
}

export const gameAfterFilm = (
  resourceType: string,
  items?: ResourceItemRecord[],
): ResourceItemRecord | undefined =>
  resourceType === 'science'
    ? items?.findLast(({ item_type, section }) => item_type === 'game' && section === 'MAIN')
    : undefined;

export interface UnitPapers {
  icon: IconName;
  route: 'WayfindGuide' | 'WayfindResource' | 'WayfindWorksheet';
  /** What they are called; see `texts.ts`. */
  name: 'guide' | 'resource' | 'worksheet';
}
/** What parents and teachers find behind their door. The guide of an experiment stands on the menu itself. */
export function papersOf(
  { type, num_of_guide, num_of_resources }: ResourceRecord,
  resourceType: string,
): UnitPapers[] {
  const papers: UnitPapers[] = [];
  if (resourceType !== 'science' && Number(num_of_guide) > 0)
    papers.push({ icon: 'info', route: 'WayfindGuide', name: 'guide' });
  if (Number(num_of_resources) > 0)
    papers.push({ icon: 'courses', route: 'WayfindResource', name: 'resource' });
  if (type === 'trekway') papers.push({ icon: 'pencil', route: 'WayfindWorksheet', name: 'worksheet' });
  return papers;
}
