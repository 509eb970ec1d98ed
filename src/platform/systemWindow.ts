import { device } from './device';
import { inTurnHere } from './queue';

/** In milliseconds: so long a window may take to come, and the app can still be tapped. */
const COMES = 1000;
/** Apple's library, camera and web page tell what came of them before they have faded away. */
const GOES = device.os === 'ios' ? 600 : 0;

const pause = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

const wanted = new Set<string>();
/** Ends the wait for the one that is open. */
let isGone: (() => void) | undefined;

/**
 * Opens one of the system's own windows: a camera, the library, a page, a sheet to share with. Where another is still
 * there, coming or going, iOS shows none and says nothing: so each waits until the last has gone. Gives nothing for what
 * is on its way already, since that was a double tap.
 */
export async function openSystemWindow<Told>(
  what: string,
  open: () => Promise<Told>,
): Promise<Told | undefined> {
  if (wanted.has(what)) return undefined;
  wanted.add(what);
  return new Promise<Told>((tell) => {
    void inTurnHere('system window', async () => {
      const told = Promise.resolve().then(open);
      tell(told);
      const openedAt = Date.now();
      const isSeenAgain = new Promise<void>((done) => {
        isGone = () => Math.abs(Date.now() - openedAt) > COMES && done();
      });
      await Promise.race([told.catch(() => undefined), isSeenAgain]);
      wanted.delete(what);
      await pause(GOES);
    });
  });
}

/** Somebody taps the app: no window lies over it any more. Some go without a word. */
export const appIsTapped = (): void => isGone?.();
