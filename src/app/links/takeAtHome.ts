import type { App } from '../App';
import { whileBusy } from '../busy';
import { pause } from '../pause';
import { waits } from '../waits';
import { takeUniveralLinkAction } from './contentLinks';

/** A link that came before there was any home is opened by the first one that is laid out. */
export async function takeWaitingLink(app: App): Promise<void> {
  if (!app.state.waitingLink) return;
  await whileBusy(app, pause(waits.homeTakesLink));
  takeUniveralLinkAction(app);
}
