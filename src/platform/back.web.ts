import { addBackHandler, type BackHandler, handleBack, hasBackHandlers } from './backHandlers';

/** How many entries of the history are the app's own, without the first. */
const spares = (): number => window.history.state?.spares ?? 0;
/**
 * A spare entry in the history takes the browser's back button; a used press puts it back. Each page needs one of its own:
 * browsers pass over those that it had before it was loaded anew.
 */
const arm = () => window.history.pushState({ spares: spares() + 1 }, '');
/** To the page before the app. A tab that has none stays: from the next touch on the button is the app's again. */
export function leaveApp(): void {
  window.history.go(-1 - spares());
  window.addEventListener('pointerdown', arm, { once: true });
}

const pressed = () => (handleBack() ? arm() : leaveApp());

export function onBack(handler: BackHandler): () => void {
  if (!hasBackHandlers()) {
    arm();
    window.addEventListener('popstate', pressed);
  }
  const remove = addBackHandler(handler);
  return () => {
    remove();
    if (!hasBackHandlers()) window.removeEventListener('popstate', pressed);
  };
}

export const pressBack = (): void => window.history.back();
