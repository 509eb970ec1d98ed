import { Asset, AssetField, type AssetMetadata, MediaType, Query } from 'expo-media-library';
import { files } from './files';
import { fileExtension } from './fileTypes';
import type { Library, LibraryItem } from './library.types';
import { uprightPhoto } from './photo';

const KINDS = {
  photo: { type: MediaType.IMAGE, extensions: ['jpg', 'jpeg', 'png', 'heic'] },
  video: { type: MediaType.VIDEO, extensions: ['mp4', 'mov', '3gp'] },
} as const;

/** Apple's cameras write photos that few others can read. */
async function readable(path: string): Promise<string> {
  if (fileExtension(path) !== 'heic') return path;
  const copy = files.at('caches', `${Date.now()}.jpg`);
  await files.write(copy, [(await uprightPhoto(path, Infinity)).bytes]);
  return copy;
}
function itemOf({ id, filename }: AssetMetadata): LibraryItem {
  return {
    id,
    name: (filename ?? '').replace(/\.heic$/i, '.jpg'),
    picture: id,
    path: async () => readable(await new Asset(id).getUri()),
  };
}

export const library: Library = {
  async list(kind, from, count) {
    const { type, extensions } = KINDS[kind];
    const found = await new Query()
      .eq(AssetField.MEDIA_TYPE, type)
      .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
      .offset(from)
      .limit(count)
      .exeForMetadata();
    const isUsable = ({ filename }: AssetMetadata) =>
      (extensions as readonly string[]).includes(fileExtension(filename ?? ''));
    return { items: found.filter(isUsable).map(itemOf), hasMore: found.length === count };
  },
  savePhoto: (path) =>
    Asset.create(path).then(
      () => true,
      () => false,
    ),
};
