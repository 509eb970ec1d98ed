type Listener = (level: number) => void;

const listeners = new Set<Listener>();
let level = 1;

/**
 * How loud films and songs are, up to 1. An app may not turn the device's own volume, so this is a level that all players
 * share; the keys of the device work on top of it. Silence is none of it: that belongs to the film it was chosen for.
 */
export const volume = {
  get: (): number => level,
  set(next: number): void {
    level = next;
    for (const tell of listeners) tell(next);
  },
  onChange(tell: Listener): () => void {
    listeners.add(tell);
    return () => listeners.delete(tell);
  },
};
