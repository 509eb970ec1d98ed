import type { App } from '../../app/App';
import { files } from '../../platform/files';
import { uprightPhoto } from '../../platform/photo';
import type { Jpeg } from '../../platform/photo.types';
import type { Picked } from '../library/LibraryPicker';
import { pdfOf } from '../pdf';
import { type Work, workAt } from '../work';

/** Fine enough to read small handwriting. */
const LONGEST = 2000;

/** Several photos become one document, a page each, in their order. */
export async function joinPhotos(
  { state }: App,
  photos: readonly Picked[],
  tell: (percent: number) => void,
): Promise<Work> {
  const pages: Jpeg[] = [];
  // One at a time: unpacked, a single photo fills much of an old tablet's memory.
  for (const { path } of photos) {
    pages.push(await uprightPhoto(path, LONGEST));
    tell(Math.round((100 * pages.length) / photos.length));
  }
  const path = files.at('documents', 'MyPDF.pdf');
  await files.write(path, pdfOf(pages, state.screenWidth));
  return workAt(path);
}
