import { type ImagePickerAsset, launchImageLibraryAsync, VideoExportPreset } from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { device } from './device';
import { fileExtension, mimeOf } from './fileTypes';
import { handedOver } from './handedOver';
import type { Library, LibraryItem, LibraryKind } from './library.types';
import { jpegFile } from './photo';
import { openSystemWindow } from './systemWindow';

type Found = Pick<ImagePickerAsset, 'uri' | 'mimeType' | 'fileName'>;

/** Apple's cameras write photos that few others can read. */
const isForeign = ({ mimeType, uri }: Found): boolean => /hei[cf]/i.test(`${mimeType} ${uri}`);

const itemIn =
  (kind: LibraryKind) =>
  (found: Found): LibraryItem => {
    const { uri, mimeType = mimeOf(fileExtension(uri)), fileName } = found;
    return {
      id: uri,
      name: fileName ?? '',
      type: mimeType,
      picture: kind === 'video' ? '' : uri,
      path: uri,
      jpeg: isForeign(found) ? async () => (await jpegFile(uri)).uri : undefined,
    };
  };

/** The system's own window needs no permission, and shows all there is. */
export const library: Library = {
  takesTime: true,
  async choose(kind, most) {
    const before = new Set(handedOver().map(({ uri }) => uri));
    try {
      const chosen = await openSystemWindow('library', () =>
        launchImageLibraryAsync({
          mediaTypes: kind === 'photo' ? 'images' : 'videos',
          allowsMultipleSelection: most > 1,
          orderedSelection: true,
          selectionLimit: most,
          quality: 1,
          // Apple's cameras film in a way that not all browsers and Androids can show.
          videoExportPreset: VideoExportPreset.H264_1280x720,
        }),
      );
      return chosen && { items: (chosen.assets ?? []).map(itemIn(kind)) };
    } catch {
      // One that can't be fetched takes the others along; those before it have come all the same.
      const came = handedOver().filter(({ uri }) => !before.has(uri));
      // Android has begun with the one that broke off.
      if (device.os === 'android') came.pop()?.delete();
      return { items: came.slice(0, most).map(itemIn(kind)), isIncomplete: came.length < most };
    }
  },
  savePhoto: (path) =>
    Asset.create(path).then(
      () => true,
      () => false,
    ),
};
