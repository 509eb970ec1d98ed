import { File } from 'expo-file-system';
import { ImageManipulator, type ImageRef, type ImageResult, SaveFormat } from 'expo-image-manipulator';
import { files } from './files';
import type { UprightPhoto } from './photo.types';

/** Unpacked, a photo fills much of a phone's memory: whatever held one is given back at once. */
async function draw(photo: string | ImageRef, size?: { width: number } | { height: number }) {
  const drawing = ImageManipulator.manipulate(photo);
  if (size) drawing.resize(size);
  return drawing.renderAsync().finally(() => drawing.release());
}
async function drawSmall(path: string, longest: number): Promise<ImageRef> {
  const whole = await draw(await files.source(path));
  const { width, height } = whole;
  if (Math.max(width, height) <= longest) return whole;
  const size = width > height ? { width: longest } : { height: longest };
  return draw(whole, size).finally(() => whole.release());
}

/** A photo as a file that all can read, the right way up. */
export async function jpegFile(path: string, longest = Infinity): Promise<ImageResult> {
  const photo = await drawSmall(path, longest);
  return photo.saveAsync({ format: SaveFormat.JPEG, compress: 0.85 }).finally(() => photo.release());
}

export const uprightPhoto: UprightPhoto = async (path, longest) => {
  const { uri, width, height } = await jpegFile(path, longest);
  const file = new File(uri);
  const bytes = await file.bytes();
  file.delete();
  return { bytes, width, height };
};
