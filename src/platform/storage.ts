import { isSealed, seal, unseal } from './seal';
import { shelf } from './shelf';

/** Whoever holds these may act as the family. */
const SECRETS = new Set(['getUser', 'zoaZariToken', 'zoaZariParentalPasscode', 'zoaZariInfo']);
/** What other apps may see lies in a folder of its own. */
const isSecret = (key: string): boolean => SECRETS.has(key.replace(/.*\//, ''));

/** What a full device doesn't take holds until the app ends. */
const held = new Map<string, string>();
/** Whatever is written now is sealed, and newer than what an earlier version has left. */
const written = new Set<string>();

/** Earlier versions have left some of it in the clear. */
async function sealAnew(key: string, text: string): Promise<void> {
  const sealed = await seal(text);
  if (!written.has(key)) await shelf.setItem(key, sealed);
}

/** Text by key, kept on the device. A missing key reads null; writing never fails. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    const text = held.get(key) ?? (await shelf.getItem(key));
    if (!text || !isSecret(key) || held.has(key)) return text;
    if (!isSealed(text)) await sealAnew(key, text).catch(() => undefined);
    return unseal(text);
  },
  async setItem(key: string, text: string): Promise<void> {
    written.add(key);
    try {
      await shelf.setItem(key, text && isSecret(key) ? await seal(text) : text);
      held.delete(key);
    } catch {
      held.set(key, text);
      // Else the family before would be signed in again the next time.
      if (isSecret(key)) await shelf.removeItem(key).catch(() => undefined);
    }
  },
  async removeItem(key: string): Promise<void> {
    written.add(key);
    held.delete(key);
    await shelf.removeItem(key);
  },
  /** Whether the device has taken what was written last; else it is gone the next time. */
  isKept: (key: string): boolean => !held.has(key),
  watch: shelf.watch,
};
