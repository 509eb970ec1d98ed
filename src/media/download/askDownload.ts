import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import type { Choice } from './prepareMedia';
import { downloadTexts as texts } from './texts';

type Text = keyof typeof texts;
const NEW: [Text, Choice][] = [
  ['yes', 'download'],
  ['no', 'stream'],
];
const HERE: [Text, Choice][] = [
  ['useDownload', 'stored'],
  ['downloadAgain', 'download'],
  ['useHLS', 'stream'],
];

/** Asks whether a film is to be downloaded before it plays, or what to do with an earlier download. */
export const askDownload =
  (app: App) =>
  (isHere: boolean): Promise<Choice> =>
    new Promise((choose) => {
      const say = (key: Text) => textOf(texts, app.state.language, key);
      const buttons = (isHere ? HERE : NEW).map(([text, choice]) => ({
        text: say(text),
        onPress: () => choose(choice),
      }));
      app._alert(say('confirmation'), say(isHere ? 'doYouRedownload' : 'doYouDownload'), buttons);
    });
