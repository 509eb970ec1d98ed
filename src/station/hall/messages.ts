import type { App } from '../../app/App';

/** A word between the station's page and the app, in both directions. */
interface StationBridgeMessage {
  action: string;
  payload?: unknown;
}

const parsed = (text: string): Partial<StationBridgeMessage> | undefined => {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
};
/** Nothing where the text isn't a message of the station. */
export function readMessage(text: string): StationBridgeMessage | undefined {
  const { action, payload } = parsed(text) ?? {};
  return typeof action === 'string' ? { action, payload: payload || null } : undefined;
}
/** The fields of a payload; empty where there are none. */
export const fieldsOf = (payload: unknown): Record<string, unknown> =>
  typeof payload === 'object' && payload !== null ? { ...payload } : {};
/** The same of a payload that is a text of its own. */
export const fieldsInside = (payload: unknown): Record<string, unknown> =>
  typeof payload === 'string' ? fieldsOf(parsed(payload)) : {};

/** Who is there, and how. */
const signInOf = ({ state }: App) => ({
  access_token: state.asyncStorage.familyToken ?? '',
  device_id: state.deviceId,
  region: state.region,
  lang: state.language,
  env: state.environment,
  app_version: state.version,
});
export const stationAddress = (app: App): string => {
  const { http, environment, stationHosts } = app.state;
  const host = stationHosts[environment === 'live' ? 'live' : 'staging'];
  return `${http}${host}/?${new URLSearchParams(signInOf(app))}`;
};
export const signInMessage = (app: App): string =>
  JSON.stringify({ action: 'postAuthenToken', payload: signInOf(app) } satisfies StationBridgeMessage);
