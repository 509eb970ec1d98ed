import type { Language, Region } from '../api/records';
import type { App } from '../app/App';
import { forgetIdentity } from '../app/session';
import { languageFor } from '../app/settingKeys';
import type { AppState } from '../app/state';
import { storage } from '../platform/storage';

type RegionName = 'hongkong' | 'hongkongcbs' | 'macau' | 'china' | 'malay';
interface RegionChoice {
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

/** Keeps region and language as they stand now. A sign-in belongs to its region, so none stays. */
export async function keepChoice(app: App, more: Record<string, string> = {}): Promise<void> {
  const { region, language } = app.state;
  try {
    for (const [key, text] of Object.entries({ region, language, ...more })) await storage.setItem(key, text);
    await forgetIdentity(app);
  } catch {
    // The choice holds for as long as the app runs.
  }
}
