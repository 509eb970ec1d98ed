import { leaveApp } from '../platform/back';
import type { App } from './App';
import { isParentThere, withGrownUp } from './grownUp';
import { askPerson } from './talk';
import { screenPack } from './texts/common';

const texts = screenPack({
  exitMsg: ['確定離開應用程式？', '确定离开应用程式？', 'Are you sure you want to exit？'],
});

/** Behind the lowest screen the system's back button leads out of the app, once somebody has said who is there. */
export async function askToExit(app: App): Promise<void> {
  if (!isParentThere(app)) return;
  if ((await askPerson(app, texts, 'exitMsg', ['confirm', 'cancel'])) === 'confirm')
    withGrownUp(app, 'OPENLINK', leaveApp);
}
