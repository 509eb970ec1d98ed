import type { App } from '../../app/App';
import { noteGrownUp } from '../../app/grownUp';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { wayBack } from '../firstQuestions';
import { renewTurns } from '../time/recess';
import { Lock } from './Lock';

interface Props {
  /** The way to the parents' side: a right answer only lets through, and no other way leads there. */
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
    noteGrownUp(app);
    if (!blockReturn) return openDialog(app, 'ParentTimerSetting');
    app.put({ isParentSeen: true });
    renewTurns(app);
  };
  return (
    <Lock hasSubmit app={app} onPass={pass} onClose={blockReturn ? wayBack(app, 'ParentUnlocker') : close} />
  );
}
