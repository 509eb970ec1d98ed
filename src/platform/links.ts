import * as Linking from 'expo-linking';

export const links = {
  /** The link that has opened the app, once. */
  async atLaunch(): Promise<string | null> {
    const url = Linking.getLinkingURL();
    Linking.clearInitialURL();
    return url;
  },
  onLink: (take: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // It counts as the one at the launch from now on.
      Linking.clearInitialURL();
      take(url);
    });
    return () => subscription.remove();
  },
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false),
  /** False when nothing on the device takes the link. */
  open: (url: string): Promise<boolean> =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  /** Another app: whether it has opened, or "unknown" where nobody tells. */
  openApp: (url: string): Promise<boolean | 'unknown'> => links.open(url),
  openAppSettings: (): Promise<void> => Linking.openSettings().catch(() => undefined),
};
