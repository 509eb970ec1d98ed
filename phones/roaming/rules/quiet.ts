import type { Route } from '../../../src/app/routes';
import type { Rule } from './rule';

/** Where nothing plays or listens by itself, once it has come to rest. */
const QUIET: readonly Route[] = [
  ...(['KidHome', 'ParentsHome', 'Setting', 'AccountList', 'Bookmark', 'Coin'] as const),
  ...(['LoginMain', 'MessageCenter', 'Achievement'] as const),
];
const RESTS = 4000;

/** What somebody has left is over: its film, its microphone, the light, and the way in which it is held. */
export const quiet: Rule = (roamer) => {
  let before = '';
  let since = performance.now();
  return {
    afterStep() {
      const { phone, state } = roamer;
      const { currentScreen, dialogs, appState } = state;
      const isQuiet = QUIET.includes(currentScreen as Route) && !dialogs.length && appState === 'active';
      if (!isQuiet || currentScreen !== before) since = performance.now();
      before = currentScreen;
      if (performance.now() - since < RESTS) return;
      const { playing, isListening } = phone.sounds;
      if (playing.length) return `On ${currentScreen} a film plays on that was left: ${playing[0]?.uri}`;
      if (isListening) return `On ${currentScreen} the phone still listens`;
      if (phone.awake.size) return `On ${currentScreen} the display still stays on`;
      if (phone.isLocked && state.isParent) return `On ${currentScreen} the phone can’t be turned`;
    },
  };
};
