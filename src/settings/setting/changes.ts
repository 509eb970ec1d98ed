/*
 * Carries out what can be changed in the settings: language, region, messages, owner check and
 * downloads. The functions keep nothing themselves; they read the app state, ask first where
 * something would be lost, and then act.
 */
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { clearCache } from '../../app/cache';
import { chooseLanguage, chooseRegion } from '../../app/choosePlace';
import { goOut } from '../../app/door';
import { localAuthenticationDirect } from '../../app/ownerCheck';
import { keepPlace, moveTo, type RegionChoice, settingsFor } from '../../app/regionChoice';
import { restartRouting } from '../../app/routing';
import { changeSettings } from '../../app/settingKeys';
import { signOut } from '../../app/signOut';
import { askPerson, say, tell } from '../../app/talk';
import { ownerCheck } from '../../platform/ownerCheck';
import { push } from '../../platform/push';
import { showToast } from '../../ui/toast';
import { settingTexts } from '../texts';
import { sizeOfDownloads } from './onDevice';

/** Whoever is signed in stays so: only the words change. */
export const changeLanguage = (app: App): void =>
  chooseLanguage(app, (language) => {
    // The state comes first, as keepPlace is given the app and not the language.
    app.setState({ language });
    void keepPlace(app);
  });

export const changeRegion = (app: App): void => chooseRegion(app, (choice) => void enterRegion(app, choice));

async function enterRegion(app: App, choice: RegionChoice): Promise<void> {
  // The region already in use: the choice is applied and kept, and the sign-in stays.
  if (choice.region === app.state.region) {
    app.setState(settingsFor(choice, app.state));
    return keepPlace(app);
  }
  if ((await askPerson(app, settingTexts, 'regionSignsOut', ['yes', 'no'])) !== 'yes') return;
  // The move waits for signOut to call back, so the sign-out begins while the old region is still
  // in the state. Routing restarts last and finds the new one.
  signOut(app, () => {
    moveTo(app, choice);
    restartRouting(app, 'login');
  });
}

/** Only the system's own page can change it. */
export const changeMessages = (app: App): void =>
  void (push.isAvailable
    ? goOut(app, ({ openSettings }) => openSettings())
    : askPerson(app, settingTexts, 'messagesOnPhones'));

/** The owner has to agree to either. */
export function changeOwnerCheck(app: App): void {
  const { laSupported, laEnabled } = app.state;
  if (!ownerCheck.isAvailable) return void askPerson(app, settingTexts, 'ownerCheckOnPhones');
  if (!laSupported) return void askPerson(app, settingTexts, 'noOwnerCheck');
  // Turns round the value read before the check. It is handed over, not run:
  // localAuthenticationDirect decides whether it is called.
  const change = () => void changeSettings(app, { laEnabled: !laEnabled });
  void localAuthenticationDirect(app, change, (reason) => tell(app, reason, undefined, settingTexts));
}

/** Deletes what can be downloaded again, once somebody knows what that frees. */
export async function freeSpace(app: App): Promise<void> {
  // Rounded up to tenths: a cacheSize of 250,000 gives 2.5, then 3, then 0.3. So 0 means that
  // there is nothing at all.
  const size = await sizeOfDownloads();
  if (!size) return void askPerson(app, settingTexts, 'nothingToClear');
  const answer = await askPerson(app, settingTexts, 'clearQuestion', ['clear', 'cancel'], {
    names: { size },
  });
  if (answer !== 'clear') return;
  await whileBusy(app, clearCache);
  showToast(say(app, settingTexts, 'cleared'));
}
