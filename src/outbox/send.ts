import type { App } from '../app/App';
import { tellChange } from '../app/standing';
import { waits } from '../app/waits';
import { arrivals, deliver, deliveryOf } from './deliver';
import { outcomes } from './outcomes';
import { handedIn, loadParcels, onceBrought, onParcels } from './parcels';
import { areLogsWaiting, loadLogs, onLogs, sendReadLogs } from './readLogs';

interface Waiting {
  name: string;
  /** Tries once. Where it waits on, it rests for so many milliseconds at least. */
  send: () => Promise<number | undefined>;
}
/** All that the member has left behind. */
const waitingIn = (app: App): Waiting[] => [
  ...(areLogsWaiting(app) ? [{ name: 'logs', send: () => sendReadLogs(app).then(() => undefined) }] : []),
  ...handedIn(app).map((parcel) => ({
    name: parcel.path,
    // What is on its way already, for whomever, isn't sent once more right after.
    send: async () => outcomes[await (deliveryOf(parcel) ?? deliver(app, parcel))].rests,
  })),
];

/**
 * Sends whatever waits. Each has rests of its own, which grow for as long as it doesn't get through: none waits for
 * another. Returns how to end it.
 */
function keepSending(app: App): () => void {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  const endings: (() => void)[] = [];
  let isOver = false;
  const find = (name: string) => waitingIn(app).find((one) => one.name === name);
  const sendAfter = (ms: number, name: string, before = 0): void => {
    const send = async () => {
      const least = await find(name)
        ?.send()
        .catch(() => undefined);
      const rest = Math.min(Math.max(2 * before, least ?? waits.outboxRests), waits.outboxRestsMost);
      timers.delete(name);
      if (!isOver && find(name)) sendAfter(rest, name, rest);
    };
    timers.set(name, setTimeout(send, ms));
  };
  const look = (ms: number): void => {
    for (const { name } of waitingIn(app)) if (!timers.has(name)) sendAfter(ms, name);
  };
  void Promise.all([loadParcels(), loadLogs()]).then(() => {
    if (isOver) return;
    look(waits.outboxBegins);
    // Whoever has just made something sends it at first.
    endings.push(...[onParcels, onLogs].map((on) => on(() => look(waits.outboxRests))));
  });
  return () => {
    isOver = true;
    for (const end of endings) end();
    for (const timer of timers.values()) clearTimeout(timer);
  };
}

/** Sends by itself what waits, as soon as somebody is signed in, has a network and looks. Returns how to end it. */
export function startSending(app: App): () => void {
  let reach = '';
  let isAway = false;
  let end = (): void => undefined;
  const look = (): void => {
    const { isNetworkConnected, asyncStorage, appState } = app.state;
    const now = isNetworkConnected ? (asyncStorage.familyToken ?? '') : '';
    const isBack = isAway && appState !== 'background';
    isAway = appState === 'background';
    if (now === reach && !isBack) return;
    reach = now;
    end();
    end = now ? keepSending(app) : () => undefined;
  };
  const leave = app.subscribe(look);
  const forget = onceBrought((parcel) => {
    arrivals.set(parcel);
    tellChange('lessons');
  });
  // The cards say what waits, also without a network.
  void loadParcels();
  look();
  return () => {
    leave();
    forget();
    end();
  };
}
