import type { App } from '../app/App';
import { openDialog } from '../app/openDialogs';
import { pause } from '../app/pause';
import { waits } from '../app/waits';
import { sinceLaunch } from '../platform/launch';
import { checkVersion } from './version';

/** For how long the logo still stands. The first screen is made ready behind it, and comes up then. */
export const logoStands = (): number => Math.max(0, waits.logo - sinceLaunch());

/** Is there a newer version? Then the prompt decides when it goes on. */
export async function versionWillDo(app: App): Promise<void> {
  const newer = await Promise.race([checkVersion(app.state), pause(waits.versionGivesUp)]);
  if (!newer) return;
  app.put({ latestVersion: newer.latestVersion });
  await new Promise<void>((onLater) => openDialog(app, 'UpdatePrompt', { ...newer, onLater }));
}
