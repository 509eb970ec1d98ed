import type { App } from '../../app/App';
import { PARENTAL_SETTINGS } from '../../app/settingKeys';
import { storage } from '../../platform/storage';

export type Minutes = 'newPlayTime' | 'newRecessTime';
/** How long a child may play or rest at most. */
export const LONGEST = 60;

const keep = (field: 'useParentTimer' | Minutes, text: string) =>
  storage.setItem(PARENTAL_SETTINGS[field].key, text);

/** Switched on, it always begins with half an hour of play and a quarter of rest. */
export function switchTimer(app: App, useParentTimer: boolean): void {
  const [newPlayTime, newRecessTime] = useParentTimer ? [30, 15] : [0, 0];
  app.setState({ useParentTimer, newPlayTime, newRecessTime });
  void keep('useParentTimer', useParentTimer ? 'Y' : 'N');
  void keep('newPlayTime', String(newPlayTime));
  void keep('newRecessTime', String(newRecessTime));
}
export function chooseMinutes(app: App, field: Minutes, minutes: number): void {
  app.setState({ [field]: minutes });
  void keep(field, String(minutes));
}
