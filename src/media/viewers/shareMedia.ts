import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { askPerson } from '../../app/talk';
import { files } from '../../platform/files';
import { fileExtension } from '../../platform/fileTypes';
import { shareFile } from '../../platform/share';
import { viewerTexts } from './texts';

/** Hands a file to the system's share sheet; one from the web is fetched first. */
export async function shareMedia(app: App, address: string, ending = fileExtension(address)): Promise<void> {
  const path = /^http/i.test(address) ? await fetchFile(app, address, ending) : address;
  const isDone = path && (await shareFile(path).catch(() => false));
  if (isDone) await askPerson(app, viewerTexts, 'sharingCompleted');
}

async function fetchFile(app: App, address: string, ending: string): Promise<string | undefined> {
  const [place = ''] = address.split(/[?#]/);
  const name = /([\w-]+)(\.\w*)?$/.exec(place)?.[1] ?? 'file';
  const path = files.at('caches', `${name}.${ending}`);
  return (await whileBusy(app, files.download(address, path))) ? path : undefined;
}
