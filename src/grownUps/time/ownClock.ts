import { fetchCloudTime } from '../../api/ask';
import type { App } from '../../app/App';
import { pause } from '../../app/pause';
import { waits } from '../../app/waits';

/** Goes on by itself from the time that it was last set to, whatever becomes of the device's clock. */
export interface OwnClock {
  now(): number;
  set(time: number): void;
}
export function createOwnClock(): OwnClock {
  let origin = 0;
  return {
    now: () => origin + performance.now(),
    set: (time) => {
      origin = time - performance.now();
    },
  };
}

/** The time by the cloud's clock; nothing where it doesn't say so soon. */
export const askCloudTime = (app: App, told = fetchCloudTime(app)): Promise<number | undefined> =>
  Promise.race([told, pause(waits.cloudTells).then(() => undefined)]);
