import type { Region, ResourceItemRecord } from '../../api/records';
import { VOICE, type VoiceLanguage } from '../../app/launcher/voices';
import { clipFor, type Lesson, versionsFor, voiceOf } from '../../courses/voices';
import type { SongItem } from '../../media/screens/song';
import { withQuery } from '../../platform/fileTypes';
import type { IconName } from '../../ui/Icon';

export type NestlingSection = 'MAIN' | 'STORYBOOK' | 'MULTI' | 'EBOOK' | 'GAME';
interface Kind {
  color: string;
  icon: IconName;
  /** Shows a page of the web; others a film. */
  isPage?: boolean;
}
export const nestlingKinds: Record<NestlingSection, Kind> = {
  MAIN: { color: '#b30b0b', icon: 'movie' },
  STORYBOOK: { color: '#0060bf', icon: 'storybook' },
  MULTI: { color: '#008f9c', icon: 'music' },
  EBOOK: { color: '#3c7d00', icon: 'courses', isPage: true },
  GAME: { color: '#e88205', icon: 'game', isPage: true },
};
/** A song names no section. */
export function sectionOf({ section }: ResourceItemRecord): NestlingSection | undefined {
  const name = section || 'MULTI';
  return name in nestlingKinds ? (name as NestlingSection) : undefined;
}

/** The file of the first version in the voice. One that names no voice counts in every region. */
function fileIn({ file, lang }: ResourceItemRecord, region: Region, voice: VoiceLanguage): string {
  const own = lang?.find((version) =>
    version.vo_lang
      ? versionsFor([version], region).length && voiceOf(version, 'vo_lang') === voice
      : voiceOf(version, 'lang') === voice,
  );
  return (own ? own.file : file) ?? '';
}
/** What a tile shows and opens. Pages are told the language and the voice. */
export function addressFor(item: ResourceItemRecord, { region, rsLanguage }: Lesson): string {
  const file = fileIn(item, region, rsLanguage);
  const section = sectionOf(item);
  if (!file || !section || !nestlingKinds[section].isPage) return file;
  const script = Object.entries(VOICE).find(([, voice]) => voice === rsLanguage)?.[0];
  return withQuery(file, `lang=${script}&vo_lang=${rsLanguage}`);
}

/** The player of songs takes the first of each: the film that the tile shows, and the music in its voice. */
export function songIn(item: ResourceItemRecord, lesson: Lesson): SongItem {
  const music = clipFor(item.sound, lesson.rsLanguage) ?? item.sound?.[0]?.file;
  return { lang: [{ file: addressFor(item, lesson) }], sound: music ? [{ file: music }] : [] };
}
