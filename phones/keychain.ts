interface Item {
  value: string;
  terms: number;
}
/** By the numbers of `expo-secure-store`. */
const AFTER_FIRST_UNLOCK = 0;
export const WHEN_UNLOCKED = 5;

export type Keychain = ReturnType<typeof createKeychain>;
/** Where an iPhone keeps secrets. An item that is written again keeps the terms of its first time. */
export function createKeychain() {
  const items = new Map<string, Item>();
  const open = (terms: number): void => {
    if (keychain.isLocked && terms !== AFTER_FIRST_UNLOCK)
      throw new Error('User interaction is not allowed.');
  };
  const keychain = {
    items,
    isLocked: false,
    module: {
      AFTER_FIRST_UNLOCK,
      WHEN_UNLOCKED,
      async getValueWithKeyAsync(name: string): Promise<string | null> {
        const item = items.get(name);
        if (item) open(item.terms);
        return item?.value ?? null;
      },
      async setValueWithKeyAsync(value: string, name: string, { keychainAccessible = WHEN_UNLOCKED }) {
        const terms = items.get(name)?.terms ?? keychainAccessible;
        open(terms);
        items.set(name, { value, terms });
      },
    },
  };
  return keychain;
}
