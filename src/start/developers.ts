import type { UploadFileInfo, UploadReply, UploadSinks, UploadTarget } from '../api/upload';
import type { App } from '../app/App';
import type { Route } from '../app/routes';
import { restartRouting } from '../app/routing';
import { finalAlert } from '../grownUps/time/playTime';
import { takeLink } from '../links/incoming';
import { getLocalNotification } from '../links/messages/intake';
import type { PushMessage } from '../platform/push.types';

/** The app, with what no screen offers by itself. */
export type AppForDevelopers = App & {
  /** Opens any screen. */
  open: (route: Route, params?: object) => void;
  upload: (target: UploadTarget, file: UploadFileInfo, sinks?: UploadSinks) => Promise<UploadReply>;
  /** Lets the start decide anew who sees what. */
  restart: () => void;
  /** A link that arrives while the app runs. */
  takeLink: (url: string) => void;
  /** A push message that does. */
  receive: (message: PushMessage) => void;
  /** The word before the end of the play time. */
  warnOfEnd: () => Promise<void>;
};
const test = (): HTMLMetaElement | null =>
  typeof document === 'undefined' ? null : document.querySelector('meta[name="plumgrove-test"]');

/** A page under test may have a grown-up beside it, whom the home needn't ask first. */
const bringGrownUp = (app: App): unknown => app.subscribe(() => app.put({ isParentSeen: true }));

/** In development, and in pages that say they are tested, the app can be reached from the browser's console. */
export function developerHandle(app: App): void {
  if (!__DEV__ && !test()) return;
  if (test()?.content === 'with a grown-up') bringGrownUp(app);
  const tools: Omit<AppForDevelopers, keyof App> = {
    open: (route, params = {}) => app.state.navigator?.push(route as 'Router', params),
    upload: async (...what) => (await import('../api/upload')).uploadWithToken(app, ...what),
    restart: () => restartRouting(app),
    takeLink: (url) => void takeLink(app, url),
    receive: (message) => getLocalNotification(app, message),
    warnOfEnd: () => finalAlert(app),
  };
  Object.assign(globalThis, { plumgrove: Object.assign(app, tools) });
}
