import type { App } from '../app/App';
import type { ParamsOf } from '../app/navigation';
import { fileExtension, mimeOf } from '../platform/fileTypes';
import { openDocument } from './openDocument';

interface Manner {
  /** It may be kept and sent on. */
  isDownload?: boolean;
  /** What it is to be called once it is kept or sent on. */
  name?: string;
  /** What the player gets besides, if it is a film or a sound. */
  film?: Partial<ParamsOf<'AVPlayerWithDownload'>>;
}
/** Opens whatever is attached to a task or a page: films and sounds in the player, pictures and documents in theirs. */
export function openAnyFile(
  app: App,
  address: string,
  { isDownload = false, name, film }: Manner = {},
): void {
  const [kind, type] = mimeOf(fileExtension(address)).split('/');
  const { navigator } = app.state;
  if (kind === 'video' || kind === 'audio')
    navigator?.navigate('AVPlayerWithDownload', { isDownload: false, name, ...film, videos: [address] });
  else if (kind === 'image')
    navigator?.navigate('ImageViewerWithDownload', { imageUrl: address, isDownload, name });
  else if (type === 'pdf') navigator?.navigate('PDFViewer', { pdfUrl: address, isDownload, name });
  else void openDocument(app, address, { name });
}
