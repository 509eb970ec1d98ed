/*
 * Resolves a path by `files.source` and offers the file in the system's share window. Nothing is
 * caught here, so a failed lookup or share reaches the caller.
 */
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { device } from '../device';
import { files } from '../files';
import { openSystemWindow } from '../systemWindow';
import { SHARE_TITLE, type ShareFile } from './share.types';

export const shareFile: ShareFile = async (path) => {
  const url = await files.source(path);
  const isShared = await openSystemWindow(url, async () => {
    if (device.os === 'ios') {
      const { action } = await Share.share({ url, title: SHARE_TITLE }, { subject: SHARE_TITLE });
      return action === Share.sharedAction;
    }
    // Android doesn't tell what became of it.
    await shareAsync(url, { dialogTitle: SHARE_TITLE });
    return false;
  });
  // No answer from `openSystemWindow` counts as not shared.
  return isShared ?? false;
};
