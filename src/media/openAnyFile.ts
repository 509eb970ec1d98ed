import type { App } from '../app/App';
import { fileExtension, mimeOf } from '../platform/fileTypes';
import { openDocument } from './openDocument';

/** Opens whatever is attached to a task or a page: films and sounds in the player, pictures and documents in theirs. */
export function openAnyFile(app: App, address: string, isDownload = false): void {
  const [kind] = mimeOf(fileExtension(address)).split('/');
  const { navigator } = app.state;
  if (kind === 'video' || kind === 'audio')
    navigator?.navigate('AVPlayerWithDownload', { videos: [address], isDownload: false });
  else if (kind === 'image')
    navigator?.navigate('ImageViewerWithDownload', { imageUrl: address, isDownload });
  else void openDocument(app, address);
}
