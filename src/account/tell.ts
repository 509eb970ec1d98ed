import type { App } from '../app/App';
import { textOf } from '../app/pack';

/** Says something that has to be read; `then` runs when it has been. */
export function tell(app: App, message: string, then?: () => void): void {
  const word = (key: 'message' | 'iGotIt') => textOf(app._langPack, app.state.language, key);
  app._alert(word('message'), message, [{ text: word('iGotIt'), onPress: then }]);
}
