import type { App } from '../app/App';

/** What waits to be sent belongs to a member of the family. */
export interface Owned {
  whose: string;
}
export type Sender = Pick<App, 'state'>;
export const ownerIn = ({ state }: Sender): string => String(state.asyncStorage.id ?? '');
export const isMine =
  (sender: Sender) =>
  ({ whose }: Owned): boolean =>
    whose === ownerIn(sender);

/** Whoever is signed in now, also when another member takes over meanwhile. */
export const inTheNameOf = ({ state }: App): Sender => ({ state: { ...state } });
