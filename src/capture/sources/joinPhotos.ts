import type { App } from '../../app/App';
import { files } from '../../platform/files';
import { uprightPhoto } from '../../platform/photo';
import type { Jpeg } from '../../platform/photo.types';
import { uniqueName } from '../../platform/uniqueName';
import type { Picked } from '../library/LibraryPicker';
import { pdfOf } from '../pdf';
import { type Work, workAt } from '../work';

/** Fine enough to read small handwriting. */
const LONGEST = 2000;

/** Several photos become one document, a page each, in their order. Those that can't be read are named. */
export async function joinPhotos(
  { state }: App,
  photos: readonly Picked[],
  tell: (percent: number) => void,
): Promise<{ work: Work; unreadable: string[] }> {
  const pages: Jpeg[] = [];
  const unreadable: string[] = [];
  // One at a time: unpacked, a single photo fills much of an old tablet's memory.
  for (const { path, name } of photos) {
    await uprightPhoto(path, LONGEST).then(
      (page) => pages.push(page),
      () => unreadable.push(name),
    );
    tell(Math.round((100 * (pages.length + unreadable.length)) / photos.length));
  }
  if (!pages.length) throw new Error('no photo');
  // On a full device it is sent from there: the next one mustn't take its place.
  const path = files.at('temporary', uniqueName('pdf'));
  await files.write(path, pdfOf(pages, state.screenWidth));
  return { work: workAt(path, 'MyPDF.pdf'), unreadable };
}
