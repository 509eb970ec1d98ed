import type { Deployment } from '../../deployment/types';
import { Client, type Fields, FORM } from './client';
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
/** The sign-in has ended. */
export const SIGNED_OUT = 24;
/** Never sent by a service: there was no network, so nothing was asked. */
export const OFFLINE = -1000;
/** Nothing is known: it may be asked again. */
export const isOutage = ({ result }: Pick<Reply, 'result'>): boolean =>
  result === NO_ANSWER || result === OFFLINE;

export interface AskOptions {
  /** Another region's host and keys. */
  region?: Region;
  /** The region whose keys sign, where they differ from the host's. */
  keysOf?: Region;
  /** Sent although the device counts as offline. */
  evenOffline?: boolean;
}

/** Asks a service of the cloud. Never throws; what can't be read counts as no answer. */
export async function ask<T = unknown>(
  { state }: Caller,
  service: Service,
  path: string,
  fields: Fields,
  { region = state.region, keysOf = region, evenOffline }: AskOptions = {},
): Promise<Reply<T>> {
  if (!state.isNetworkConnected && !evenOffline) return { result: OFFLINE, data: undefined as T };
  const client = new Client(state.appKey[keysOf], state.appSecret[keysOf]);
  const text = await client.post(state.http + state.baseUrl[region][service] + path, {
    data: fields,
    headers: { 'content-type': FORM, cbs: state.cbsEnabled ? 'on' : 'off' },
  });
  return readReply<T>(text);
}

/** Lists come with gaps where a record has been deleted: nobody can use those. */
const withoutGaps = (_name: string, value: unknown): unknown =>
  Array.isArray(value) ? value.filter((entry) => entry !== null) : value;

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
export const identity = ({ state }: Caller): Fields => ({
  access_token: state.asyncStorage.familyToken ?? '',
  device_id: state.deviceId,
});

/** The school of a staff member, by the person's own entry. */
export const merchantIdOf = ({ id, staff }: SessionRecord): string =>
  String(staff?.find(({ user_id }) => String(user_id) === String(id))?.merchant_id ?? '');

/** For whom the resource service answers; it wants to know with nearly every question. */
export const audience = ({ state }: Caller): Fields => ({
  lang: state.language,
  country: state.region.toUpperCase(),
  merchant_id: merchantIdOf(state.asyncStorage),
  checksum: '',
});
