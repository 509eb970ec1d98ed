import * as Linking from 'expo-linking';

export const apps = {
  /** False when nothing on the device takes the link. */
  open: (url: string): Promise<boolean> =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  /** Another app, by a link that was made for it: whether it has opened, or "unknown" where nobody tells. */
  call: (url: string): Promise<boolean | 'unknown'> => apps.open(url),
  openSettings: (): Promise<void> => Linking.openSettings().catch(() => undefined),
};
