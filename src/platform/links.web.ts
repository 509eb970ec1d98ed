/** A page has no scheme of its own: links reach it as the address it was opened with. */
export const links = {
  atLaunch: async (): Promise<string | null> => window.location.href,
  onLink: (_take: (url: string) => void) => () => undefined,
  /** Browsers keep to themselves what other apps there are. */
  canOpen: async (_url: string) => false,
};
