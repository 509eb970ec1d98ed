import { device } from '../../platform/device';
import { screen } from '../../platform/screen';
import type { App } from '../App';
import { dealWithAndroidPermission } from '../permissions';
import { initNotification } from '../push/register';
import { setRegionLang } from '../region';
import { waits } from '../waits';

/** Resolves when the layout is known and its screen stands in the stack, or when that takes too long. */
function layoutIsKnown({ state }: App): Promise<void> {
  const tryUntil = Date.now() + waits.splashToLayout + waits.layoutNotMeasured;
  return new Promise((done) => {
    const look = () => {
      const isKnown = state.references.PreBlank && state.safeScreenHeight > 0;
      if (isKnown || Date.now() > tryUntil) done();
      else setTimeout(look, 50);
    };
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
  app.state.navigator?.navigate('Blank', { openedBy: app, fullscreen: false });
}
