/*
 * Turns a photo into JPEG bytes by way of a canvas: `uprightPhoto` decodes, shrinks and draws it,
 * and `jpegOf` packs the result.
 */
import { files } from './files';
import { giveBack } from './files.web';
import type { UprightPhoto } from './photo.types';

export async function jpegOf(canvas: HTMLCanvasElement, quality: number): Promise<Blob> {
  const jpeg = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', quality));
  // A canvas that can't be packed, such as one without width or height, yields null.
  if (!jpeg) throw new Error('no picture');
  return jpeg;
}

export const uprightPhoto: UprightPhoto = async (path, longest) => {
  const address = await files.source(path);
  const photo = new Image();
  photo.src = address;
  // Unpacked beside the page, and turned as the camera has noted.
  await photo.decode();
  const { naturalWidth, naturalHeight } = photo;
  // Never enlarges: 4000 × 3000 with a longest side of 1600 gives 0.4, so 1600 × 1200, while 800 ×
  // 600 stays as it is.
  const scale = Math.min(1, longest / Math.max(naturalWidth, naturalHeight));
  const [width, height] = [Math.round(naturalWidth * scale), Math.round(naturalHeight * scale)];
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('no canvas');
  // JPEG knows no transparency: without this ground, clear parts would come out black.
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, width, height);
  pen.drawImage(photo, 0, 0, width, height);
  giveBack(address, path);
  const jpeg = await jpegOf(canvas, 0.85);
  return { bytes: new Uint8Array(await jpeg.arrayBuffer()), width, height };
};
