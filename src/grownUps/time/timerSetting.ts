import type { App } from '../../app/App';
import { changeSettings } from '../../app/settingKeys';

export type Minutes = 'newPlayTime' | 'newRecessTime';
/** How long a child may play or rest at most. */
export const LONGEST = 60;

/** Switched on, it always begins with half an hour of play and a quarter of rest. */
export function switchTimer(app: App, useParentTimer: boolean): void {
  const [newPlayTime, newRecessTime] = useParentTimer ? [30, 15] : [0, 0];
  void changeSettings(app, { useParentTimer, newPlayTime, newRecessTime });
}
export const chooseMinutes = (app: App, field: Minutes, minutes: number): void =>
  void changeSettings(app, { [field]: minutes });
