/*
 * Resolves a place by `files.source` and hands the file over through `openSystemWindow`: by the
 * share sheet on iOS, elsewhere by a view intent. A failure on the way, the lookup included, ends
 * as false.
 */
import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { device } from '../device';
import { files } from '../files';
import { openSystemWindow } from '../systemWindow';

const MAY_READ = 1;

/** Shows a file in another app. False when the device has none for that type. */
export async function openFile(place: string, mime: string): Promise<boolean> {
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
    // Says only that nothing failed, not that the user looked at the file.
    return true;
  } catch {
    return false;
  }
}
