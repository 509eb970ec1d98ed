import { storage } from './storage';

/**
 * The store that apps of one maker share on a device. Without a module for it in the app's shell the records stay
 * with this app: what it writes can be read back, and a record of another app is never found.
 */
export const sharedGroup = {
  get: async (key: string, group: string): Promise<unknown> => {
    const text = await storage.getItem(`${group}/${key}`);
    return text === null ? null : JSON.parse(text);
  },
  set: (key: string, value: unknown, group: string): Promise<void> =>
    storage.replaceItem(`${group}/${key}`, JSON.stringify(value)),
};
