import type { App } from '../app/App';
import { doneWithGrownUp } from '../app/grownUp';
import { browse } from '../platform/browser';
import { isWebAddress } from '../platform/fileTypes';
import { links } from '../platform/links';

type Opener<Opened = boolean> = (url: string) => Promise<Opened>;
/** Every way out of the app leads through here: a child alone fetches a grown-up first. */
const leave = <Opened>(app: App, url: string, open: Opener<Opened>): Promise<Opened | undefined> =>
  doneWithGrownUp(app, 'OPENLINK', () => open(url));

/**
 * A page opens beside the app where the system can do that. Tells whether something has opened; nothing where no grown-up
 * has let it.
 */
export const openOutside = (app: App, url: string): Promise<boolean | undefined> =>
  leave(app, url, isWebAddress(url) ? browse : links.open);

/** A page of the web opens within the app. */
export const openInside = (app: App, url: string): Promise<boolean | undefined> =>
  leave(app, url, async () => {
    app.state.navigator?.push('InAppBrowser', { url });
    return true;
  });

/** Another app opens, or its page in the store. */
export const openOtherApp = (app: App, url: string): Promise<boolean | undefined> =>
  leave(app, url, links.open);

/** Another app opens on a link that was made for it; browsers leave unknown whether there is one. */
export const callOtherApp = (app: App, url: string): Promise<boolean | 'unknown' | undefined> =>
  leave(app, url, links.openApp);
