import { LANGUAGES, type Language, REGIONS, type Region } from '../api/records';
import { storage } from '../platform/storage';
import type { App } from './App';
import { scriptOf } from './launcher/voices';
import type { AppState } from './state';

type Stored = string | null;
/** Under which name the device keeps a setting, and how. */
interface Setting<Value> {
  key: string;
  read: (text: Stored) => Value;
  write: (value: Value) => string;
}
type Settings = { [Field in keyof AppState]?: Setting<AppState[Field]> };

const choice = (key: string): Setting<boolean> => ({
  key,
  read: (text) => text === 'Y',
  write: (isOn) => (isOn ? 'Y' : 'N'),
});
const mark = (key: string): Setting<boolean> => ({
  key,
  read: Boolean,
  write: (isSet) => (isSet ? 'Y' : ''),
});
const minutes = (key: string): Setting<number> => ({
  key,
  read: (text) => Number.parseInt(text ?? '', 10) || 0,
  write: (value) => (value ? String(value) : ''),
});
const turns = (key: string): Setting<AppState['keptTurns']> => ({
  key,
  read(text) {
    try {
      return JSON.parse(text ?? '') ?? {};
    } catch {
      return {};
    }
  },
  write: JSON.stringify,
});

/** Read with every start. */
export const PARENTAL_SETTINGS = {
  timeSetting: minutes('zoaZariTimeSetting'),
  isParentKnown: { ...mark('ZOAZariParentAge'), write: String },
  skipParentalIdentification: mark('zoaZariSkipParentalIdentification'),
  useParentTimer: choice('zoaZariUseParentTimer'),
  newPlayTime: minutes('zoaZariNewPlayTime'),
  newRecessTime: minutes('zoaZariNewRecessTime'),
  keptTurns: turns('zoaZariParentTimerTurn'),
  parentalPasscode1: {
    key: 'zoaZariParentalPasscode',
    read: (text) => text || undefined,
    write: (passcode) => passcode ?? '',
  },
} satisfies Settings;

/** Read only on a device that has been used before: once a region and a language are chosen. */
export const FAMILY_SETTINGS = {
  laEnabled: choice('zoaZariSecurity'),
  courseSorting: {
    key: 'zoaZariCourseSorting',
    read: (text) => text ?? 'default',
    write: (sorting) => sorting,
  },
  cbsEnabled: choice('zoaZariCBSEnabled'),
  autoPlayNextEnabled: choice('zoaZariAutoPlayNextEnabled'),
  userAgreement: choice('zoaZariUserAgreement'),
} satisfies Settings;

const SETTINGS: Settings = { ...PARENTAL_SETTINGS, ...FAMILY_SETTINGS };
type Changes = Partial<Pick<AppState, keyof typeof PARENTAL_SETTINGS | keyof typeof FAMILY_SETTINGS>>;

/** For the next start. */
export async function keepSettings(changes: Changes): Promise<void> {
  const keep = ([field, value]: [string, unknown]) => {
    const { key, write } = SETTINGS[field as keyof Changes] as Setting<unknown>;
    return storage.setItem(key, write(value));
  };
  await Promise.all(Object.entries(changes).map(keep));
}
/** For now and for the next start. */
export function changeSettings(app: App, changes: Changes): Promise<void> {
  app.setState(changes);
  return keepSettings(changes);
}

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
/** Region and language as they are in force now. */
export async function writePlace({ state }: App): Promise<void> {
  await storage.setItem('zoaZariRegion', state.region);
  await storage.setItem('zoaZariLanguage', state.language);
}
/** The Chinese script of a region; English stays English. */
export const languageFor = (region: Region, language: Language): Language =>
  language === 'english' ? language : scriptOf(region);
