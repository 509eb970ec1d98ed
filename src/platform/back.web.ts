import type { BackHandler } from './back.types';

const handlers: BackHandler[] = [];

/** How many entries of the history are the app's own, without the first. */
const spares = (): number => window.history.state?.spares ?? 0;
/**
 * A spare entry in the history takes the browser's back button; a used press puts it back. Each page needs one of its own:
 * browsers pass over those that it had before it was loaded anew.
 */
const arm = () => window.history.pushState({ spares: spares() + 1 }, '');
/** To the page before the app. */
export const leaveApp = (): void => window.history.go(-1 - spares());

function pressed() {
  for (const handler of [...handlers].reverse()) {
    if (handler()) return arm();
  }
  leaveApp();
}

export function onBack(handler: BackHandler): () => void {
  if (handlers.length === 0) {
    arm();
    window.addEventListener('popstate', pressed);
  }
  handlers.push(handler);
  return () => {
    const place = handlers.indexOf(handler);
    if (place >= 0) handlers.splice(place, 1);
    if (handlers.length === 0) window.removeEventListener('popstate', pressed);
  };
}

export const pressBack = (): void => window.history.back();
