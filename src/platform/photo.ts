import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { UprightPhoto } from './photo.types';

export const uprightPhoto: UprightPhoto = async (path, longest) => {
  const address = path.startsWith('/') ? `file://${path}` : path;
  const whole = await ImageManipulator.manipulate(address).renderAsync();
  const isWide = whole.width > whole.height;
  const small = ImageManipulator.manipulate(whole);
  if (Math.max(whole.width, whole.height) > longest) small.resize({ [isWide ? 'width' : 'height']: longest });
  const { uri, width, height } = await (await small.renderAsync()).saveAsync({
    format: SaveFormat.JPEG,
    compress: 0.85,
  });
  const file = new File(uri);
  const bytes = await file.bytes();
  file.delete();
  return { bytes, width, height };
};
