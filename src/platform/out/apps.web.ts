const isPage = (url: string): boolean => /^(https?|mailto|tel):/i.test(url);

export const apps = {
  open: async (url: string) => isPage(url) && window.open(url, '_blank', 'noopener') !== undefined,
  /** The browser asks its user, and keeps to itself what comes of it. Only for links that the app has written itself. */
  call: async (url: string): Promise<boolean | 'unknown'> => {
    window.location.assign(url);
    return 'unknown';
  },
  openSettings: async () => undefined,
};
