import type { Visitor } from './account';
import { ask, type Caller, type Reply } from './ask';
import type { Id } from './records';

/** What a parent writes to have an account. */
export interface ParentAccount {
  /** An e-mail address or a phone number: it is what one signs in with. */
  emailPhone: string;
  password: string;
  first_name: string;
}
/** Has a code sent to the new parent; the answer is the token of an account that counts once the code is entered. */
export function register(app: Caller, parent: ParentAccount, wantsNews: boolean): Promise<Reply<string>> {
  const { language, region, deviceId } = app.state;
  return ask(app, 'user', '/user/register', {
    email: parent.emailPhone,
    language,
    password: parent.password,
    region,
    sex: 'F',
    first_name: parent.first_name,
    relation: 'OTHER',
    subscription: wantsNews ? 'Y' : 'N',
    is_read: 'Y',
    device_id: deviceId,
    lang: language,
  });
}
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
  bg_id: Id;
  /** The cloud wants one of every child without a school. */
  birthday?: string;
  /** Of a pupil: the token of the school account. */
  kid_token?: string;
}
/** Takes a child into the family; the answer is its number. */
export function addMember(app: Visitor, token: string, child: Newcomer): Promise<Reply<Id>> {
  const { deviceId, asyncStorage, language, region, notificationToken } = app.state;
  return ask(app, 'user', '/family/add_member', {
    access_token: token,
    device_id: deviceId,
    relation: 'CHILD',
    ...child,
    family_id: asyncStorage.family?.[0]?.family_id ?? '',
    language,
    lang: language,
    region,
    apn_token: notificationToken,
  });
}
