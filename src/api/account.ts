import { device } from '../platform/device';
import { type AskOptions, ask, type Caller, identity, type Reply } from './ask';
import type { Fields } from './client';
import { recordWith } from './reading';
import type { AccountRecord, Id, YesNo } from './records';

/** The device from which somebody signs in. */
export interface Visitor extends Caller {
  state: Caller['state'] & { notificationToken: string };
}
/** Phones and tablets are told apart in every sign-in, however small a tablet's window is. */
export const deviceType = (): string => (device.isTablet ? 'TABLET' : 'MOBILE');

/** A pupil signs in who isn't in any family yet: the answer is the pupil's token. */
export const SET_UP_MISSING = 210;
/** The same, but the companion parents' app knows a parent. */
export const PARENT_IN_COMPANION = 205;
export interface KidOfCompanion {
  kid_token: string;
  email: string;
}
const credentials = ({ state }: Visitor, username: string, password: string): Fields => ({
  username,
  password,
  device_id: state.deviceId,
  type: deviceType(),
});
export const logIn = (
  app: Visitor,
  username: string,
  password: string,
): Promise<Reply<string | KidOfCompanion>> =>
  ask(app, 'user', '/auth/login', {
    ...credentials(app, username, password),
    apn_token: app.state.notificationToken,
  }).then(recordWith());
/** For somebody who doesn't stay: the device's messages keep coming for whoever is signed in. */
export const proveAccount = (
  app: Visitor,
  username: string,
  password: string,
): Promise<Reply<string | Partial<KidOfCompanion>>> =>
  ask(app, 'user', '/auth/login', credentials(app, username, password)).then(recordWith());

/** The account behind a token. */
export function fetchAccount(
  app: Visitor,
  token: string,
  options?: AskOptions,
): Promise<Reply<AccountRecord>> {
  const { language, region, deviceId, notificationToken } = app.state;
  const fields = {
    access_token: token,
    language,
    lang: language,
    region,
    device_id: deviceId,
    apn_token: notificationToken,
    type: deviceType(),
    checksum: '',
  };
  return ask(app, 'user', '/user/get', fields, options).then(
    recordWith({ family: ['permit_user'], staff: ['user_id', 'merchant_id'] }),
  );
}

/** A token for another member of the family; no password is asked. */
export const swapMember = (app: Caller, userId: Id): Promise<Reply<string>> =>
  ask(app, 'user', '/user/swap', { ...identity(app), user_id: userId, password: '', checksum: '' }).then(
    recordWith(),
  );

export const logOut = (app: Caller): Promise<Reply> =>
  ask(app, 'user', '/auth/logout', { ...identity(app), checksum: '' });

/** Has a code sent that allows a new password. */
export const requestReset = (
  app: Caller,
  fields: { input: string; email: string; tel: string },
): Promise<Reply> => ask(app, 'user', '/user/send_reset', { ...fields, checksum: '' });
export const resetPassword = (
  app: Caller,
  fields: { input: string; vcode: string; password: string },
): Promise<Reply> => ask(app, 'user', '/user/reset_password', { ...fields, checksum: '' });
export const updatePassword = (app: Caller, old_password: string, password: string): Promise<Reply> =>
  ask(app, 'user', '/user/update_password', { ...identity(app), old_password, password, checksum: '' });

/** Changes something in the record of whoever is signed in. */
function changeOwnRecord(app: Caller, path: '/user/update' | '/user/update_bg', fields: Fields) {
  const { language, region, asyncStorage } = app.state;
  return ask(app, 'user', path, {
    ...identity(app),
    family_id: asyncStorage.family_id ?? '',
    language,
    lang: language,
    region,
    checksum: '',
    ...fields,
  });
}
/** Notes that the agreements have been read, and whether news are welcome where that was asked. */
export const acceptAgreements = (app: Caller, subscription?: YesNo): Promise<Reply> =>
  changeOwnRecord(app, '/user/update', { is_read: 'Y', ...(subscription && { subscription }) });

export interface Profile {
  first_name: string;
  sex: string;
  /** "MOTHER", "PATERNAL_GRANDFATHER", "CHILD" and the like. */
  relation: string;
  /** Of a child. */
  grade_type?: string;
}
export const updateProfile = (app: Caller, { grade_type, ...profile }: Profile): Promise<Reply> =>
  changeOwnRecord(app, '/user/update', { ...profile, ...(grade_type && { grade_type }) });
/** Which animal stands for somebody without a photo. */
export const updateAnimal = (app: Caller, bg_id: Id): Promise<Reply> =>
  changeOwnRecord(app, '/user/update_bg', { bg_id });

/** How many minutes a day a child may watch; 0 for no limit. */
export const limitDailyTime = (app: Caller, userId: Id, minutes: number): Promise<Reply> =>
  ask(app, 'user', '/time/add', {
    ...identity(app),
    user_id: userId,
    duration: minutes,
    password: app.state.dailyTimePassword,
  });

/** A ready-made form of the school platform, with the fields it wants. */
export const fetchIntranetForm = (app: Caller): Promise<Reply<{ url: string; parms: Fields }>> =>
  ask(app, 'user', '/user/intranet', { ...identity(app), page: '/fishgame' }).then(recordWith('url'));
