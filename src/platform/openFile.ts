/*
 * Hands a file to another app. Its place is resolved to a path first; then iOS gets a share sheet
 * and other systems a view intent, within the system window's guard. A failure at either step
 * comes back as false.
 */
import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { device } from './device';
import { files } from './files';
import type { FileOpener } from './openFile.types';
import { openSystemWindow } from './systemWindow';

const MAY_READ = 1;

export const fileOpener: FileOpener = {
  takesAddresses: false,
  // Expects lower case without the dot: "docx" fits, ".docx" doesn't.
  draws: (extension) => device.os === 'ios' && /^(doc|xls|ppt)x?$/.test(extension),
  async open(place, mime) {
    try {
      const path = await files.source(place);
      await openSystemWindow(path, async () => {
        if (device.os === 'ios') await shareAsync(path);
        else
          await startActivityAsync('android.intent.action.VIEW', {
            data: new File(path).contentUri,
            type: mime || '*/*',
            flags: MAY_READ,
          });
      });
      return true;
    } catch {
      return false;
    }
  },
};
