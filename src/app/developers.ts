import type { App } from './App';
import type { Route } from './routes';

const isTested = (): boolean =>
  typeof document !== 'undefined' && document.querySelector('meta[name="plumgrove-test"]') !== null;

/** In development, and in pages that say they are tested, the app can be reached from the browser's console. */
export function developerHandle(app: App): void {
  if (!__DEV__ && !isTested()) return;
  const open = (route: Route, params: object = {}) => app.state.navigator?.push(route, params);
  Object.assign(globalThis, { plumgrove: Object.assign(app, { open }) });
}
