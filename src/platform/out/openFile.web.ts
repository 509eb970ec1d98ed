import { apps } from './apps';
import type * as onPhones from './openFile';
import { shareFile } from './share';

/** The browser shows what it can and saves the rest. Long after the tap it would no longer open a tab. */
export const openFile: typeof onPhones.openFile = async (place) => {
  // In a tab of its own a file of the app could read what the app keeps.
  if (!/^(\/|blob:)/.test(place)) return apps.open(place);
  return shareFile(place).then(
    () => true,
    () => false,
  );
};
