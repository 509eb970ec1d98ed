import type { App } from '../app/App';
import { changeSettings, FAMILY_SETTINGS, languageFor, readPlace, readSettings } from '../app/settingKeys';
import type { AppState } from '../app/state';
import { askPerson } from '../app/talk';

/** Nothing chosen on this device yet. */
function firstChoice({ region, isTaiwanVersion }: AppState): Partial<AppState> {
  if (isTaiwanVersion) return { region: 'tw', language: 'zh', cbsEnabled: false };
  const language = region === 'my' ? 'english' : languageFor(region, 'zh');
  return { region, language, cbsEnabled: false };
}

/** Brings back region, language and settings as the family left them. */
export async function setRegionLang(app: App): Promise<void> {
  const { region, language } = await readPlace();
  app.put({ region: region ?? app.state.region });
  app.put({ currentLocation: app.state.region });
  if (!region || !language) return app.put(firstChoice(app.state));

  app.put({ ...(await readSettings(FAMILY_SETTINGS)), language });
  if (region === 'cn' || !app.state.cbsEnabled) return;
  // Media from the server across the border are slower for who isn't there: is it still wanted?
  const cbsEnabled = (await askPerson(app, app._langPack, 'pleaseNotUseCBS', ['yes', 'no'])) === 'no';
  await changeSettings(app, { cbsEnabled });
}
