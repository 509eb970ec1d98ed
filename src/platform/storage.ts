import { seal, unseal } from './seal';
import { shelf } from './shelf';

/** Whoever holds these may act as the family. */
const SECRETS = new Set(['getUser', 'zoaZariToken', 'zoaZariParentalPasscode']);

/** Text by key, kept on the device. A missing key reads null. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    const text = await shelf.getItem(key);
    return text && SECRETS.has(key) ? unseal(text) : text;
  },
  async setItem(key: string, text: string): Promise<void> {
    await shelf.setItem(key, text && SECRETS.has(key) ? await seal(text) : text);
  },
  removeItem: (key: string): Promise<void> => shelf.removeItem(key),
};
