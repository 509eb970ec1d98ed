import type { Caller } from '../api/ask';
import type { App } from '../app/App';

/** What waits to be sent belongs to a member of the family. */
export interface Owned {
  whose: string;
}
export const ownerIn = ({ state }: App): string => String(state.asyncStorage.id ?? '');
export const isMine =
  (app: App) =>
  ({ whose }: Owned): boolean =>
    whose === ownerIn(app);

/** Whoever is signed in now, also when another member takes over meanwhile. */
export const inTheNameOf = ({ state }: App): Caller => ({ state: { ...state } });
