import type { Language, Region, ResourceDisplayInfo, ResourceRecord } from '../../api/records';
import { scriptOf, speaksCantonese, type VoiceCode } from './voices';

const SPOKEN_ITEMS = ['video', 'game', 'multi', 'ebookmulti'];

const defaultVoices = (region: Region): VoiceCode[] => [speaksCantonese(region) ? 'zh' : 'cn'];

/** The voices that a family of the region may choose from. */
export function offeredVoices({ item }: ResourceDisplayInfo, region: Region): VoiceCode[] {
  const variants = (item ?? [])
    .filter(({ item_type, file }) => file && SPOKEN_ITEMS.includes(item_type))
    .flatMap(({ lang }) => lang ?? []);
  const isSpoken = (voice: string, code: VoiceCode) =>
    variants.some(({ lang, vo_lang }) => (vo_lang ? vo_lang === voice : lang === code));
  const script = scriptOf(region);
  const hasPutonghua = variants.some(({ lang, vo_lang }) =>
    vo_lang ? vo_lang === 'PUTONGHUA' && lang === script : lang === 'cn',
  );
  const hasCantonese = isSpoken('CANTONESE', 'zh');

  const voices: VoiceCode[] = [];
  if (hasCantonese && speaksCantonese(region)) voices.push('zh');
  // Readers of simplified Chinese get a resource that speaks only Cantonese rather than none.
  if (hasPutonghua || (hasCantonese && script === 'cn')) voices.push('cn');
  if (isSpoken('ENGLISH', 'english')) voices.push('english');
  return voices.length ? voices : defaultVoices(region);
}

/** The resource's name in the app's language, where that is one of the region's. */
export function nameForReader(
  { name = '', lang }: Pick<ResourceRecord, 'name' | 'lang'>,
  region: Region,
  language: Language,
): string {
  if (language !== 'english' && language !== scriptOf(region)) return name;
  return lang?.findLast((one) => one.lang === language && one.name)?.name ?? name;
}
