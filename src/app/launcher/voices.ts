import type { Language, Region } from '../../api/records';
import { pack } from '../pack';

export type VoiceLanguage = 'cantonese' | 'putonghua' | 'english';
/** Voices go by the codes of the app's languages: "zh" is Cantonese, "cn" Putonghua. */
export type VoiceCode = Language;

export const VOICE: Record<VoiceCode, VoiceLanguage> = {
  zh: 'cantonese',
  cn: 'putonghua',
  english: 'english',
};

/** How the menu calls them in each region, whatever the app's language. */
export const langOptions: Record<Region, Record<VoiceCode, string>> = {
  hk: { zh: '廣東話', cn: '普通話', english: 'ENGLISH' },
  mo: { zh: '廣東話', cn: '普通話', english: 'ENGLISH' },
  cn: { zh: '广东话', cn: '普通话', english: 'ENGLISH' },
  my: { zh: '广东话', cn: '普通话', english: 'ENGLISH' },
  tw: { zh: '廣東話', cn: '國語', english: 'ENGLISH' },
};
export const nameOfVoice = (region: Region, voice: VoiceLanguage): string => {
  const code = (Object.keys(VOICE) as VoiceCode[]).find((one) => VOICE[one] === voice);
  return code ? langOptions[region][code] : '';
};
/** How they are called in the app's own language. */
export const voiceNames = pack({
  zh: ['廣東話', '广东话', 'CANTONESE'],
  cn: ['普通話', '普通话', 'PUTONGHUA'],
  english: ['ENGLISH', 'ENGLISH', 'ENGLISH'],
});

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
export const voiceMenu = (region: Region, voices: VoiceCode[]): VoiceMenu => ({
  langDisplayArray: voices.map((voice) => langOptions[region][voice]),
  langValueArray: voices.map((voice) => VOICE[voice]),
});
