import type { UploadFileInfo, UploadOutcome, UploadSinks, UploadTarget } from '../api/upload';
import type { App } from './App';
import type { Route } from './routes';

/** The app, with what no screen offers by itself. */
export type AppForDevelopers = App & {
  /** Opens any screen. */
  open: (route: Route, params?: object) => void;
  upload: (target: UploadTarget, file: UploadFileInfo, sinks?: UploadSinks) => Promise<UploadOutcome>;
};
const isTested = (): boolean =>
  typeof document !== 'undefined' && document.querySelector('meta[name="plumgrove-test"]') !== null;

/** In development, and in pages that say they are tested, the app can be reached from the browser's console. */
export function developerHandle(app: App): void {
  if (!__DEV__ && !isTested()) return;
  const tools: Omit<AppForDevelopers, keyof App> = {
    open: (route, params = {}) => app.state.navigator?.push(route, params),
    upload: async (...what) => (await import('../api/upload')).uploadWithToken(app, ...what),
  };
  Object.assign(globalThis, { plumgrove: Object.assign(app, tools) });
}
