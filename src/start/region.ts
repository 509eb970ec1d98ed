import type { App } from '../app/App';
import { textOf } from '../app/pack';
import { FAMILY_SETTINGS, languageFor, readPlace, readSettings } from '../app/settingKeys';
import { startupStep } from '../app/startupStep';
import type { AppState } from '../app/state';
import { storage } from '../platform/storage';

/** Nothing chosen on this device yet. */
function firstChoice({ region, isTaiwanVersion }: AppState): Partial<AppState> {
  if (isTaiwanVersion) return { region: 'tw', language: 'zh', cbsEnabled: false };
  const language = region === 'my' ? 'english' : languageFor(region, 'zh');
  return { region, language, cbsEnabled: false };
}

/** Media from the server across the border are slower for who isn't there: is it still wanted? */
function askAboutBorder(app: App, language: AppState['language']): Promise<boolean> {
  const say = (key: 'message' | 'pleaseNotUseCBS' | 'yes' | 'no') => textOf(app._langPack, language, key);
  return new Promise((answer) =>
    app._alert(say('message'), say('pleaseNotUseCBS'), [
      { text: say('yes'), onPress: () => answer(false) },
      { text: say('no'), onPress: () => answer(true) },
    ]),
  );
}

/** Brings back region, language and settings as the family left them. */
export async function setRegionLang(app: App): Promise<void> {
  await startupStep(app, 'setRegionLang');
  app.put({ currentLocation: app.state.region });
  const { region, language } = await readPlace();
  if (!region || !language) return draw(app, firstChoice(app.state));

  const settings = { ...(await readSettings(FAMILY_SETTINGS)), region, language };
  if (region === 'cn' || !settings.cbsEnabled || app.state.currentLocation === 'cn')
    return draw(app, settings);
  const cbsEnabled = await askAboutBorder(app, language);
  await draw(app, { ...settings, cbsEnabled });
  await storage.setItem('zoaZariCBSEnabled', cbsEnabled ? 'Y' : 'N').catch(() => undefined);
}
const draw = (app: App, fields: Partial<AppState>) => new Promise<void>((done) => app.setState(fields, done));
