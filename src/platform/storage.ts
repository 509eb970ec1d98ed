import { seal, unseal } from './seal';
import { shelf } from './shelf';

/** Whoever holds these may act as the family. */
const SECRETS = new Set(['getUser', 'zoaZariToken', 'zoaZariParentalPasscode']);

/** What a full device doesn't take holds until the app ends. */
const held = new Map<string, string>();

/** Text by key, kept on the device. A missing key reads null; writing never fails. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    const text = held.get(key) ?? (await shelf.getItem(key));
    return text && SECRETS.has(key) && !held.has(key) ? unseal(text) : text;
  },
  async setItem(key: string, text: string): Promise<void> {
    try {
      await shelf.setItem(key, text && SECRETS.has(key) ? await seal(text) : text);
      held.delete(key);
    } catch {
      held.set(key, text);
      // Else the family before would be signed in again the next time.
      if (SECRETS.has(key)) await shelf.removeItem(key).catch(() => undefined);
    }
  },
  async removeItem(key: string): Promise<void> {
    held.delete(key);
    await shelf.removeItem(key);
  },
  watch: shelf.watch,
};
