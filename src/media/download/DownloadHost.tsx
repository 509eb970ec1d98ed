/*
 * Lays a ring over the app while a file is fetched, and lets the person leave it. The fetch puts
 * its percent and a way out into one shared store, the host component draws whatever is in there,
 * and the store is emptied again when the fetch ends or is left.
 */
import { BackPress } from '../../ui/BackPress';
import { goOn } from '../../ui/goingOn';
import { later } from '../../ui/later';
import { createStore, useUntilClosed } from '../../ui/store';
import { fetchLatest, inPercent } from './storedFiles';

interface Shown {
  percent: number;
  leave: () => void;
}
const shown = createStore<Shown | undefined>(undefined);
const DownloadRing = later(() => import('./DownloadRing').then((file) => file.DownloadRing));

/** Fetches a file while the ring lies over the app. Says where the file is; nothing when that fails, or was left. */
export const fetchUnderRing = (address: string): Promise<string | undefined> =>
  new Promise((done) => {
    let isWanted = true;
    const end = (path?: string) => {
      // After `leave` the fetch still settles and comes here a second time. The flag keeps that
      // late call from clearing the ring of a newer fetch.
      if (isWanted) shown.set(undefined);
      isWanted = false;
      done(path);
    };
    const leave = () => {
      goOn();
      end();
    };
    const tell = (percent: number) => isWanted && shown.set({ percent, leave });
    // Fills the store before anything has loaded, so `isFetching` is true from this moment on.
    tell(0);
    void fetchLatest(address, { onProgress: inPercent(tell), isWanted: () => isWanted }).then(end);
  });
export const isFetching = (): boolean => shown.get() !== undefined;

export function DownloadHost() {
  const now = useUntilClosed(shown, undefined);
  return (
    now && (
      <>
        <BackPress does={now.leave} />
        <DownloadRing percent={now.percent} onLeave={now.leave} />
      </>
    )
  );
}
