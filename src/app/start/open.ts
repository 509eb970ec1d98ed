import { device } from '../../platform/device';
import { screen } from '../../platform/screen';
import type { App } from '../App';
import { dealWithAndroidPermission } from '../permissions';
import { initNotification } from '../push/register';
import { setRegionLang } from '../region';
import { waits } from '../waits';

/** Resolves when the layout is known and its screen stands in the stack, or when that takes too long. */
function layoutIsKnown(app: App): Promise<void> {
  return new Promise((done) => {
    const look = () => {
      if (app.state.currentScreen === 'PreBlank' && app.state.safeScreenHeight > 0) goOn();
    };
    const goOn = () => {
      forget();
      clearTimeout(limit);
      done();
    };
    const forget = app.subscribe(look);
    const limit = setTimeout(goOn, waits.splashToLayout + waits.layoutNotMeasured);
    look();
  });
}

/** Push messages, then permissions, region and language; then the version check has its screen. */
export async function openStart(app: App): Promise<void> {
  if (device.os === 'android') screen.hideSplash();
  await initNotification(app);
  if (device.os === 'android') await dealWithAndroidPermission(app);
  await setRegionLang(app);
  await layoutIsKnown(app);
  app.state.navigator?.navigate('Blank');
}
