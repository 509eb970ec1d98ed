import type { App } from '../app/App';
import { goOut } from '../app/door';
import { isWebAddress } from '../platform/fileTypes';

/**
 * A page opens beside the app where the system can do that. Tells whether something has opened; nothing where no grown-up
 * has let it.
 */
export const openOutside = (app: App, url: string): Promise<boolean | undefined> =>
  goOut(app, ({ browse, openLink }) => (isWebAddress(url) ? browse(url) : openLink(url)));

/** A page of the web opens within the app. */
export const openInside = (app: App, url: string): Promise<boolean | undefined> =>
  goOut(app, async () => {
    app.state.navigator?.push('InAppBrowser', { url });
    return true;
  });

/** Another app opens, or its page in the store. */
export const openOtherApp = (app: App, url: string): Promise<boolean | undefined> =>
  goOut(app, ({ openLink }) => openLink(url));

/** Another app opens on a link that was made for it; browsers leave unknown whether there is one. */
export const callOtherApp = (app: App, url: string): Promise<boolean | 'unknown' | undefined> =>
  goOut(app, ({ callApp }) => callApp(url));
