import type { DisplayedItem, LanguageVariant, Region } from '../../api/records';
import { scriptOf, type VoiceLanguage } from '../../app/launcher/voices';
import { addressOf, voiceOf, voicesOf } from '../../courses/voices';
import { fileExtension } from '../../platform/fileTypes';

/** The addresses of one kind of thing in each voice, in the order in which they play. */
export type TracksByVoice = Record<VoiceLanguage, string[]>;
export interface Playable {
  /** The parts of the film. */
  videos: TracksByVoice;
  games: TracksByVoice;
}
const silent = (): TracksByVoice => ({ cantonese: [], putonghua: [], english: [] });
export const hasTrack = (tracks: TracksByVoice): boolean =>
  Object.values(tracks).some((files) => files.length > 0);

const kindOf = ({ item_type, file }: DisplayedItem, formats: string[]): keyof Playable | undefined => {
  if (!file) return undefined;
  if (item_type === 'game') return 'games';
  const isFilm = item_type === 'video' || (item_type === 'multi' && formats.includes(fileExtension(file)));
  return isFilm ? 'videos' : undefined;
};

/** Putonghua with the texts of the other script is for other regions. */
const isFor = (region: Region, { lang, vo_lang }: LanguageVariant): boolean =>
  vo_lang !== 'PUTONGHUA' || lang === scriptOf(region);

/** What one item adds to each voice. */
function tracksOf({ item_type, lang }: DisplayedItem, region: Region): TracksByVoice {
  const tracks = silent();
  for (const variant of lang ?? []) {
    const address = item_type === 'video' ? addressOf(variant) : variant.file;
    const voice = voiceOf(variant);
    if (address && voice && isFor(region, variant)) tracks[voice]?.push(address);
  }
  return tracks;
}

const isOnlyCantonese = ({ cantonese, putonghua, english }: TracksByVoice): boolean =>
  cantonese.length > 0 && !putonghua.length && !english.length;

/** Sorts what a resource holds into the voices of a region. `formats` are the extensions that play as films. */
export function playableOf(items: DisplayedItem[], region: Region, formats: string[]): Playable {
  const playable: Playable = { videos: silent(), games: silent() };
  const spokenInCantonese = new Set<keyof Playable>();

  for (const item of items) {
    const kind = kindOf(item, formats);
    if (!kind) continue;
    const tracks = playable[kind];
    const others = playable[kind === 'videos' ? 'games' : 'videos'];
    const own = tracksOf(item, region);
    if (spokenInCantonese.has(kind) && !own.putonghua.length) own.putonghua = own.cantonese;
    for (const voice of Object.keys(own) as VoiceLanguage[]) tracks[voice].push(...own[voice]);

    // On the mainland, what begins in Cantonese alone is offered as it is.
    if (scriptOf(region) === 'cn' && !hasTrack(others) && isOnlyCantonese(tracks)) {
      spokenInCantonese.add(kind);
      tracks.putonghua.push(...tracks.cantonese);
    }
    if (!item.lang?.length || !hasTrack(tracks)) tracks[voicesOf(region)[0]].push(item.file as string);
  }
  return { videos: offeredIn(region, playable.videos), games: offeredIn(region, playable.games) };
}
/** Voices that the region doesn't offer can't be chosen. */
const offeredIn = (region: Region, tracks: TracksByVoice): TracksByVoice => {
  const offered = silent();
  for (const voice of voicesOf(region)) offered[voice] = tracks[voice];
  return offered;
};
