import { useEffect, useSyncExternalStore } from 'react';

/** A value that one place shows and any other may change. */
export interface Store<T> {
  get(): T;
  set(value: T): void;
  subscribe(changed: () => void): () => void;
}
export function createStore<T>(initial: T): Store<T> {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      for (const tell of [...listeners]) tell();
    },
    subscribe(changed) {
      listeners.add(changed);
      return () => listeners.delete(changed);
    },
  };
}
export const useStore = <T>(store: Pick<Store<T>, 'get' | 'subscribe'>): T =>
  useSyncExternalStore(store.subscribe, store.get, store.get);

/** For what lies over the whole app: it goes with the app's window, and whoever has asked there waits no longer. */
export function useUntilClosed<T>(store: Store<T>, nothing: T): T {
  useEffect(() => () => store.set(nothing), [store, nothing]);
  return useStore(store);
}
