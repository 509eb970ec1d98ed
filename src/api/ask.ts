import type { Deployment } from '../../deployment/types';
import { send } from '../platform/http';
import { Client, encodeForm, type Fields, FORM } from './client';
import { clock, momentIn } from './clock';
import { isSameId } from './ids';
import type { Language, Region, Service, SessionRecord } from './records';

/** What a request needs to know of the app. */
export interface Caller {
  state: Pick<
    Deployment,
    'http' | 'baseUrl' | 'oldBaseUrl' | 'appKey' | 'appSecret' | 'dailyTimePassword'
  > & {
    region: Region;
    language: Language;
    cbsEnabled: boolean;
    isNetworkConnected: boolean;
    deviceId: string;
    asyncStorage: SessionRecord;
  };
}
export interface Reply<T = unknown> {
  /** 1 done, -1 no answer that could be read; other numbers mean something per operation. */
  result: number;
  data: T;
}
export const DONE = 1;
export const NO_ANSWER = -1;
/** What was asked for isn't there yet, such as a work that nobody has handed in. */
export const NOTHING_YET = 2;
/** The sign-in has ended. */
export const SIGNED_OUT = 24;
/** Never sent by a service: there was no network, so nothing was asked. */
export const OFFLINE = -1000;
/** Never sent by a service: the device's clock is so wrong that the cloud refuses whatever is signed by it. */
export const WRONG_CLOCK = -1001;
/** Never sent by a service: no answer came, and nobody could find out whether it was done. */
export const UNSURE = -1002;
/** Never sent by a service: whoever has asked isn't signed in any more, and the answer is nobody else's. */
export const ASKED_BEFORE = -1003;
/** Nothing is known: it may be asked again. */
export const isOutage = ({ result }: Pick<Reply, 'result'>): boolean =>
  [NO_ANSWER, OFFLINE, WRONG_CLOCK].includes(result);

export interface AskOptions {
  /** Another region's host and keys. */
  region?: Region;
  /** The region whose keys sign, where they differ from the host's. */
  keysOf?: Region;
  /** Sent although the device counts as offline. */
  evenOffline?: boolean;
}

const tokenOf = ({ state }: Caller): string => state.asyncStorage.familyToken ?? '';
/** Asks a service of the cloud. Never throws; what can't be read counts as no answer. */
export async function ask<T = unknown>(
  caller: Caller,
  service: Service,
  path: string,
  fields: Fields,
  options: AskOptions = {},
): Promise<Reply<T>> {
  const { state } = caller;
  const { region = state.region, keysOf = region, evenOffline } = options;
  if (!state.isNetworkConnected && !evenOffline) return { result: OFFLINE, data: undefined as T };
  const asker = tokenOf(caller);
  const client = new Client(state.appKey[keysOf], state.appSecret[keysOf]);
  const text = await client.post(state.http + state.baseUrl[region][service] + path, {
    data: fields,
    headers: { 'content-type': FORM, cbs: state.cbsEnabled ? 'on' : 'off' },
    setClock: clockSetter(caller),
  });
  return tokenOf(caller) === asker ? readReply<T>(text) : { result: ASKED_BEFORE, data: undefined as T };
}

/** Many may be refused at once: one question is enough for all of them. */
let asking: Promise<void> | undefined;
function clockSetter(caller: Caller): () => Promise<boolean> {
  const before = clock.setting();
  return async () => {
    if (clock.setting() === before)
      asking ??= fetchCloudTime(caller).then((time) => {
        if (time !== undefined) clock.set(time);
        asking = undefined;
      });
    await asking;
    return clock.setting() !== before;
  };
}

export const oldPlatform = ({ state }: Caller, region = state.region): string =>
  state.http + state.oldBaseUrl[region];
/** Asks the older web platform, which wants no signature; by a form where there is one. */
export async function askOldPlatform<T = unknown>(
  caller: Caller,
  path: string,
  form?: Fields,
  region?: Region,
): Promise<Reply<T>> {
  const { status, text } = await send({
    method: form ? 'POST' : 'GET',
    url: `${oldPlatform(caller, region)}/api/${path}`,
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
    body: form && encodeForm(form),
  });
  return readReply<T>(status === 200 ? text : '');
}

/** The time by the cloud's clock, in milliseconds; nothing where it doesn't say. */
export async function fetchCloudTime(caller: Caller): Promise<number | undefined> {
  const path = 'thirdparty/server/time?app_id=DEVELOP';
  const { result, data } = await askOldPlatform<{ time?: number | string }>(caller, path);
  const time = momentIn(result === DONE ? data?.time : undefined);
  return Number.isNaN(time) ? undefined : time;
}

/** Lists come with gaps where a record has been deleted: nobody can use those, but in a page they count. */
const withoutGaps = (name: string, value: unknown): unknown =>
  Array.isArray(value) && name !== 'rows' ? value.filter((entry) => entry !== null) : value;

/** Results arrive as numbers or as decimal text, and data that isn't there may arrive as null. */
export function readReply<T = unknown>(text: string): Reply<T> {
  try {
    const reply = JSON.parse(text, withoutGaps);
    const result = Number.parseInt(reply.result, 10);
    return { ...reply, result: Number.isNaN(result) ? NO_ANSWER : result, data: reply.data ?? undefined };
  } catch {
    return { result: NO_ANSWER, data: undefined as T };
  }
}

/** Who asks, from which device. */
export const identity = (caller: Caller): Fields => ({
  access_token: tokenOf(caller),
  device_id: caller.state.deviceId,
});

/** The school of a staff member, by the person's own entry. */
export const merchantIdOf = ({ id, staff }: SessionRecord): string =>
  String(staff?.find(({ user_id }) => isSameId(user_id, id))?.merchant_id ?? '');

/** For whom the resource service answers; it wants to know with nearly every question. */
export const audience = (caller: Caller): Fields => ({
  ...learner(caller),
  country: caller.state.region.toUpperCase(),
});
/** The same where it answers about somebody's own learning, which is alike in every region. */
export const learner = ({ state }: Caller): Fields => ({
  lang: state.language,
  merchant_id: merchantIdOf(state.asyncStorage),
  checksum: '',
});
