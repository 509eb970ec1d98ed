import type { App } from './App';

/** A screen, as far as it can be seen. */
export interface Shown {
  app: App;
  isOnTop(): boolean;
}

/** Somebody may be looking at it, and what is asked for can come. */
export const isInView = ({ app, isOnTop }: Shown): boolean =>
  isOnTop() && app.state.appState !== 'background' && app.state.isNetworkConnected;

/**
 * Tells whenever a screen comes into view again: from under another one, with the app, or with the network. Returns how
 * to end it.
 */
export function onComingBack(screen: Shown, does: () => void): () => void {
  let isThere = true;
  return screen.app.subscribe(() => {
    const wasThere = isThere;
    isThere = isInView(screen);
    if (isThere && !wasThere) does();
  });
}

/** Tells a screen in view that there is a network again; one that was covered meanwhile hears it when it comes back. */
export function onNetworkBack({ app, isOnTop }: Shown, does: () => void): () => void {
  let isMissing = !app.state.isNetworkConnected;
  return app.subscribe(() => {
    if (!app.state.isNetworkConnected) isMissing = true;
    else if (isMissing && isOnTop()) {
      isMissing = false;
      does();
    }
  });
}
