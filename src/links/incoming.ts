/*
 * Offers a link to one reader after another until one claims it. Course and resource links go
 * first, since they are only put by to wait. Anything left pauses, waits until the app is free and
 * is then tried as a meeting, as word from the companion app and last as an account link. takeLink
 * also holds back while a form is open; takeLaunchLink does not look for one.
 */
import type { App } from '../app/App';
import { isFormOpen } from '../app/moments';
import { pause } from '../app/pause';
import { askPerson, say } from '../app/talk';
import { waits } from '../app/waits';
import { showToast } from '../ui/toast';
import { handleUrl } from './accountLinks';
import { takeCompanionLink } from './companionLinks';
import { takeContentLink } from './contentLinks';
import { readMeetingLink } from './messages/about';
import { present } from './messages/intake';
import { linkTexts } from './texts';
import { whenFree } from './whenFree';

const NO_COMPANION_SIGN_IN = 'plumgrove://replyfromzoafamily?token=none';

async function handleUrlScheme(app: App, url: string): Promise<void> {
  await pause(waits.linkHandover);
  await whenFree(app);
  const meeting = readMeetingLink(url);
  if (meeting) present(app, meeting);
  else if (!takeCompanionLink(app, url)) handleUrl(app, url);
}

/** A link that arrives while the app runs. Whoever fills in a form finishes that first. */
export async function takeLink(app: App, url: string): Promise<void> {
  if (isFormOpen(app.state)) {
    showToast(say(app, linkTexts, 'opensLater'));
    await whenFree(app);
  }
  if (takeContentLink(app, url)) return;
  if (url.includes(NO_COMPANION_SIGN_IN)) await askPerson(app, app._langPack, 'noZOAFamilyLogin');
  else await handleUrlScheme(app, url);
}

/** The link that started the app; some systems hand it over in quotes. */
export async function takeLaunchLink(app: App, launch: string): Promise<void> {
  const url = launch.replace(/[\\"]/g, '');
  if (url && !takeContentLink(app, url)) await handleUrlScheme(app, url);
}
