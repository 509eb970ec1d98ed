/** Only some browsers tell. */
interface Connection {
  type?: string;
}
/** What is loaded now may cost the family something. */
export const isOnMobileData = async (): Promise<boolean> =>
  (navigator as { connection?: Connection }).connection?.type === 'cellular';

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
