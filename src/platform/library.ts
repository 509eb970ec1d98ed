import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { files } from './files';
import type { Library, LibraryItem } from './library.types';
import { uprightPhoto } from './photo';
import { openSystemWindow } from './systemWindow';

/** Apple's cameras write photos that few others can read. */
const isForeign = ({ mimeType, uri }: ImagePickerAsset): boolean => /hei[cf]/i.test(`${mimeType} ${uri}`);
async function readable(path: string): Promise<string> {
  const copy = files.at('caches', `${Date.now()}.jpg`);
  await files.write(copy, [(await uprightPhoto(path, Infinity)).bytes]);
  return copy;
}

function itemOf(asset: ImagePickerAsset): LibraryItem {
  const { uri, mimeType, fileName, type } = asset;
  const mustChange = isForeign(asset);
  return {
    id: uri,
    name: fileName ?? '',
    type: mustChange ? 'image/jpeg' : mimeType,
    picture: type === 'video' ? '' : uri,
    path: async () => (mustChange ? readable(uri) : uri),
  };
}

/** The system's own window needs no permission, and shows all there is. */
export const library: Library = {
  async choose(kind, most) {
    const chosen = await openSystemWindow('library', () =>
      launchImageLibraryAsync({
        mediaTypes: kind === 'photo' ? 'images' : 'videos',
        allowsMultipleSelection: most > 1,
        orderedSelection: true,
        selectionLimit: most,
        quality: 1,
      }),
    );
    return chosen && (chosen.assets ?? []).map(itemOf);
  },
  savePhoto: (path) =>
    Asset.create(path).then(
      () => true,
      () => false,
    ),
};
