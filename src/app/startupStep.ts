import { device } from '../platform/device';
import type { App } from './App';
import { textOf } from './pack';

/** The place of each step on the progress bar, on Apple devices and on Android. */
const STEPS = {
  initNotification: [1, 1],
  dealWithAndroidPermission: [0, 2],
  setRegionLang: [2, 3],
  checkUpdate: [3, 4],
  getAsyncStorage: [5, 6],
  getSharedGroupPreferences: [6, 7],
  translateToken: [7, 8],
  getUser: [8, 9],
  setAsyncStorage: [9, 10],
} as const;
const mine = device.os === 'ios' ? 0 : 1;

/** Says on the progress bar what comes now, and resolves when that is drawn. */
export function startupStep(app: App, step: keyof typeof STEPS): Promise<void> {
  const startupStatus = textOf(app._langPack, app.state.language, step);
  const startupCount = app.state.startupDisplay ? STEPS[step][mine] : 0;
  return new Promise((drawn) => app.setState({ startupStatus, startupCount }, () => setTimeout(drawn, 0)));
}

/** The bar is gone for the rest of the run. */
export const startupIsOver = { startupStatus: '', startupCount: 0, startupTotal: 0, startupDisplay: false };
