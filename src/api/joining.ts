import type { Visitor } from './account';
import { ask, type Caller, DONE, identity, type Reply } from './ask';
import type { Fields } from './client';
import type { Id } from './records';

/** What a parent writes to have an account. */
export interface ParentAccount {
  /** An e-mail address or a phone number: it is what one signs in with. */
  emailPhone: string;
  password: string;
  first_name: string;
}
const placeOf = ({ state }: Caller) => ({
  language: state.language,
  lang: state.language,
  region: state.region,
  device_id: state.deviceId,
});
/** What `register` answers beside the outcomes of every request. */
export const WRONG_FORMAT = 0;
/** The parent has an account already: here, or with the companion app. */
export const hasAccount = ({ result }: Reply): boolean => result === 206 || result === 207;

/** Has a code sent to the new parent; the answer is the token of an account that counts once the code is entered. */
export const register = (app: Caller, parent: ParentAccount, wantsNews: boolean): Promise<Reply<string>> =>
  ask(app, 'user', '/user/register', {
    ...placeOf(app),
    email: parent.emailPhone,
    password: parent.password,
    sex: 'F',
    first_name: parent.first_name,
    relation: 'OTHER',
    subscription: wantsNews ? 'Y' : 'N',
    is_read: 'Y',
  });
/** The same for an address alone registers nobody, but tells whether somebody has an account with it. */
export const askForAccount = (app: Caller, emailPhone: string): Promise<Reply> =>
  ask(app, 'user', '/user/register', { ...placeOf(app), email: emailPhone });

/** Where a grown-up stands in the family, as the cloud calls it. */
export interface Relative {
  relation: string;
  sex: string;
}
/** A code goes to one of them; the other is empty. */
export interface Address {
  email: string;
  tel: string;
}
interface MainlandParent extends Relative, Address {
  first_name: string;
  password: string;
  /** Region and language by their names. */
  regionText: string;
  languageText: string;
}
/** The same in mainland China, for a parent who has accepted the terms. */
export const registerInMainland = (app: Caller, parent: MainlandParent): Promise<Reply<string>> =>
  ask(app, 'user', '/user/register', { ...placeOf(app), is_read: 'Y', ...parent, checksum: '' });

export const verify = (app: Caller, token: string, vcode: string): Promise<Reply> =>
  ask(app, 'user', '/user/verify', {
    access_token: token,
    vcode,
    device_id: app.state.deviceId,
    lang: app.state.language,
  });
export const resendCode = (app: Caller, token: string): Promise<Reply> =>
  ask(app, 'user', '/user/resend', { access_token: token, device_id: app.state.deviceId });

export interface Newcomer {
  first_name: string;
  sex: string;
  /** The number of the animal that stands for the child. */
  bg_id?: Id;
  /** The cloud wants one of every child without a school. */
  birthday?: string;
  grade_type?: string;
  /** Of a pupil: the token of the school account. */
  kid_token?: string;
}
const IS_IN = 211;
async function join(app: Caller, fields: Fields): Promise<Reply<Id>> {
  const reply = await ask<Id>(app, 'user', '/family/add_member', { ...placeOf(app), ...fields });
  // Elsewhere this stands for a token that has ended.
  const isIn = reply.result === IS_IN && app.state.region === 'cn';
  return isIn ? { ...reply, result: DONE } : reply;
}
/** Takes a child into the family; the answer is its number. */
export const addMember = (app: Visitor, token: string, child: Newcomer): Promise<Reply<Id>> =>
  join(app, {
    access_token: token,
    relation: 'CHILD',
    ...child,
    family_id: app.state.asyncStorage.family?.[0]?.family_id ?? '',
    apn_token: app.state.notificationToken,
  });
/** Asks another grown-up into the family of whoever is signed in. */
export const inviteRelative = (app: Caller, relative: Relative & Address): Promise<Reply<Id>> =>
  join(app, {
    ...identity(app),
    ...relative,
    family_id: app.state.asyncStorage.family_id ?? '',
    password: '',
    checksum: '',
  });
