import type { Region, ResourceDisplayInfo } from '../api/records';
import { scriptOf, speaksCantonese, type VoiceLanguage } from '../app/launcher/voices';

const ALL: VoiceLanguage[] = ['cantonese', 'putonghua', 'english'];

export interface GameVoice {
  voice: VoiceLanguage;
  /** The game's page in that voice. */
  url: string;
}
/** The voices in which a game can be played; of several pages for one the last counts. */
export function voicesOfGame({ item }: ResourceDisplayInfo, region: Region): GameVoice[] {
  const variants = (item ?? []).flatMap(({ lang }) => lang ?? []);
  return ALL.flatMap((voice) => {
    const page = variants.findLast(
      ({ vo_lang, lang, file }) =>
        file && vo_lang?.toLowerCase() === voice && (voice !== 'putonghua' || lang === scriptOf(region)),
    );
    return page?.file ? [{ voice, url: page.file }] : [];
  });
}
/** Where nobody speaks Cantonese it is no choice by itself. */
export const hasChoice = (voices: GameVoice[], region: Region): boolean =>
  voices.filter(({ voice }) => voice !== 'cantonese' || speaksCantonese(region)).length > 1;
