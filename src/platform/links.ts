import * as Linking from 'expo-linking';

/** The links that lead into the app. */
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
  /** Whether another app would take such a link. */
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false),
};
