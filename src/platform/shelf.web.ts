/** A browser may bar its storage: then texts last as long as the page. */
function openShelf(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  try {
    return window.localStorage;
  } catch {
    const texts = new Map<string, string>();
    return {
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, text) => void texts.set(key, text),
      removeItem: (key) => void texts.delete(key),
    };
  }
}
const opened = openShelf();

/** A full one refuses what is new. */
export const shelf = {
  getItem: async (key: string) => opened.getItem(key),
  setItem: async (key: string, text: string) => opened.setItem(key, text),
  removeItem: async (key: string) => opened.removeItem(key),
  /** Tells when another window has written there. */
  watch(key: string, changed: () => void): void {
    window.addEventListener('storage', (event) => event.key === key && changed());
  },
};
