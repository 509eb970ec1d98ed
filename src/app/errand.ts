import type { Reply } from '../api/ask';
import { onGoingOn, stillThere } from '../ui/goingOn';
import type { App } from './App';
import { beginBusy, followPlace, whileBusy } from './busy';
import { ofApp } from './ofApp';
import { screenInView } from './screenInView';

/** Whether whoever is signed in now is still there when it is asked. */
export function sameMember({ state }: App): () => boolean {
  const { familyToken } = state.asyncStorage;
  return () => state.asyncStorage.familyToken === familyToken;
}
/** What the cloud answers to whoever is signed in; nothing when the device has changed hands meanwhile. */
export async function whileSignedIn<T>(app: App, request: Promise<Reply<T>>): Promise<Reply<T> | undefined> {
  const isSame = sameMember(app);
  const reply = await whileBusy(app, request);
  return isSame() ? reply : undefined;
}

/** The same as `sameMember`, and whether the screen of now is still in view, and nobody has begun anything else there. */
export function samePlace(app: App): () => boolean {
  const place = screenInView(app);
  const isSameMember = sameMember(app);
  const isStillThere = stillThere();
  return () => screenInView(app) === place && isStillThere() && isSameMember();
}

const errandsOf = ofApp(() => new Set<() => void>());
/** Another screen is in view. */
export function endErrands(app: App): void {
  for (const look of [...errandsOf(app)]) look();
  followPlace(app);
}

/**
 * Fetches what somebody has asked for, under the busy sign. It ends where it was asked for: nothing comes back once
 * another screen is in view, a dialog or a menu has opened, something else was tapped, or another member signed in.
 */
export function errand<T>(app: App, work: Promise<T> | (() => Promise<T>)): Promise<T | undefined> {
  const errands = errandsOf(app);
  const isWanted = samePlace(app);
  const uncover = beginBusy(app);
  return new Promise((done, fail) => {
    const end = () => {
      errands.delete(look);
      leave();
      uncover();
    };
    const look = () => {
      if (isWanted()) return;
      end();
      done(undefined);
    };
    errands.add(look);
    const leave = onGoingOn(look);
    (typeof work === 'function' ? work() : work).finally(end).then((found) => {
      done(isWanted() ? found : undefined);
    }, fail);
  });
}
