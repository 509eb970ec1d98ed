import type { App } from '../App';
import { openDialog } from '../openDialogs';
import type { VoiceLanguage, VoiceMenu } from './voices';

/** Asks which voice shall speak. Whoever closes the menu instead opens nothing. */
export const chooseVoice = (
  app: App,
  title: string,
  { langDisplayArray: labels, langValueArray }: VoiceMenu,
  onChoose: (voice: VoiceLanguage) => void,
): void => {
  const voices = langValueArray as VoiceLanguage[];
  openDialog(app, 'VoiceLanguageMenu', {
    title,
    labels,
    voices,
    onChoose: (place) => onChoose(voices[place]),
  });
};
