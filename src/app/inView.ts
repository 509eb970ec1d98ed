import type { App } from './App';

/** A screen, as far as it can be seen. */
export interface Shown {
  app: App;
  isOnTop(): boolean;
}

/**
 * Tells whenever a screen comes into view again: from under another one, with the app, or with the network. Returns how
 * to end it.
 */
export function onComingBack({ app, isOnTop }: Shown, does: () => void): () => void {
  let isThere = true;
  return app.subscribe(() => {
    const { appState, isNetworkConnected } = app.state;
    const wasThere = isThere;
    isThere = isOnTop() && appState !== 'background' && isNetworkConnected;
    if (isThere && !wasThere) does();
  });
}
