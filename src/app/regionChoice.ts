import type { Language, Region } from '../api/records';
import { nativeLog } from '../platform/log';
import { storage } from '../platform/storage';
import type { App } from './App';
import { forgetIdentity } from './session';
import { keepSettings, languageFor, writePlace } from './settingKeys';
import type { AppState } from './state';

type RegionName = 'hongkong' | 'hongkongcbs' | 'macau' | 'china' | 'malay';
export interface RegionChoice {
  name: RegionName;
  region: Region;
  /** For families who live across the border from the school. */
  isCrossBorder?: boolean;
}
/** In the order in which they are offered. */
export const REGION_CHOICES: readonly RegionChoice[] = [
  { name: 'hongkong', region: 'hk' },
  { name: 'hongkongcbs', region: 'hk', isCrossBorder: true },
  { name: 'macau', region: 'mo' },
  { name: 'china', region: 'cn' },
  { name: 'malay', region: 'my' },
];
export const REGION_NAMES: Record<Region, RegionName | 'taiwan'> = {
  hk: 'hongkong',
  mo: 'macau',
  cn: 'china',
  my: 'malay',
  tw: 'taiwan',
};
export const LANGUAGE_NAMES = { zh: 'tradChinese', cn: 'simpChinese', english: 'english' } as const;

/** The place of the region in force among the choices; only Hong Kong stands there twice. */
export function chosenRegion({ region, cbsEnabled }: Pick<AppState, 'region' | 'cbsEnabled'>): number {
  const isCrossBorder = region === 'hk' && cbsEnabled;
  return REGION_CHOICES.findIndex(
    (choice) => choice.region === region && Boolean(choice.isCrossBorder) === isCrossBorder,
  );
}

type Known = Pick<AppState, 'language' | 'currentLocation'>;
/** What follows from a region: its script, and whether media come from across the border. */
export function settingsFor({ region, isCrossBorder }: RegionChoice, { language, currentLocation }: Known) {
  const cbsEnabled = region !== 'cn' && (Boolean(isCrossBorder) || currentLocation === 'cn');
  return { region, language: languageFor(region, language), cbsEnabled };
}

export const languagesOf = (region: Region): Language[] => [languageFor(region, 'zh'), 'english'];

/** Keeps region and language as they stand now; whoever is signed in stays so. */
export async function keepPlace(app: App): Promise<void> {
  const { region, language, cbsEnabled } = app.state;
  await storage.setItem('region', region);
  await storage.setItem('language', language);
  await writePlace(app);
  await keepSettings({ cbsEnabled });
}

/** The same before a sign-in: each belongs to its region, so none stays. */
export const keepPlaceOnly = (app: App): Promise<void> => forgetIdentity(app, () => keepPlace(app));

/** From now on the app belongs to that region, and whoever uses it signs in there. */
export function moveTo(app: App, choice: RegionChoice): void {
  app.setState(settingsFor(choice, app.state));
  nativeLog(`theRegionIs:${choice.region}`);
  void keepPlaceOnly(app);
}
