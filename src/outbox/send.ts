import type { App } from '../app/App';
import { tellChange } from '../app/standing';
import { waits } from '../app/waits';
import { createStore } from '../ui/store';
import { deliver } from './deliver';
import { handedIn, loadParcels, onceGone, type Parcel } from './parcels';
import { sendReadLogs } from './readLogs';

/** The last one that has arrived by itself, or from another window: whoever shows its task looks again. */
export const arrivals = createStore<Parcel | undefined>(undefined);

/** Sends all that the member has left behind. True when nothing is left to try. */
async function sendAll(app: App): Promise<boolean> {
  let { isAllSent } = await sendReadLogs(app);
  await loadParcels();
  for (const parcel of handedIn(app)) {
    const outcome = await deliver(app, parcel);
    if (outcome === 'done') arrivals.set(parcel);
    else isAllSent = false;
  }
  return isAllSent;
}

/** Sends by itself what waits, as soon as somebody is signed in and has a network. Returns how to end it. */
export function startSending(app: App): () => void {
  let reach = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = (): void => {
    clearTimeout(timer);
    timer = undefined;
  };
  /** One round after the other; the rests between them grow while something doesn't get through. */
  const begin = (pause: number, rest: number = waits.outboxRests): void => {
    const mine = setTimeout(async () => {
      const isDone = await sendAll(app).catch(() => false);
      if (mine === timer) begin(rest, isDone ? waits.outboxRests : Math.min(2 * rest, waits.outboxRestsMost));
    }, pause);
    timer = mine;
  };
  const look = (): void => {
    const { isNetworkConnected, asyncStorage } = app.state;
    const now = isNetworkConnected ? (asyncStorage.familyToken ?? '') : '';
    if (now === reach) return;
    reach = now;
    stop();
    if (now) begin(waits.outboxBegins);
  };
  const leave = app.subscribe(look);
  const forget = onceGone((parcel) => {
    arrivals.set(parcel);
    tellChange('lessons');
  });
  // The cards say what waits, also without a network.
  void loadParcels();
  look();
  return () => {
    leave();
    forget();
    stop();
  };
}
