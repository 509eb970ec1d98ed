import type { App } from '../app/App';
import { closeDialog, isDialogOpen, openDialog } from '../app/openDialogs';

/** Whoever goes on to the parents' side shows to be a grown-up: a sum, and on a new device a year of birth first. */
export function askForParent(app: App): void {
  if (app.state.isParentKnown) openDialog(app, 'ParentUnlocker', { blockReturn: true });
  else openDialog(app, 'ParentAge');
}

/** A child who has chosen the wrong side without a grown-up there turns back to the choice. */
export function wayBack(app: App, question: 'ParentAge' | 'ParentUnlocker'): (() => void) | undefined {
  if (app.state.asyncStorage.type !== 'STUDENT') return undefined;
  return () => {
    openDialog(app, 'InitOption');
    closeDialog(app, question);
  };
}

/** The home opens. Once after each start and sign-in a child chooses where to learn; only one way asks for a grown-up. */
export function askFirstQuestions(app: App): void {
  if (isDialogOpen(app, 'InitOption')) return;
  const { asyncStorage, optionInited } = app.state;
  if (asyncStorage.type !== 'STUDENT' || optionInited) return askForParent(app);
  app.put({ optionInited: true });
  openDialog(app, 'InitOption');
}
