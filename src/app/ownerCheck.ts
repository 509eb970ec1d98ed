/*
 * Puts the device's owner check in front of an action and reports through one of two callbacks.
 * The first function looks at the app state to decide whether to ask at all; the second asks
 * regardless and turns a refusal into text in the current language.
 */
import { device } from '../platform/device';
import { ownerCheck } from '../platform/ownerCheck';
import type { App } from './App';
import { textOf } from './pack';
import { ownerTexts } from './texts/ownerCheck';

type Passed = () => void;
type Failed = (reason: string) => void;

/** Asks for the device's owner where the family has switched that on; passes at once elsewhere. */
export function localAuthentication(app: App, onPassed: Passed, onFailed: Failed): void {
  if (app.state.laSupported && app.state.laEnabled) void localAuthenticationDirect(app, onPassed, onFailed);
  else onPassed();
}

export async function localAuthenticationDirect(app: App, onPassed: Passed, onFailed: Failed): Promise<void> {
  const word = (key: 'ownerQuestion' | 'cancel') => textOf(ownerTexts, app.state.language, key);
  // A request that rejects counts as a refusal, so the caller still hears of it through onFailed.
  const answer = await ownerCheck
    .ask(word('ownerQuestion'), word('cancel'))
    .catch(() => ({ passed: false as const, error: 'NOT_AVAILABLE' }));
  if (answer.passed) return onPassed();
  // On iOS all failures share one text. Elsewhere the error completes the key, as in
  // android.NOT_AVAILABLE; a key without a text reads "".
  const key = device.os === 'ios' ? 'ios.LAErrorUserCancel' : `android.${answer.error}`;
  onFailed(textOf(ownerTexts, app.state.language, `touchIdError.${key}`));
}
