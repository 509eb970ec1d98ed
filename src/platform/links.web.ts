const isPage = (url: string): boolean => /^(https?|mailto|tel):/i.test(url);

/** A page has no scheme of its own: links reach it as the address it was opened with. */
export const links = {
  atLaunch: async (): Promise<string | null> => window.location.href,
  onLink: (_take: (url: string) => void) => () => undefined,
  canOpen: async (url: string) => isPage(url),
  open: async (url: string) => isPage(url) && window.open(url, '_blank', 'noopener') !== undefined,
  /** The browser asks its user, and keeps to itself what comes of it. Only for links that the app has written itself. */
  openApp: async (url: string): Promise<boolean | 'unknown'> => {
    window.location.assign(url);
    return 'unknown';
  },
  openAppSettings: async () => undefined,
};
