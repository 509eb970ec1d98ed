import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { renewTurn } from '../time/recess';
import { Lock } from './Lock';

interface Props {
  /** The way to the parents' side: nobody turns round, and a right answer only lets through. */
  blockReturn?: boolean;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentUnlocker: Props;
  }
}

/** Before the parents' side, or before the settings of the child's timer. */
export function ParentUnlocker({ app, blockReturn = false }: Props & { app: App }) {
  const close = () => closeDialog(app, 'ParentUnlocker');
  const pass = () => {
    close();
    if (blockReturn) renewTurn(app);
    else openDialog(app, 'ParentTimerSetting');
  };
  return <Lock app={app} onPass={pass} onClose={blockReturn ? undefined : close} />;
}
