import type { Language, Region } from '../../api/records';
import { nameOfVoice, type VoiceLanguage } from '../../app/launcher/voices';

/** What a voice is called in a lesson in English, or in the region's Chinese. */
export function voiceLabel(region: Region, language: Language, voice: VoiceLanguage): string {
  if (language !== 'english') return nameOfVoice(region, voice);
  return region === 'tw' && voice === 'putonghua' ? 'MANDARIN' : voice.toUpperCase();
}
