import { files } from './files';
import { giveBack } from './files.web';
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
/** How often a sound is asked whether it still loads, and how long nothing may have come of one that does. */
const LOOK = 1000;
const LONGEST_STILLNESS = 20_000;

window.addEventListener('click', unlock, { capture: true, once: true });

export const startSound: StartSound = (source, { onMove, onLoad, onEnd, onError }) => {
  const element = ready.pop() ?? new Audio();
  const stopping = new AbortController();
  const { signal } = stopping;
  const path = String(source);
  let address = path;

  element.addEventListener('timeupdate', () => element.currentTime > 0 && onMove(), { signal });
  element.addEventListener('ended', onEnd, { signal });
  let cameAt = performance.now();
  const come = () => {
    cameAt = performance.now();
  };
  element.addEventListener('progress', come, { signal });
  const look = () => {
    const isLoading = element.networkState === element.NETWORK_LOADING;
    const isStill = performance.now() - cameAt > LONGEST_STILLNESS;
    if (isLoading && element.readyState < element.HAVE_FUTURE_DATA && !isStill) onLoad?.();
  };
  const looking = onLoad && setInterval(look, LOOK);
  const start = async () => {
    address = await files.source(path);
    if (signal.aborted) return giveBack(address, path);
    element.src = address;
    await play();
  };
  const play = async () => document.hidden || element.play();
  // Also when the browser wants a tap first: nobody waits for a sound that doesn't come.
  const fail = () => signal.aborted || onError();
  start().catch(fail);
  // Out of sight the app is silent.
  const follow = () => (document.hidden ? element.pause() : element.src && play().catch(fail));
  document.addEventListener('visibilitychange', follow, { signal });

  return () => {
    if (signal.aborted) return;
    stopping.abort();
    clearInterval(looking);
    element.pause();
    // Else it would still ask for a file that is given back here.
    element.removeAttribute('src');
    element.load();
    giveBack(address, path);
    ready.push(element);
  };
};
