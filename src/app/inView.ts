import type { Screen } from './Screen';

/**
 * Tells whenever a screen comes into view again: from under another one, with the app, or with the network. Returns how
 * to end it.
 */
export function onComingBack(
  { app, isOnTop }: Pick<Screen, 'app' | 'isOnTop'>,
  does: () => void,
): () => void {
  let isThere = true;
  return app.subscribe(() => {
    const { appState, isNetworkConnected } = app.state;
    const wasThere = isThere;
    isThere = isOnTop() && appState !== 'background' && isNetworkConnected;
    if (isThere && !wasThere) does();
  });
}
