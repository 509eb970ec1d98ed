import { apps } from './apps';
import { browse } from './browser';
import { composeMail } from './mail';
import { openFile } from './openFile';
import { shareFile } from './share';

/** All that leads out of the app. Only its door hands them out: `src/app/door.ts`. */
export const waysOut = {
  openLink: apps.open,
  callApp: apps.call,
  openSettings: apps.openSettings,
  browse,
  composeMail,
  openFile,
  shareFile,
};
