import type { App } from '../../app/App';
import { askPerson } from '../../app/talk';
import { familyTexts } from './texts';

/** The owner counts too, and so does who has left. */
const MOST_MEMBERS = 5;
export const isFamilyFull = ({ state }: App): boolean =>
  (state.asyncStorage.family ?? []).length >= MOST_MEMBERS;

/** Goes on to another member, unless the family has as many as it may. */
export function addIfRoom(app: App, add: () => void): void {
  if (isFamilyFull(app)) void askPerson(app, familyTexts, 'reachLimit');
  else add();
}
