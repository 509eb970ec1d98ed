import type { App } from '../../app/App';
import { goOut } from '../../app/door';
import { errand, samePlace } from '../../app/errand';
import { askPerson } from '../../app/talk';
import { fileExtension, isWebAddress } from '../../platform/fileTypes';
import { fetchLatest } from '../download/storedFiles';
import { namedCopy } from '../namedCopy';
import { viewerTexts } from './texts';

/** Hands a file to the system's share sheet; one from the web is fetched first, for whoever waits for it. */
export const shareMedia = (
  app: App,
  address: string,
  ending = fileExtension(address),
  name = nameIn(address),
): Promise<void> =>
  goOut(app, async ({ shareFile }) => {
    try {
      const path = isWebAddress(address)
        ? await errand(app, fetchNamed(app, address, name, ending))
        : address;
      if (path && (await shareFile(path))) await askPerson(app, viewerTexts, 'sharingCompleted');
    } catch {
      await askPerson(app, viewerTexts, 'sharingFailed');
    }
  });

const nameIn = (address: string): string =>
  /([\w-]+)(\.\w*)?$/.exec(address.split(/[?#]/)[0] ?? '')?.[1] ?? 'file';
async function fetchNamed(app: App, address: string, name: string, ending: string): Promise<string> {
  const path = await fetchLatest(address, { isWanted: samePlace(app) });
  if (!path) throw new Error('no file');
  return namedCopy(path, name, ending);
}
