import type { App } from '../../app/App';
import { resumePlayTime, stopTimer } from './playTime';
import { resumeTurn, stopTurn } from './recess';

/** A place where a child is alone opens: from now on its time counts, whoever else signs in later. */
export function enterChildSide(app: App): void {
  const { id = '' } = app.state.asyncStorage;
  resumeTurn(app, id);
  void resumePlayTime(app, id);
}
/** A grown-up is there: the child's time stands still. */
export function leaveChildSide(app: App): void {
  stopTurn(app);
  stopTimer(app);
}
