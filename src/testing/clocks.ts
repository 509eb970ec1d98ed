import type { App } from '../app/App';
import { appInCloud } from './appInCloud';

/** The cloud's time when the clock that nobody sets showed 0; later with every moment that the device sleeps. */
let origin = 0;
export const cloudNow = (): number => origin + performance.now();

/** From now on time passes only where a test lets it. */
export function stopClocks(now: Date): void {
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask'] });
  origin = now.getTime() - performance.now();
}
/** Somebody puts the device's clock on, or back. */
export const setClock = (ms: number): void => void jest.setSystemTime(Date.now() + ms);
export function sleep(ms: number): void {
  origin += ms;
  setClock(ms);
}

/** Its cloud's clock goes right, whoever sets the device's. */
export function appOnDevice(): App {
  const { app, cloud } = appInCloud();
  const data = {
    get time() {
      return cloudNow();
    },
  };
  cloud.fail({ path: '/api/thirdparty/server/time', how: { result: 1, data } });
  return app;
}
