import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { device } from '../device';
import { isWebAddress } from '../fileTypes';
import { openSystemWindow } from '../systemWindow';
import { apps } from './apps';

/** Opens a page beside the app: on Apple devices in a window over it, else in the user's browser. */
export async function browse(url: string): Promise<boolean> {
  if (!isWebAddress(url)) return false;
  try {
    if (device.os !== 'ios') throw new Error('no window');
    const page = await openSystemWindow(url, () =>
      openBrowserAsync(url, {
        presentationStyle: WebBrowserPresentationStyle.OVER_FULL_SCREEN,
        dismissButtonStyle: 'cancel',
      }),
    );
    // One that never came keeps all later ones away.
    if (page?.type === 'locked') throw new Error('no window');
    return true;
  } catch {
    return apps.open(url);
  }
}
