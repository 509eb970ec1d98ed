import { logOut } from '../api/account';
import type { Reply } from '../api/ask';
import { isSameId } from '../api/ids';
import type { AccountRecord, Region, SessionRecord } from '../api/records';
import { withQuery } from '../platform/fileTypes';
import { push } from '../platform/push';
import { sharedGroup } from '../platform/sharedGroup';
import { storage } from '../platform/storage';
import { inTurn } from '../platform/turns';
import type { App } from './App';
import { clearCache } from './cache';
import { closeDialogs } from './openDialogs';
import { textOf } from './pack';
import { restartRouting } from './routing';
import {
  asRegion,
  changeSettings,
  FAMILY_SETTINGS,
  keepSettings,
  languageFor,
  PARENTAL_SETTINGS,
  readSettings,
  writePlace,
} from './settingKeys';
import { type CommonText, commonTexts } from './texts/common';
import { isSchoolUser, ownFamilyRow } from './users';

/** The cloud may keep a new photo where the old one was, and a device doesn't fetch what it knows. */
const fetchedAnew = (photo: string | null | undefined, now: number): string | undefined =>
  photo ? withQuery(photo, `random=${now}`) : undefined;

/** What is asked once of whoever is signed in. */
const UNASKED = { godotInited: false, optionInited: false };

/** The account says where it is at home. In the mainland nobody is across the border, whatever was chosen before. */
async function moveHome(app: App, region: Region): Promise<void> {
  const { language, cbsEnabled } = app.state;
  app.put({ region, language: languageFor(region, language) });
  if (region === 'cn' && cbsEnabled) await changeSettings(app, { cbsEnabled: false });
}

interface StoreOptions {
  /** At the start the account says which region it belongs to. */
  regionFromRecord?: boolean;
}

async function writeIdentity(app: App, record: SessionRecord): Promise<void> {
  // A full device, which takes nothing new, goes on knowing who is signed in, but nobody from before.
  const isSame = record.familyToken !== '' && isSameId(record.id, app.state.asyncStorage.id);
  const keep = isSame ? storage.setItem : storage.replaceItem;
  await keep('getUser', JSON.stringify(record));
  await keep('zoaZariToken', record.familyToken ?? '');
  await writePlace(app);
  await storage.setItem('zoaZariUUID', app.state.deviceId);
}

/** What the companion parents' app may see; it can do without. */
async function shareIdentity({ state }: App, token: string): Promise<void> {
  const { region, language, deviceId, companionGroup } = state;
  await sharedGroup
    .set('zoaZariInfo', { token, region, language, uuid: deviceId }, companionGroup)
    .catch(() => undefined);
}

/** The sign-in that the device keeps changes in one window after the other. */
const inSession = (write: () => Promise<void>): Promise<void> => inTurn('plumgroveSession', write);
/** Another window may have signed in somebody else since, or nobody: what is to hold for these then changes nothing there. */
const unlessOvertaken = ({ familyToken = '' }: SessionRecord, write: () => Promise<void>): Promise<void> =>
  inSession(async () => {
    const stored = await storedRecord();
    if (!stored || (stored.familyToken ?? '') === familyToken) await write();
  });

/**
 * Keeps a sign-in, on the device and in the app: after a sign-in, a refresh or a change of member. False when
 * the account can't be read.
 */
export async function storeSession(
  app: App,
  reply: Reply<AccountRecord>,
  token: string,
  options: StoreOptions = {},
): Promise<boolean> {
  const account = reply.data;
  if (!Array.isArray(account?.family)) return false;
  const now = Date.now();
  const record: SessionRecord = {
    ...account,
    img: fetchedAnew(account.img, now),
    family: account.family.map((row) => ({ ...row, permit_img: fetchedAnew(row.permit_img, now) })),
    family_id: ownFamilyRow(account)?.family_id,
    familyToken: token,
  };
  if (options.regionFromRecord) await moveHome(app, asRegion(account.region) ?? app.state.region);
  if (!isSameId(record.id, app.state.asyncStorage.id)) app.put(UNASKED);
  const keep = async (): Promise<void> => {
    await leaveToOthers(app, record);
    await writeIdentity(app, record);
    await shareIdentity(app, isSchoolUser(record) ? token : '');
  };
  const isNew = token !== app.state.asyncStorage.familyToken;
  await (isNew ? inSession(keep) : unlessOvertaken(record, keep));
  await new Promise<void>((done) => app.setState({ asyncStorage: record }, done));
  return true;
}

const NOBODY: SessionRecord = { familyToken: '', family: [] };
/**
 * On this device nobody is signed in any more, and what they have opened is nobody else's. Whose settings stay is known
 * until the next sign-in.
 */
