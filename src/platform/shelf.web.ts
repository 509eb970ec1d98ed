/** A browser may bar its storage: that one takes nothing, like a full one. */
function openShelf(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  try {
    return window.localStorage;
  } catch (error) {
    const refuse = () => {
      throw error;
    };
    return { getItem: () => null, setItem: refuse, removeItem: () => undefined };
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
