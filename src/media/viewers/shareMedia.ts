import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { files } from '../../platform/files';
import { fileExtension } from '../../platform/fileTypes';
import { shareFile } from '../../platform/share';
import { type ViewerText, viewerTexts } from './texts';

/** Hands a file to the system's share sheet; one from the web is fetched first. */
export async function shareMedia(app: App, address: string, ending = fileExtension(address)): Promise<void> {
  const path = /^http/i.test(address) ? await fetchFile(app, address, ending) : address;
  const isDone = path && (await shareFile(path).catch(() => false));
  if (!isDone) return;
  const say = (key: ViewerText) => textOf(viewerTexts, app.state.language, key);
  app._alert(say('message'), say('sharingCompleted'), [{ text: say('iGotIt') }]);
}

async function fetchFile(app: App, address: string, ending: string): Promise<string | undefined> {
  const [place = ''] = address.split(/[?#]/);
  const name = /([\w-]+)(\.\w*)?$/.exec(place)?.[1] ?? 'file';
  const path = files.at('caches', `${name}.${ending}`);
  app.setState({ isRefreshing: true });
  const isWhole = await files.download(address, path);
  app.setState({ isRefreshing: false });
  return isWhole ? path : undefined;
}
