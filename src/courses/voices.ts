import type { Language, LanguageVariant, Region, VoiceClip } from '../api/records';
import { scriptOf, speaksCantonese, VOICE, type VoiceLanguage } from '../app/launcher/voices';

/** Where a lesson is shown, and the voice that the family has chosen for it. */
export interface Lesson {
  region: Region;
  rsLanguage: VoiceLanguage;
}

/** The language in which a lesson speaks to its reader: that of its voice, in the region's own script. */
export const lessonLanguage = (region: Region, voice: VoiceLanguage): Language =>
  voice === 'english' ? 'english' : scriptOf(region);

/** The voices that a region may choose from, in the order in which they are offered. */
export const voicesOf = (region: Region): VoiceLanguage[] =>
  speaksCantonese(region) ? ['cantonese', 'putonghua', 'english'] : ['putonghua', 'english'];

/** Versions of a text, a picture or a film that are meant for the region: nobody gets the other script. */
export function versionsFor<Version extends LanguageVariant>(
  versions: readonly Version[] | null | undefined,
  region: Region,
): Version[] {
  const other = scriptOf(region) === 'zh' ? 'cn' : 'zh';
  return (versions ?? []).filter(({ lang }) => lang?.toLowerCase() !== other);
}

/** What tells a version's voice: what it says itself, its language, or the one and else the other. */
type VoiceField = 'vo_lang' | 'lang' | 'either';
export function voiceOf(
  { lang, vo_lang }: LanguageVariant,
  by: VoiceField = 'either',
): VoiceLanguage | undefined {
  if (vo_lang && by !== 'lang') return vo_lang.toLowerCase() as VoiceLanguage;
  return by === 'vo_lang' ? undefined : VOICE[(lang ?? '').toLowerCase() as Language];
}

/** The version that speaks a voice in the region. Of several the last counts. */
export const versionFor = <Version extends LanguageVariant>(
  versions: readonly Version[] | null | undefined,
  region: Region,
  voice: VoiceLanguage,
  by?: VoiceField,
): Version | undefined => versionsFor(versions, region).findLast((version) => voiceOf(version, by) === voice);

/** The version to read while a voice speaks: that of its lesson's language, whatever the app speaks. */
export const writtenFor = <Version extends LanguageVariant>(
  versions: readonly Version[] | null | undefined,
  region: Region,
  voice: VoiceLanguage,
): Version | undefined =>
  versions?.findLast(({ lang }) => lang?.toLowerCase() === lessonLanguage(region, voice));

interface Filed {
  file?: string | null;
  streaming_url?: string | null;
}
/** A stream, where there is one, plays at once. */
export const addressOf = ({ streaming_url, file }: Filed): string | undefined =>
  streaming_url || file || undefined;

/** What an item shows or plays in a voice; its own file where it has no version for that. */
export const fileFor = (
  item: Filed & { lang?: readonly (LanguageVariant & Filed)[] | null },
  region: Region,
  voice: VoiceLanguage,
  by?: VoiceField,
): string | undefined => addressOf(versionFor(item.lang, region, voice, by) ?? {}) ?? addressOf(item);

/** The clip that says something aloud in a voice; none where nobody has spoken it. */
export const clipFor = (
  sound: readonly VoiceClip[] | null | undefined,
  voice: VoiceLanguage,
): string | undefined =>
  sound?.findLast(({ vo_lang, file }) => file && vo_lang?.toLowerCase() === voice)?.file ?? undefined;
