import type { Language, Region } from '../../api/records';
import { pack, textOf } from '../pack';

export type VoiceLanguage = 'cantonese' | 'putonghua' | 'english';
/** Voices go by the codes of the app's languages: "zh" is Cantonese, "cn" Putonghua. */
export type VoiceCode = Language;

export const VOICE: Record<VoiceCode, VoiceLanguage> = {
  zh: 'cantonese',
  cn: 'putonghua',
  english: 'english',
};

const names = pack({
  cantonese: ['廣東話', '广东话', 'CANTONESE'],
  putonghua: ['普通話', '普通话', 'PUTONGHUA'],
  /** What it is called in Taiwan. */
  mandarin: ['國語', '国语', 'MANDARIN'],
  english: ['ENGLISH', 'ENGLISH', 'ENGLISH'],
});
interface Reader {
  region: Region;
  /** In which the app speaks. */
  language: Language;
}
export const nameOfVoice = ({ region, language }: Reader, voice: VoiceLanguage): string =>
  textOf(names, language, region === 'tw' && voice === 'putonghua' ? 'mandarin' : voice);

export const speaksCantonese = (region: Region): boolean => region === 'hk' || region === 'mo';
/** Written Chinese of the region. */
export const scriptOf = (region: Region): Language => (region === 'cn' || region === 'my' ? 'cn' : 'zh');

/** The voice for readers of the app's language, among those that the region is offered. */
export const ownVoice = (region: Region, language: Language): VoiceCode =>
  language === 'zh' && !speaksCantonese(region) ? 'cn' : language;

export interface VoiceMenu {
  langDisplayArray: string[];
  langValueArray: string[];
}
export const voiceMenu = (reader: Reader, voices: VoiceCode[]): VoiceMenu => ({
  langDisplayArray: voices.map((voice) => nameOfVoice(reader, VOICE[voice])),
  langValueArray: voices.map((voice) => VOICE[voice]),
});
