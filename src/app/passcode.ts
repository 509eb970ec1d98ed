/*
 * Takes a new passcode digit by digit, has it repeated, and stores it once both entries agree.
 * Both entries live in the app state, and the length of the first alone tells which one is being
 * typed. A mismatch empties both when the alert is acknowledged; a match closes the setup and then
 * runs the waiting callback.
 */
import { storage } from '../platform/storage';
import type { App } from './App';
import { refreshSettings, vibrateDialog } from './gate';
import { textOf } from './pack';
import { dialogTexts } from './texts/dialogs';
import { waits } from './waits';

const DIGITS = 4;
const empty = { setupPasscode1: '', setupPasscode2: '' };

export const closePasscodeSetup = (app: App): void =>
  app.setState({ ...empty, displaySetupPasscode: false, passcodeCallback: undefined, tryingUnlock: false });

/** The passcode is typed twice; the second time begins when the first is whole. */
export const isRepeating = (app: App): boolean => app.state.setupPasscode1.length === DIGITS;
export const clearPasscodeDigits = (app: App): void =>
  app.setState(isRepeating(app) ? { setupPasscode2: '' } : { setupPasscode1: '' });

export function typePasscodeDigit(app: App, digit: number): void {
  const { setupPasscode1, setupPasscode2 } = app.state;
  if (!isRepeating(app)) return app.setState({ setupPasscode1: `${setupPasscode1}${digit}` });
  // Drops digits typed while a full repeat is still there, as under the mismatch alert; a fifth
  // would otherwise set off another comparison.
  if (setupPasscode2.length >= DIGITS) return;
  const repeated = `${setupPasscode2}${digit}`;
  app.setState({ setupPasscode2: repeated });
  if (repeated.length < DIGITS) return;
  if (repeated === setupPasscode1) void keepPasscode(app, repeated);
  else refuse(app);
}

function refuse(app: App): void {
  const { language } = app.state;
  vibrateDialog();
  app._alert(
    textOf(app._langPack, language, 'message'),
    textOf(dialogTexts, language, 'incorrectPasscode2'),
    [{ text: textOf(app._langPack, language, 'iGotIt'), onPress: () => app.setState(empty) }],
  );
}

async function keepPasscode(app: App, parentalPasscode1: string): Promise<void> {
  await storage.setItem('zoaZariParentalPasscode', parentalPasscode1).catch(() => undefined);
  // Read before the next setState clears it. It runs after that state is set, so the new passcode
  // is in place by then, even where writing to storage failed.
  const { passcodeCallback } = app.state;
  const closed = { ...empty, displaySetupPasscode: false, passcodeCallback: undefined, tryingUnlock: false };
  app.setState({ ...closed, parentalPasscode1 }, () => {
    passcodeCallback?.();
    setTimeout(() => refreshSettings(app), waits.passcodeSettled);
  });
}
