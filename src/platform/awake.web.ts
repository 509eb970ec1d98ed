/** Browsers leave the display on for films, but not for who records; some don't let a page ask for it. */
export function stayAwake(): () => void {
  const wish = navigator.wakeLock?.request('screen').catch(() => undefined);
  return () => void wish?.then((lock) => lock?.release());
}
