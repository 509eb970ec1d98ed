import { LANGUAGES, type Language, REGIONS, type Region } from '../api/records';
import { storage } from '../platform/storage';
import type { AppState, KeptTurn } from './state';

type Stored = string | null;
const isY = (text: Stored): boolean => text === 'Y';
const isThere = (text: Stored): boolean => Boolean(text);
const minutes = (text: Stored): number => Number.parseInt(text ?? '', 10) || 0;

function turn(text: Stored): KeptTurn | undefined {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}

interface Setting<Field extends keyof AppState> {
  key: string;
  read: (text: Stored) => AppState[Field];
}
type Settings = { [Field in keyof AppState]?: Setting<Field> };

/** Read with every start. */
export const PARENTAL_SETTINGS = {
  timeSetting: { key: 'zoaZariTimeSetting', read: minutes },
  hasRemindedTimeSetting: { key: 'zoaZariHasRemindedTimeSetting', read: isThere },
  skipParentalIdentification: { key: 'zoaZariSkipParentalIdentification', read: isThere },
  useParentTimer: { key: 'zoaZariUseParentTimer', read: isY },
  newPlayTime: { key: 'zoaZariNewPlayTime', read: minutes },
  newRecessTime: { key: 'zoaZariNewRecessTime', read: minutes },
  keptTurn: { key: 'zoaZariParentTimerTurn', read: turn },
} satisfies Settings;

/** Read only on a device that has been used before: once a region and a language are chosen. */
export const FAMILY_SETTINGS = {
  laEnabled: { key: 'zoaZariSecurity', read: isY },
  courseSorting: { key: 'zoaZariCourseSorting', read: (text) => text ?? 'default' },
  cbsEnabled: { key: 'zoaZariCBSEnabled', read: isY },
  autoPlayNextEnabled: { key: 'zoaZariAutoPlayNextEnabled', read: isY },
  userAgreement: { key: 'zoaZariUserAgreement', read: isY },
} satisfies Settings;

/** A key that can't be read counts as missing. */
export const readText = (key: string): Promise<Stored> => storage.getItem(key).catch(() => null);

export async function readSettings(settings: Settings): Promise<Partial<AppState>> {
  const read = Object.entries(settings).map(async ([field, { key, read }]) => [
    field,
    read(await readText(key)),
  ]);
  return Object.fromEntries(await Promise.all(read));
}

/** A link or another app may name anything; without one of the five there would be no host to ask. */
export const asRegion = (text?: string | null): Region | undefined =>
  REGIONS.find((region) => region === text?.toLowerCase());
export const asLanguage = (text?: string | null): Language | undefined =>
  LANGUAGES.find((language) => language === text);

export async function readPlace(): Promise<{ region?: Region; language?: Language }> {
  return {
    region: asRegion(await readText('zoaZariRegion')),
    language: asLanguage(await readText('zoaZariLanguage')),
  };
}
/** The Chinese script of a region; English stays English. */
export function languageFor(region: Region, language: Language): Language {
  if (language === 'english') return language;
  return region === 'cn' || region === 'my' ? 'cn' : 'zh';
}
