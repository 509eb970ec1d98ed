import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { askPerson } from '../../app/talk';
import { files } from '../../platform/files';
import { fileExtension, isWebAddress } from '../../platform/fileTypes';
import { shareFile } from '../../platform/share';
import { viewerTexts } from './texts';

/** Hands a file to the system's share sheet; one from the web is fetched first. */
export async function shareMedia(app: App, address: string, ending = fileExtension(address)): Promise<void> {
  try {
    const path = isWebAddress(address) ? await fetchFile(app, address, ending) : address;
    if (await shareFile(path)) await askPerson(app, viewerTexts, 'sharingCompleted');
  } catch {
    await askPerson(app, viewerTexts, 'sharingFailed');
  }
}

async function fetchFile(app: App, address: string, ending: string): Promise<string> {
  const [place = ''] = address.split(/[?#]/);
  const name = /([\w-]+)(\.\w*)?$/.exec(place)?.[1] ?? 'file';
  const path = files.at('caches', `${name}.${ending}`);
  if (!(await whileBusy(app, files.download(address, path)))) throw new Error('no file');
  return path;
}
