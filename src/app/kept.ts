import { backup } from '../platform/backup';
import { storage } from '../platform/storage';
import { inTurn } from '../platform/turns';
import { createStore, type Store } from '../ui/store';

type Edit<T> = (before: T) => T;
export interface Kept<T> extends Omit<Store<T>, 'set'> {
  /** What the device keeps by now. */
  read(): Promise<T>;
  /** Shows at once; on the device it changes what stands there by then, for other windows write there as well. */
  change(edit: Edit<T>): Promise<void>;
  /** Whether the last change stands on the device; a full one takes none. */
  isWritten(): boolean;
}

/**
 * A value that outlives the app, under that key of the device's storage. `listsFiles`: it goes along to a new phone, as
 * they do.
 */
export function createKept<T>(
  key: string,
  empty: T,
  revive: Edit<T> = (stored) => stored,
  listsFiles = false,
): Kept<T> {
  const store = createStore(empty);
  /** They show already. */
  let unwritten: Edit<T>[] = [];
  let isWatched = false;

  const withUnwritten = (stored: T): T => unwritten.reduce((before, edit) => edit(before), stored);
  const show = (stored: T): void => {
    const value = withUnwritten(stored);
    if (JSON.stringify(value) !== JSON.stringify(store.get())) store.set(value);
  };
  async function stored(): Promise<T> {
    const text = (await storage.getItem(key)) ?? (listsFiles ? await backup.read(key) : null);
    try {
      return text ? revive(JSON.parse(text) ?? empty) : empty;
    } catch {
      return empty;
    }
  }
  async function read(): Promise<T> {
    if (!isWatched) storage.watch(key, () => void read());
    isWatched = true;
    await inTurn(key, async () => show(await stored())).catch(() => undefined);
    return store.get();
  }
  async function write(): Promise<void> {
    const edits = [...unwritten];
    if (!edits.length) return;
    const value = withUnwritten(await stored());
    const text = JSON.stringify(value);
    await storage.setItem(key, text);
    if (listsFiles) await backup.write(key, text);
    unwritten = unwritten.filter((edit) => !edits.includes(edit));
    show(value);
  }
  return {
    get: store.get,
    subscribe: store.subscribe,
    read,
    isWritten: () => storage.isKept(key),
    change(edit) {
      unwritten.push(edit);
      store.set(edit(store.get()));
      return inTurn(key, write).catch(() => undefined);
    },
  };
}
