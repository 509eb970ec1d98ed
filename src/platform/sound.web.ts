import { files } from './files';
import type { StartSound } from './sound.types';

/** Some browsers let an element play by itself only once a tap has started it. So the first tap starts these. */
const ready: HTMLAudioElement[] = [];
const SILENCE =
  'data:audio/wav;base64,UklGRiwAAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YQgAAACAgICAgICAgA==';

function unlock(): void {
  for (let count = 0; count < 3; count++) {
    const element = new Audio(SILENCE);
    element.play().catch(() => undefined);
    ready.push(element);
  }
}
window.addEventListener('click', unlock, { capture: true, once: true });

export const startSound: StartSound = (source, { onMove, onEnd, onError }) => {
  const element = ready.pop() ?? new Audio();
  const stopping = new AbortController();
  const { signal } = stopping;
  let address = '';

  element.addEventListener('timeupdate', () => element.currentTime > 0 && onMove(), { signal });
  element.addEventListener('ended', onEnd, { signal });
  const start = async () => {
    address = await files.source(String(source));
    if (signal.aborted) return URL.revokeObjectURL(address);
    element.src = address;
    await element.play();
  };
  // Also when the browser wants a tap first: nobody waits for a sound that doesn't come.
  start().catch(() => signal.aborted || onError());

  return () => {
    if (signal.aborted) return;
    stopping.abort();
    element.pause();
    URL.revokeObjectURL(address);
    ready.push(element);
  };
};
