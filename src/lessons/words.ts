import type { Region } from '../api/records';
import type { WordRecord } from '../api/series';
import type { VoiceLanguage } from '../app/launcher/voices';
import { clipFor, versionsFor, voiceOf, voicesOf, writtenFor } from '../courses/voices';
import type { Clip } from '../media/ClipPlayer';
import { fileExtension } from '../platform/fileTypes';
import { voUnavailable } from '../ui/sounds';

export interface Word {
  picture?: string;
  /** Neither text nor pinyin where the picture holds the word itself, nor where nobody has written it. */
  text?: string;
  phonics?: string;
}
export const isPicture = (file: string): boolean => ['png', 'jpg', 'jpeg'].includes(fileExtension(file));

/** How a word looks in the language of a voice. */
export function wordFor(record: WordRecord, region: Region, voice: VoiceLanguage): Word {
  const versions = versionsFor(record.lang, region);
  const own = versions.findLast(
    (one) => one.vo_lang && one.file && isPicture(one.file) && voiceOf(one, 'vo_lang') === voice,
  );
  if (own?.file) return { picture: own.file };
  const texts = versions.filter(({ vo_lang, file }) => !(vo_lang && file));
  const written = writtenFor(texts, region, voice);
  return {
    picture: record.file ?? undefined,
    text: written?.text ?? (voice === 'english' ? undefined : (record.text ?? '')),
    phonics: voice === 'putonghua' ? written?.phonics || record.phonics || '' : '',
  };
}

/** The voices in which it can be heard, of those that the region may choose. */
export const voicesSpeaking = ({ sound }: WordRecord, region: Region): VoiceLanguage[] =>
  voicesOf(region).filter((voice) => clipFor(sound, voice));

/** What is heard of something in a voice; a missing one says so. Only MP3 files are clips. */
export function spokenBy(sound: WordRecord['sound'], voice: VoiceLanguage): Clip[] {
  const clip = clipFor(sound, voice);
  return /.mp3/i.test(clip ?? '') ? [clip, voUnavailable] : [voUnavailable];
}
