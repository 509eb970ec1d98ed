import type { Deployment } from '../../deployment/types';
import { sha256Hex } from '../platform/crypto';
import type { PageSource } from '../platform/WebPage.types';
import { fetchIntranetForm } from './account';
import { type Caller, DONE, oldPlatform } from './ask';
import { encodeForm } from './client';
import { clock } from './clock';
import type { Id, Language } from './records';

/** A page that opens with a form sent to it. */
type PageRequest = Extract<PageSource, { method: 'POST' }>;

const PAGE_HEADERS = {
  Accept: 'text/html',
  'Accept-Language': 'US-en',
  'Content-Type': 'application/x-www-form-urlencoded',
};
/** `fresh` pages are never taken from the web view's memory. */
const pageForm = (uri: string, body: string, fresh = false): PageRequest => ({
  uri,
  method: 'POST',
  headers: { ...PAGE_HEADERS, ...(fresh ? { 'Cache-Control': 'no-cache' } : {}) },
  body,
});

interface TokenLogin {
  /** Scheme and host of the older web platform; the region's own where there is none. */
  base?: string;
  lang: Language;
  accessToken: string;
  /** Path to land on, without a leading "/". */
  redirect: string;
  /** Only the long form tells who signs in, on which device. */
  account?: { accessToken: string; deviceId: string; userId: Id };
  fresh?: boolean;
}
const KEY_LENGTH = 20;

/** Shows the older web platform that a form comes from this app. */
function requestKey(
  { action, offset, constant }: Deployment['tokenLogin'],
  time: string,
  accessToken: string,
): string {
  return sha256Hex(action + time + accessToken + constant).slice(offset, offset + KEY_LENGTH);
}

/** The form that signs a user in to the older web platform and leads on to one of its pages. */
export function backendTokenLoginRequest(
  caller: Caller & { state: Pick<Deployment, 'tokenLogin'> },
  { base, lang, accessToken, redirect, account, fresh }: TokenLogin,
): PageRequest {
  const time = String(Math.floor(clock.now() / 1000));
  const who = account && {
    access_token: account.accessToken,
    device_id: account.deviceId,
    new_user_id: account.userId,
  };
  const fields = {
    accessToken,
    ...who,
    lang,
    redirect,
    app_id: 'DEVELOP',
    time,
    key: requestKey(caller.state.tokenLogin, time, accessToken),
  };
  return pageForm(`${base || oldPlatform(caller)}/api/curl/backend/token_login`, encodeForm(fields), fresh);
}

/** A ready-made form of the school platform; none when the user service gives none. */
export async function intranetPage(app: Caller): Promise<PageRequest | undefined> {
  const reply = await fetchIntranetForm(app);
  if (reply.result !== DONE || !reply.data?.url) return undefined;
  // The service has encoded its fields itself.
  const fields = Object.entries(reply.data.parms ?? {}).map(([name, value]) => `${name}=${value}`);
  return pageForm(reply.data.url, fields.join('&'), true);
}
