import type { App } from '../app/App';
import { homeIsUp } from '../app/moments';
import { pause } from '../app/pause';
import { askPerson } from '../app/talk';
import { waits } from '../app/waits';
import { takeContentLink } from './contentLinks';
import { handleUrlScheme } from './messageLinks';

const NO_COMPANION_SIGN_IN = 'plumgrove://replyfromzoafamily?token=none';

async function later(app: App, url: string): Promise<void> {
  await Promise.all([homeIsUp(app), pause(waits.linkHandover)]);
  handleUrlScheme(app, { url });
}

/** A link that arrives while the app runs. */
export function takeLink(app: App, url: string): void {
  if (takeContentLink(app, url)) return;
  if (!url.includes(NO_COMPANION_SIGN_IN)) return void later(app, url);
  void askPerson(app, app._langPack, 'noZOAFamilyLogin');
}

/** The link that started the app; some systems hand it over in quotes. */
export function takeLaunchLink(app: App, launch: string): void {
  const url = launch.replace(/[\\"]/g, '');
  if (url && !takeContentLink(app, url)) void later(app, url);
}
