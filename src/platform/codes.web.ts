import { BarcodeDetector } from 'qr/decode.js';
import type { ReadCode } from './codes.types';
import { files } from './files';

const reader = new BarcodeDetector({ formats: ['qr_code'] });

/** Few browsers read codes by themselves. */
export async function codeIn(picture: ImageBitmapSource): Promise<string | undefined> {
  const [code] = await reader.detect(picture).catch(() => []);
  return code?.rawValue;
}

/** A phone's photo has far more pixels than a code needs. */
const LONGEST = 1600;

export const readCode: ReadCode = async (path) => {
  const photo = await createImageBitmap(await (await fetch(await files.source(path))).blob());
  const scale = Math.min(1, LONGEST / Math.max(photo.width, photo.height));
  const small = await createImageBitmap(photo, {
    resizeWidth: Math.round(photo.width * scale),
    resizeHeight: Math.round(photo.height * scale),
    resizeQuality: 'high',
  });
  return codeIn(small);
};
