import { createStore } from '../ui/store';
import { isUnwanted, onParcels, type Parcel } from './parcels';

/** Those for which somebody waits, by their paths. */
const awaited = createStore<ReadonlySet<string>>(new Set());
export const isAwaited = ({ path }: Parcel): boolean => awaited.get().has(path);
export const awaitParcel = ({ path }: Parcel): void => awaited.set(new Set(awaited.get()).add(path));
export const leaveParcel = ({ path }: Pick<Parcel, 'path'>): void =>
  awaited.set(new Set([...awaited.get()].filter((one) => one !== path)));

interface Place {
  size: number;
}
/** All that could go now or is going, as they came. */
const line = createStore<readonly Place[]>([]);

/**
 * Sends one at a time, the smallest first: what a slow network has begun it loses when the app ends, and a photo is there
 * long before a film. A smaller one goes beside a larger that is on its way, and what somebody waits for waits for none.
 */
export async function inLine<T>(parcel: Parcel, size: number, send: () => Promise<T>): Promise<T> {
  const place = { size };
  line.set([...line.get(), place]);
  const isNext = () => [...line.get()].sort((one, other) => one.size - other.size)[0] === place;
  await new Promise<void>((go) => {
    const look = () => {
      if (!isNext() && !isAwaited(parcel) && !isUnwanted(parcel)) return;
      for (const end of endings) end();
      go();
    };
    const endings = [line.subscribe(look), awaited.subscribe(look), onParcels(look)];
    look();
  });
  return send().finally(() => line.set(line.get().filter((one) => one !== place)));
}
