import * as Linking from 'expo-linking';
import { openSystemWindow } from './systemWindow';

export const links = {
  atLaunch: (): Promise<string | null> => Linking.getInitialURL(),
  onLink: (take: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => take(url));
    return () => subscription.remove();
  },
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false),
  /** False when nothing on the device takes the link. */
  open: (url: string): Promise<boolean> =>
    openSystemWindow(url, () => Linking.openURL(url)).then(
      () => true,
      () => false,
    ),
  /** Another app: whether it has opened, or "unknown" where nobody tells. */
  openApp: (url: string): Promise<boolean | 'unknown'> => links.open(url),
  openAppSettings: (): Promise<void> => Linking.openSettings().catch(() => undefined),
};
