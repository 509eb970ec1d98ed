import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { changeSettings } from '../../app/settingKeys';
import { wayBack } from '../firstQuestions';
import { Lock } from './Lock';

declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentAge: object;
  }
}

/** Once on each device: a year of birth that only a grown-up would give. It isn't kept. */
export function ParentAge({ app }: { app: App }) {
  const pass = async () => {
    // Where nothing can be kept the question comes again the next time.
    await changeSettings(app, { isParentKnown: true });
    closeDialog(app, 'ParentAge');
    openDialog(app, 'ParentUnlocker', { blockReturn: true });
  };
  return (
    <Lock
      hasSubmit
      app={app}
      mode="FIRSTUSE"
      onPass={() => void pass()}
      onClose={wayBack(app, 'ParentAge')}
    />
  );
}
