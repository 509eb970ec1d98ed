import type { App } from '../App';
import type { VoiceLanguage, VoiceMenu } from './voices';

/** Asks which voice shall speak. Whoever closes the menu instead opens nothing. */
export function chooseVoice(
  app: App,
  title: string,
  menu: VoiceMenu,
  onChoose: (voice: VoiceLanguage) => void,
): void {
  const languageMenuCallback = ([label]: string[]) => {
    app.setState({ displayLanguageMenu: false });
    onChoose(menu.langValueArray[Math.max(0, menu.langDisplayArray.indexOf(label))] as VoiceLanguage);
  };
  app.setState({
    displayLanguageMenu: true,
    languageMenuTitle: title,
    resourceNameArray: [],
    languageMenuCallback,
    ...menu,
  });
}
