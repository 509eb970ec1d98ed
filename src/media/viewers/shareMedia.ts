import type { App } from '../../app/App';
import { errand } from '../../app/errand';
import { askPerson } from '../../app/talk';
import { files } from '../../platform/files';
import { fileExtension, isWebAddress, plainName } from '../../platform/fileTypes';
import { shareFile } from '../../platform/share';
import { viewerTexts } from './texts';

/** Hands a file to the system's share sheet; one from the web is fetched first, for whoever waits for it. */
export async function shareMedia(
  app: App,
  address: string,
  ending = fileExtension(address),
  name = nameIn(address),
): Promise<void> {
  try {
    const copy = files.at('caches', `${plainName(name)}.${ending}`);
    const path = isWebAddress(address) ? await errand(app, fetchTo(copy, address)) : address;
    if (path && (await shareFile(path))) await askPerson(app, viewerTexts, 'sharingCompleted');
  } catch {
    await askPerson(app, viewerTexts, 'sharingFailed');
  }
}

const nameIn = (address: string): string =>
  /([\w-]+)(\.\w*)?$/.exec(address.split(/[?#]/)[0] ?? '')?.[1] ?? 'file';
async function fetchTo(path: string, address: string): Promise<string> {
  if (!(await files.download(address, path))) throw new Error('no file');
  return path;
}
