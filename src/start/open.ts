import type { App } from '../app/App';
import { dealWithAndroidPermission } from '../app/permissions';
import { device } from '../platform/device';
import { screen } from '../platform/screen';
import { setRegionLang } from './region';
import { initNotification } from './registerPush';

/** Push messages, then permissions, region and language; then `Router` asks for everything else at once. */
export async function openStart(app: App): Promise<void> {
  if (device.os === 'android') screen.hideSplash();
  screen.lock('portrait');
  await initNotification(app);
  if (device.os === 'android') await dealWithAndroidPermission(app);
  await setRegionLang(app);
  app.setState({ canInitNavigator: true, currentScreen: 'Router' });
}
