import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from './files';
import type { UprightPhoto } from './photo.types';

export const uprightPhoto: UprightPhoto = async (path, longest) => {
  const whole = await ImageManipulator.manipulate(await files.source(path)).renderAsync();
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
