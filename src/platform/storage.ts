import { inTurnHere } from './queue';
import { isSealed, seal, unseal } from './seal';
import { shelf } from './shelf';

/** Whoever holds these may act as the family. */
const SECRETS = new Set(['getUser', 'zoaZariToken', 'zoaZariParentalPasscode', 'zoaZariInfo']);
/** What other apps may see lies in a folder of its own. */
const isSecret = (key: string): boolean => SECRETS.has(key.replace(/.*\//, ''));

const write = async (key: string, text: string): Promise<void> =>
  shelf.setItem(key, text && isSecret(key) ? await seal(text) : text);

/** What a full device doesn't take holds until the app ends; the next time it is again as it was before. */
const held = new Map<string, string>();
/** Sealing takes a moment, in which nothing newer may come first. */
const atKey = <T>(key: string, work: () => Promise<T>): Promise<T> => inTurnHere(`kept as ${key}`, work);

const put = (key: string, text: string, mayComeBack: boolean): Promise<void> =>
  atKey(key, async () => {
    try {
      await write(key, text);
      held.delete(key);
    } catch {
      held.set(key, text);
      if (!mayComeBack) await shelf.removeItem(key).catch(() => undefined);
    }
  });

/** Text by key, kept on the device. A missing key reads null; writing never fails. */
export const storage = {
  getItem: (key: string): Promise<string | null> =>
    atKey(key, async () => {
      const text = held.get(key) ?? (await shelf.getItem(key));
      if (!text || !isSecret(key) || held.has(key)) return text;
      // Earlier versions have left some of it in the clear.
      if (!isSealed(text)) await write(key, text).catch(() => undefined);
      return unseal(text);
    }),
  /** An empty text takes away what was there. */
  setItem: (key: string, text: string): Promise<void> => put(key, text, text !== ''),
  /** In place of what belonged to somebody else, and never comes back. */
  replaceItem: (key: string, text: string): Promise<void> => put(key, text, false),
  removeItem: (key: string): Promise<void> =>
    atKey(key, () => {
      held.delete(key);
      return shelf.removeItem(key);
    }),
  /** Whether the device has taken what was written last; else it is gone the next time. */
  isKept: (key: string): boolean => !held.has(key),
  watch: shelf.watch,
};
