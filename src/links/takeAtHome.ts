import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { pause } from '../app/pause';
import { waits } from '../app/waits';
import { takeUniveralLinkAction } from './contentLinks';

/** A link that came before there was any home is opened by the first one that is laid out. */
export async function takeWaitingLink(app: App): Promise<void> {
  if (!app.state.waitingLink) return;
  await whileBusy(app, pause(waits.homeTakesLink));
  takeUniveralLinkAction(app);
}