async function forget(app: App, write: () => Promise<void>, keepsSettings: boolean): Promise<void> {
  await unlessOvertaken(app.state.asyncStorage, async () => {
    const family_id = keepsSettings ? (await storedRecord())?.family_id : undefined;
    // First of all: should the app end in the midst of it, nobody else meets what the family has set.
    await write();
    await writeIdentity(app, { ...NOBODY, family_id });
    await shareIdentity(app, '');
  });
  void clearCache();
}

/** Changes what is known of whoever is signed in: at once in the app, and then on the device. */
export async function changeSession(app: App, fields: Partial<AccountRecord>): Promise<void> {
  const record = { ...app.state.asyncStorage, ...fields };
  app.setState({ asyncStorage: record });
  await unlessOvertaken(record, () => storage.setItem('getUser', JSON.stringify(record)));
}

const OF_FAMILY = { laEnabled: false, userAgreement: false, parentalPasscode1: undefined };
/** What a sign-out puts back, beyond the sign-in itself. */
const FORGOTTEN = { ...OF_FAMILY, cbsEnabled: false };
const { cbsEnabled, laEnabled, userAgreement } = FAMILY_SETTINGS;
const { parentalPasscode1 } = PARENTAL_SETTINGS;

/** Here nobody is signed in any more. A family that has signed in elsewhere since keeps its passcode, here as well. */
async function leave(app: App, then: () => void): Promise<void> {
  const settings = await readSettings({ cbsEnabled, laEnabled, userAgreement, parentalPasscode1 });
  // What somebody had begun there would lie over the sign-in.
  closeDialogs(app);
  app.setState({ ...settings, isParent: true, asyncStorage: { ...NOBODY } }, then);
}
/** Signs out on this device. Region, language and device stay known; a value that can't be written stops nothing. */
async function emptyAsyncStorage(app: App, callback: () => void, keepsSettings: boolean): Promise<void> {
  const write = keepsSettings ? async () => undefined : () => forgetSettings(FORGOTTEN);
  await forget(app, write, keepsSettings);
  await leave(app, callback);
}
async function forgetSettings(settings: typeof OF_FAMILY): Promise<void> {
  await storage.setItem('notifs', '[]');
  await push.clearDelivered().catch(() => undefined);
  await keepSettings(settings);
}
/** What a family has set waits for that family only. The place may have been chosen since. */
async function leaveToOthers(app: App, { family_id }: SessionRecord): Promise<void> {
  const before = await storedRecord();
  if (before?.familyToken !== '' || !before.family_id || isSameId(before.family_id, family_id)) return;
  await forgetSettings(OF_FAMILY);
  app.put(OF_FAMILY);
}
/** Whoever signs out in one window is signed out in all. */
export const followOtherWindows = (app: App): void =>
  storage.watch('getUser', async () => {
    const isSignedOut = (await storedRecord())?.familyToken === '';
    if (isSignedOut && app.state.asyncStorage.familyToken)
      await leave(app, () => restartRouting(app, 'login'));
  });

/** A sign-in belongs to its region: none stays when another is chosen, which `keepPlace` notes. */
export async function forgetIdentity(app: App, keepPlace: () => Promise<void>): Promise<void> {
  await forget(app, keepPlace, true);
  app.setState({ asyncStorage: { familyToken: '' } });
}

/**
 * Signs out on this device at once, and has the cloud told, whatever it answers. False where there is no network and
 * somebody leaves it at that. What the family has set on the device goes as well, unless it only has to sign in again.
 */
export async function logout(app: App, callback: () => void, keepsSettings = false): Promise<boolean> {
  if (app.state.isNetworkConnected) {
    void logOut(app);
    await emptyAsyncStorage(app, callback, keepsSettings);
    return true;
  }
  const word = (key: CommonText) => textOf(commonTexts, app.state.language, key);
  return new Promise((answered) =>
    app._alert(word('message'), word('noConnection'), [
      { text: word('retry'), onPress: () => answered(logout(app, callback, keepsSettings)) },
      { text: word('iGotIt'), onPress: () => answered(false) },
    ]),
  );
}

async function storedRecord(): Promise<SessionRecord | undefined> {
  try {
    return JSON.parse((await storage.getItem('getUser')) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}
/** The sign-in that the device keeps; signed out, damaged or missing it is none. */
export async function storedSession(): Promise<SessionRecord | undefined> {
  const record = await storedRecord();
  return record?.familyToken ? record : undefined;
}
/** The school has opened the challenge station for this child. */
export const checkUseGodot = ({ state }: App): boolean => state.asyncStorage.intranet?.useGodot === 'Y';
