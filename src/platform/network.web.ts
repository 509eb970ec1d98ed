export function onNetworkChange(tell: (connected: boolean) => void): () => void {
  const report = () => tell(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
