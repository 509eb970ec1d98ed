import { Camera } from 'expo-camera';
import { decodeQR } from 'qr/decode.js';
import type { ReadCode } from './codes.types';
import { files } from './files';
import { smallPng } from './photo';
import { pixelsOf } from './pixels';

/** In pixels: a code that fills little of a photo is looked for more closely. */
const SIZES = [640, 1600];
/** In milliseconds, for the second glances. */
const PATIENCE = 2000;

/** Android looks for codes only where there is a play store. */
async function find(path: string): Promise<string | undefined> {
  for (const size of SIZES) {
    const pixels = pixelsOf(await smallPng(await files.source(path), size));
    try {
      return decodeQR(pixels, { timeLimit: PATIENCE });
    } catch {
      // There is none, or it is too small.
    }
  }
  return undefined;
}

export const readCode: ReadCode = async (path) => {
  try {
    const [code] = await Camera.scanFromURLAsync(path, ['qr']);
    return code?.data;
  } catch {
    return find(path);
  }
};
