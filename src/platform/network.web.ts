/** A cloud on the developer's own machine needs no network. */
const isReached = async (): Promise<boolean> =>
  __DEV__ &&
  (await fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  ));

export function onNetworkChange(tell: (connected: boolean) => void): () => void {
  const report = () => {
    tell(navigator.onLine);
    // The browser's word is told first. In development a server that answers nevertheless corrects
    // it with a second call, unless the browser has come online meanwhile and that was already
    // reported.
    if (__DEV__ && !navigator.onLine)
      void isReached().then((isThere) => isThere && !navigator.onLine && tell(true));
  };
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
