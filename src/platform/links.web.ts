const isPage = (url: string): boolean => /^(https?|mailto|tel):/i.test(url);

/** A page has no scheme of its own: links reach it as the address it was opened with. */
export const links = {
  atLaunch: async (): Promise<string | null> => window.location.href,
  onLink: (_take: (url: string) => void) => () => undefined,
  canOpen: async (url: string) => isPage(url),
  open: async (url: string) => isPage(url) && window.open(url, '_blank', 'noopener') !== undefined,
  openAppSettings: async () => undefined,
};
