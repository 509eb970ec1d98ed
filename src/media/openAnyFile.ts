import type { App } from '../app/App';
import { fileExtension, mimeOf } from '../platform/fileTypes';
import { openDocument } from './openDocument';

interface Manner {
  /** It may be kept and sent on. */
  isDownload?: boolean;
  /** What the player gets besides, if it is a film or a sound. */
  film?: object;
}
/** Opens whatever is attached to a task or a page: films and sounds in the player, pictures and documents in theirs. */
export function openAnyFile(app: App, address: string, { isDownload = false, film }: Manner = {}): void {
  const [kind, type] = mimeOf(fileExtension(address)).split('/');
  const { navigator } = app.state;
  if (kind === 'video' || kind === 'audio')
    navigator?.navigate('AVPlayerWithDownload', { isDownload: false, ...film, videos: [address] });
  else if (kind === 'image')
    navigator?.navigate('ImageViewerWithDownload', { imageUrl: address, isDownload });
  else if (type === 'pdf') navigator?.navigate('PDFViewer', { pdfUrl: address, isDownload });
  else void openDocument(app, address);
}
