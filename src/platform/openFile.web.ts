import { links } from './links';
import type { FileOpener } from './openFile.types';
import { shareFile } from './share';

/** The browser shows what it can and saves the rest. Long after the tap it would no longer open a tab. */
export const fileOpener: FileOpener = {
  takesAddresses: true,
  draws: () => false,
  async open(place) {
    // In a tab of its own a file of the app could read what the app keeps.
    if (!/^(\/|blob:)/.test(place)) return links.open(place);
    return shareFile(place).then(
      () => true,
      () => false,
    );
  },
};
