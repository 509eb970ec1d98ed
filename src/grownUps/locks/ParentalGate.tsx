/*
 * Shows a Lock as a dialog and goes on with the caller's errand after a right answer. Closing it
 * drops the errand, as onPass is then never handed on.
 */
import type { App } from '../../app/App';
import type { GateMode } from '../../app/grownUp';
import { closeDialog } from '../../app/openDialogs';
import { storage } from '../../platform/storage';
import { Lock } from './Lock';

interface Props {
  mode: GateMode;
  onPass: () => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentalGate: Props;
  }
}

/** Before something that only a grown-up may do. */
export const ParentalGate = ({ app, mode, onPass }: Props & { app: App }) => (
  <Lock
    app={app}
    mode={mode}
    onPass={() => {
      // Kept as milliseconds in text; nobody waits for the write, so slow storage doesn't hold up
      // the errand.
      void storage.setItem('zoaZariLastParentalIdentification', `${Date.now()}`);
      closeDialog(app, 'ParentalGate', onPass);
    }}
    onClose={() => closeDialog(app, 'ParentalGate')}
  />
);
