/*
 * Makes and checks the signed form of a web view's sign-in. Both sides derive the key with
 * `requestKey`, so a changed time or token no longer fits it.
 */
import { createHash } from 'node:crypto';
import { localKeys } from '../../deployment/keys.local';
import type { Fields } from '../http';

const { action, offset, constant } = localKeys.tokenLogin;
const keyLength = 20;
const goodFor = 15 * 60;

function requestKey(time: string, accessToken: string): string {
  const digest = createHash('sha256').update(`${action}${time}${accessToken}${constant}`).digest('hex');
  return digest.slice(offset, offset + keyLength);
}

/** The form with which a web view signs in to the older platform. */
export function tokenLoginForm(accessToken: string, lang: string, redirect: string, now: number): Fields {
  const time = `${Math.floor(now / 1000)}`;
  return { accessToken, lang, redirect, app_id: 'DEVELOP', time, key: requestKey(time, accessToken) };
}

/**
 * The time is in seconds and may differ by 15 minutes either way; a missing one counts as 0 and is
 * too old.
 */
export const isTokenLogin = ({ time = '', accessToken = '', key }: Fields, now: number): boolean =>
  Math.abs(now / 1000 - Number(time)) <= goodFor && key === requestKey(time, accessToken);
