import type { App } from '../app/App';
import { companionLink } from '../app/companion';
import { displayParentalGate } from '../app/grownUp';
import { askPerson } from '../app/talk';
import { openOtherApp } from '../grownUps/openOutside';
import { device } from '../platform/device';
import { links } from '../platform/links';
import { navigationTexts } from './texts';

/** Goes on in the companion parents' app with the same sign-in, or to where that app can be had. */
export async function openCompanionApp(app: App): Promise<void> {
  const isThere = await links.canOpen('zoafamily://callfromzoakids').catch(() => false);
  const goOn = () => (isThere ? handOver(app) : install(app));
  const isGuarded = device.os === 'android' && app.state.asyncStorage.type === 'STUDENT';
  if (isGuarded) displayParentalGate(app, isThere ? 'OPENZOAFAMILY' : 'INSTALLZOAFAMILY', goOn);
  else goOn();
}

function handOver(app: App): void {
  const { asyncStorage: account, region, language: lang } = app.state;
  void openOtherApp(app, companionLink(app, { token: account.familyToken ?? '', region, lang, account }));
}

function install(app: App): void {
  const { stores, region } = app.state;
  if (device.os === 'ios') void openOtherApp(app, stores.companionIos[region]);
  else if (region === 'cn') void openOtherApp(app, stores.companionAndroid);
  else void askPerson(app, navigationTexts, 'pleaseInstall');
}
