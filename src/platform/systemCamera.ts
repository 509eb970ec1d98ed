import {
  getPendingResultAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  UIImagePickerControllerQualityType,
} from 'expo-image-picker';
import { device } from './device';
import type { SystemCamera, Taken } from './systemCamera.types';
import { openSystemWindow } from './systemWindow';

const { High, Low } = UIImagePickerControllerQualityType;

async function take(options: ImagePickerOptions): Promise<Taken> {
  try {
    const taken = await openSystemWindow('camera', () => launchCameraAsync(options));
    return { path: taken?.assets?.[0]?.uri };
  } catch (error) {
    return { isRefused: /permission/i.test(String(error)) };
  }
}

/** Android's makes no small films, which slow tablets need. */
const takesFilms = device.os === 'ios' || !device.isSlowTablet;

export const systemCamera: SystemCamera | undefined = {
  takePhoto: () => take({ mediaTypes: ['images'], quality: 1 }),
  takeFilm: takesFilms
    ? ({ seconds, isSmall }) =>
        take({ mediaTypes: ['videos'], videoMaxDuration: seconds, videoQuality: isSmall ? Low : High })
    : undefined,
  async lost() {
    const result = await getPendingResultAsync().catch(() => null);
    return { path: result && 'assets' in result ? result.assets?.[0]?.uri : undefined };
  },
};
