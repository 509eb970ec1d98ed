import type { BackHandler } from './back.types';

const handlers: BackHandler[] = [];

/** A spare entry in the history takes the browser's back button; a used press puts it back. */
const arm = () => window.history.pushState({ plumgrove: 'back' }, '');

function pressed() {
  for (const handler of [...handlers].reverse()) {
    if (handler()) return arm();
  }
  window.history.back();
}

export function onBack(handler: BackHandler): () => void {
  if (handlers.length === 0) {
    if (window.history.state?.plumgrove !== 'back') arm();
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

/** To the page before this one, past the spare entry. */
export const leaveApp = (): void => window.history.go(-2);
