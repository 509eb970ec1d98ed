import type { AppState } from './state';

/** The dialogs that belong to no single screen, each a file in `dialogs/`. */
export type DialogName =
  | 'ParentalGate'
  | 'PasscodeSetup'
  | 'PlayTimeSetting'
  | 'UpdatePrompt'
  | 'Walkthrough'
  | 'TimerLocker'
  | 'PendingLink';

/** Which dialogs are up, the later over the earlier. A link that waits sends all others away. */
export function dialogsOf(state: AppState): DialogName[] {
  if (state.skipModeSelection) return ['PendingLink'];
  const { displayParentalGate, displaySetupPasscode, displayTimeSetting } = state;
  const asked = [displayParentalGate, displaySetupPasscode, displayTimeSetting].filter(Boolean).length;
  const shown: Partial<Record<DialogName, boolean>> = {
    ParentalGate: displayParentalGate && asked === 1,
    PasscodeSetup: displaySetupPasscode && asked === 1,
    PlayTimeSetting: displayTimeSetting && asked === 1,
    UpdatePrompt: state.displayUpdateModal,
    Walkthrough: state.learnKidHomeMode,
    TimerLocker: state.displayTimerLocker && !state.tryingUnlock && asked === 0,
  };
  return (Object.keys(shown) as DialogName[]).filter((name) => shown[name]);
}

/** All of them down. */
export const noDialog = {
  displayParentalGate: false,
  displaySetupPasscode: false,
  displayTimeSetting: false,
  displayUpdateModal: false,
  learnKidHomeMode: false,
  displayTimerLocker: false,
};
export const hasDialog = (state: AppState): boolean =>
  (Object.keys(noDialog) as (keyof typeof noDialog)[]).some((flag) => state[flag]);
