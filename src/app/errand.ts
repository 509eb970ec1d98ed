import type { Reply } from '../api/ask';
import type { App } from './App';
import { beginBusy, whileBusy } from './busy';
import { ofApp } from './ofApp';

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

/** The same as `sameMember`, and whether the screen in view is still the one of now. */
export function samePlace(app: App): () => boolean {
  const { navigator } = app.state;
  const isSameMember = sameMember(app);
  return () => app.state.navigator === navigator && isSameMember();
}

const errandsOf = ofApp(() => new Set<() => void>());
/** Another screen is in view. */
export function endErrands(app: App): void {
  for (const look of [...errandsOf(app)]) look();
}

/**
 * Fetches what somebody has asked for, under the busy sign. It ends where it was asked for: nothing comes back once
 * another screen is in view, or another member signed in.
 */
export function errand<T>(app: App, work: Promise<T> | (() => Promise<T>)): Promise<T | undefined> {
  const errands = errandsOf(app);
  const isWanted = samePlace(app);
  const uncover = beginBusy(app);
  return new Promise((done, fail) => {
    const end = () => {
      errands.delete(look);
      uncover();
    };
    const look = () => {
      if (isWanted()) return;
      end();
      done(undefined);
    };
    errands.add(look);
    (typeof work === 'function' ? work() : work).finally(end).then((found) => {
      done(isWanted() ? found : undefined);
    }, fail);
  });
}
