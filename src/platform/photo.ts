import { File, FileMode, Paths } from 'expo-file-system';
import { ImageManipulator, type ImageRef, type ImageResult, SaveFormat } from 'expo-image-manipulator';
import { device } from './device';
import { files } from './files';
import type { UprightPhoto } from './photo.types';
import { isClear, onWhite, pixelsOf } from './pixels';
import { uniqueName } from './uniqueName';

/** Unpacked, a photo fills much of a phone's memory: whatever held one is given back at once. */
async function draw(photo: string | ImageRef, size?: { width: number } | { height: number }) {
  const drawing = ImageManipulator.manipulate(photo);
  if (size) drawing.resize(size);
  return drawing.renderAsync().finally(() => drawing.release());
}
async function drawSmall(path: string, longest: number): Promise<ImageRef> {
  const whole = await draw(path);
  const { width, height } = whole;
  if (Math.max(width, height) <= longest) return whole;
  const size = width > height ? { width: longest } : { height: longest };
  return draw(whole, size).finally(() => whole.release());
}

async function save(photo: ImageRef, format: SaveFormat): Promise<ImageResult> {
  return photo.saveAsync({ format, compress: 0.85 }).finally(() => photo.release());
}
async function taken(uri: string): Promise<Uint8Array> {
  const file = new File(uri);
  const bytes = await file.bytes();
  file.delete();
  return bytes;
}
export async function smallPng(path: string, longest: number): Promise<Uint8Array> {
  return taken((await save(await drawSmall(path, longest), SaveFormat.PNG)).uri);
}

/** By how their files begin: PNG, GIF and WebP. */
const MAY_BE_CLEAR = ['\x89PN', 'GIF', 'RIF'];
function mayBeClear(path: string): boolean {
  const handle = new File(path).open(FileMode.ReadOnly);
  try {
    return MAY_BE_CLEAR.includes(String.fromCharCode(...handle.readBytes(3)));
  } finally {
    handle.close();
  }
}
/** In pixels: more would keep a slow phone busy for too long. */
const LONGEST_CLEAR = 1600;
/** Where a picture is clear, Android makes black of it; everybody else, white. */
async function withGround(path: string, longest: number): Promise<string> {
  if (device.os === 'ios' || !mayBeClear(path)) return path;
  const png = await smallPng(path, Math.min(longest, LONGEST_CLEAR));
  if (!isClear(png)) return path;
  const copy = new File(Paths.cache, uniqueName('bmp'));
  copy.write(onWhite(pixelsOf(png)));
  return copy.uri;
}

/** A photo as a file that all can read, the right way up. */
export async function jpegFile(path: string, longest = Infinity): Promise<ImageResult> {
  const source = await files.source(path);
  const whole = await withGround(source, longest);
  const jpeg = await save(await drawSmall(whole, longest), SaveFormat.JPEG);
  if (whole !== source) new File(whole).delete();
  return jpeg;
}

export const uprightPhoto: UprightPhoto = async (path, longest) => {
  const { uri, width, height } = await jpegFile(path, longest);
  return { bytes: await taken(uri), width, height };
};
