/*
 * Pushes the screen for a resource and turns away further calls for the same app until a timer has
 * run out. Homework on a phone that should be turned is pushed only after the advice is answered.
 */
import type { App } from '../App';
import { isBetterTurned } from '../layout';
import { askPerson } from '../talk';
import { waits } from '../waits';
import { launchParams, type ResourceRef } from './launchParams';
import type { Opening } from './resourceTypes';
import type { VoiceLanguage, VoiceMenu } from './voices';

/** Apps whose next screen is on its way. */
const opening = new WeakSet<App>();
export const isOpening = (app: App): boolean => opening.has(app);

/** Opens the screen for a resource, one at a time. */
export function openResource(
  app: App,
  resource: ResourceRef,
  type: Opening,
  voice: VoiceLanguage,
  menu: VoiceMenu,
): void {
  if (isOpening(app)) return;
  const params = { ...launchParams(app, resource, voice, menu), ...type.extras };
  const push = () => app.state.navigator?.push(type.route, params);
  const mustTurn = type.route === 'WayfindNewProject' && isBetterTurned(app.state);
  opening.add(app);
  setTimeout(() => {
    opening.delete(app);
    // By now the app accepts another tap: the guard doesn't wait for the answer.
    if (mustTurn) void askPerson(app, app._langPack, 'screenLocked').then(push);
  }, waits.afterModal);
  if (!mustTurn) push();
}
