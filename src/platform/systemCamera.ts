import {
  CameraType,
  getPendingResultAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  UIImagePickerControllerQualityType,
  VideoExportPreset,
} from 'expo-image-picker';
import { listenAgain } from './audioMode';
import { device } from './device';
import { fileExtension, mimeOf } from './fileTypes';
import { handedOver } from './handedOver';
import { turnedFreely } from './screen';
import type { Opened, SystemCamera, Taken } from './systemCamera.types';
import { openSystemWindow } from './systemWindow';

async function take(options: ImagePickerOptions): Promise<Taken> {
  try {
    const taken = await openSystemWindow('camera', () => turnedFreely(() => launchCameraAsync(options)));
    return { path: taken?.assets?.[0]?.uri };
  } catch (error) {
    return { isRefused: /permission/i.test(`${error}`), isMissing: /resolve activity/i.test(`${error}`) };
  }
}

/** Up to Android 9 only whoever may read all of a family's files is told what was taken. */
const takesPhotos = device.os === 'ios' || device.apiLevel > 28;
/** Android's films without an end, whatever it is told. */
const takesFilms = device.os === 'ios';

/** Only an app that was closed properly is told later. */
async function told(): Promise<string | undefined> {
  const result = await getPendingResultAsync().catch(() => null);
  return result && 'assets' in result ? result.assets?.[0]?.uri : undefined;
}
/** Android's camera has put it where it was asked to. */
const leftBehind = ({ isFilm, openedAt = Infinity }: Opened): string | undefined =>
  handedOver().findLast(
    ({ uri, size, modificationTime }) =>
      size &&
      (modificationTime ?? 0) >= openedAt &&
      mimeOf(fileExtension(uri)).startsWith(isFilm ? 'video' : 'image'),
  )?.uri;

export const systemCamera: SystemCamera | undefined = {
  takePhoto: takesPhotos
    ? (facing) => take({ mediaTypes: ['images'], quality: 1, cameraType: CameraType[facing] })
    : undefined,
  takeFilm: takesFilms
    ? (seconds) =>
        take({
          mediaTypes: ['videos'],
          videoMaxDuration: seconds,
          videoQuality: UIImagePickerControllerQualityType.High,
          videoExportPreset: VideoExportPreset.H264_1280x720,
          // Apple's camera leaves the sound as it is for filming: soft, and from the ear's speaker.
        }).finally(listenAgain)
    : undefined,
  lost: async (opened) => (await told()) ?? leftBehind(opened),
};
