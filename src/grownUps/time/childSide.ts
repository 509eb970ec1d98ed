import type { App } from '../../app/App';
import { forgetLimits, watchLimits } from './limitWatch';
import { resumePlayTime, stopTimer } from './playTime';
import { resumeTurn, stopTurn } from './recess';

/** A place where a child is alone opens: from now on its time counts, whoever else signs in later. */
export function enterChildSide(app: App): void {
  const { id = '' } = app.state.asyncStorage;
  resumeTurn(app, id);
  const playOn = () => void resumePlayTime(app, id);
  playOn();
  watchLimits(app, id, playOn);
}
/** A grown-up is there: the child's time stands still. */
export function leaveChildSide(app: App): void {
  forgetLimits(app);
  stopTurn(app);
  stopTimer(app);
}
