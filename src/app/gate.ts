/*
 * Asks a grown-up for a passcode, a year of birth or a product, and runs a callback once the
 * answer is right. `displayParentalGate` puts question and callback into the app's state,
 * `typeGateDigit` collects the digits, and after a short wait `judge` either closes the gate and
 * goes on or sets new numbers. `questionOf` decides the kind for typing and judging alike, so both
 * agree on the number of digits.
 */
import { vibrate } from '../platform/feel';
import { storage } from '../platform/storage';
import type { App } from './App';
import { shake } from './dialogs/shake';
import type { AppState } from './state';
import { waits } from './waits';

/** What a parent is asked; only "BIRTH" has a question of its own. */
export type GateMode =
  | 'BIRTH'
  | 'GotoParentChildMode'
  | 'TIMESETTING'
  | 'INSTALLZOAFAMILY'
  | 'OPENZOAFAMILY'
  | 'SUPPORT'
  | 'OPENLINK'
  | 'GOPLUMGROVE'
  | 'SWAPACCOUNT'
  | 'PARENTMODE'
  | 'ACCOUNT'
  | 'SETUPPASSCODE';

export type GateQuestion =
  { kind: 'passcode'; digits: number } | { kind: 'birth'; digits: 4 } | { kind: 'sum'; digits: 2 };
type GateState = Pick<AppState, 'parentalPasscode1' | 'parentalGateMode' | 'integerB' | 'integerC'>;

/**
 * A passcode comes before the mode, so with one set even "BIRTH" asks for it. An empty one counts
 * as none.
 */
export function questionOf({ parentalPasscode1, parentalGateMode }: GateState): GateQuestion {
  if (parentalPasscode1) return { kind: 'passcode', digits: parentalPasscode1.length };
  return parentalGateMode === 'BIRTH' ? { kind: 'birth', digits: 4 } : { kind: 'sum', digits: 2 };
}
const YOUNGEST = 18;
const OLDEST = 90;
export function isRightAnswer(state: GateState, typed: string, year = new Date().getFullYear()): boolean {
  const { kind } = questionOf(state);
  // Compared as text, so zeros in front matter: 0123 is not 123.
  if (kind === 'passcode') return typed === state.parentalPasscode1;
  // Both ends count: in 2024 the years 1934 to 2006 are right.
  if (kind === 'birth') return Number(typed) >= year - OLDEST && Number(typed) <= year - YOUNGEST;
  return Number(typed) === state.integerB * state.integerC;
}

/** From 4 up, so that the answer always has two digits and few children know it. */
const factor = (): number => 4 + Math.floor(Math.random() * 6);
/**
 * Factors run from 4 to 9, so products run from 16 to 81 and fit the two digits that `questionOf`
 * allows. The reply is emptied along with them.
 */
const newQuestion = () => ({ parentalGateReply: '', integerB: factor(), integerC: factor() });
const closed: Partial<AppState> = {
  displayParentalGate: false,
  parentalGateMode: '',
  parentalGateCourseTitle: undefined,
  parentalGateCallback: undefined,
  parentalGateReply: '',
};

/** Runs `callback` once a grown-up has answered; a closed gate drops it. */
export function displayParentalGate(
  app: App,
  mode: GateMode,
  courseTitle: string | undefined,
  callback: () => void,
): void {
  if (app.state.skipParentalIdentification) return app.setState(closed, callback);
  app.setState({
    ...newQuestion(),
    displayParentalGate: true,
    parentalGateMode: mode,
    parentalGateCourseTitle: courseTitle,
    parentalGateCallback: callback,
  });
}

export function typeGateDigit(app: App, digit: number): void {
  const { digits } = questionOf(app.state);
  // Digits tapped while a full answer waits to be judged are ignored.
  if (app.state.parentalGateReply.length >= digits) return;
  const typed = `${app.state.parentalGateReply}${digit}`;
  app.setState({ parentalGateReply: typed });
  if (typed.length < digits) return;
  // The wait leaves the last digit to be seen. If the gate was closed or the digits changed
  // meanwhile, this answer is no longer judged.
  setTimeout(() => {
    if (app.state.displayParentalGate && app.state.parentalGateReply === typed) judge(app, typed);
  }, waits.gateAnswer);
}
export const clearGateDigits = (app: App): void => app.setState({ parentalGateReply: '' });

function judge(app: App, typed: string): void {
  if (!isRightAnswer(app.state, typed)) {
    app.setState(newQuestion());
    return vibrateDialog();
  }
  // Callback and kind are read before `closed` wipes them; with the mode gone, a year of birth
  // would pass for a sum.
  const { parentalGateCallback } = app.state;
  const isSum = questionOf(app.state).kind === 'sum';
  app.setState(closed, async () => {
    const now = String(Date.now());
    // Only a solved sum leaves its time in the storage. A failed write is swallowed, so the
    // callback still runs.
    if (isSum) await storage.setItem('zoaZariLastParentalIdentification', now).catch(() => undefined);
    parentalGateCallback?.();
  });
}

/**
 * With `tryingUnlock` down again, `dialogsOf` shows the timer's lock once more if it is still up.
 */
export const closeGate = (app: App): void => app.setState({ ...closed, tryingUnlock: false });

/** A wrong answer: the device and the dialog shake their heads. */
export function vibrateDialog(): void {
  vibrate();
  shake();
}

/** The sum takes the place of the passcode, for good. */
export async function emptyPasscode(app: App): Promise<void> {
  // The state changes first, so the next question is already without a passcode, even if the write
  // below fails.
  app.setState({ ...newQuestion(), parentalPasscode1: undefined });
  await storage.setItem('zoaZariParentalPasscode', '').catch(() => undefined);
  refreshSettings(app);
}
/** 1234 reads *2*4, 123456 reads *2*45*. */
export const passcodeHint = (passcode: string): string =>
  [...passcode].map((digit, place) => ([1, 3, 4].includes(place) ? digit : '*')).join('');

/** The list of settings shows what has changed, where it is open. */
export const refreshSettings = (app: App): void =>
  app.state.references.Setting?._setDataSource?.(() => undefined);
