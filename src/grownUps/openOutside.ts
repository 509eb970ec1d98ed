import type { App } from '../app/App';
import { browse } from '../platform/browser';
import { withGrownUp } from './gate';

/** Opens a page of the web beside the app. */
export const openOutside = (app: App, url: string): void =>
  withGrownUp(app, 'OPENLINK', () => void browse(url));
