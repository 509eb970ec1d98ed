import { backendTokenLoginRequest, intranetPage } from '../api/legacyPages';
import type { Id } from '../api/records';
import { isWebAddress } from '../platform/fileTypes';
import type { PageSource } from '../platform/WebPage.types';
import type { App } from './App';

/** A web game: by its address, or by its name. */
export interface GameViewParams {
  url?: string;
  /** A resource of the older web platform, by its number there. */
  oldResource?: Id;
  /** The aquarium, the same by way of the older platform, the capsule machine, or the small game of a weekday. */
  type?: 'coralcaper' | 'fishgame' | 'awardactivity' | 'weekdaygame';
  /** 1 for Monday to 5 for Friday. */
  weekday?: string | number;
}
const WEEKDAYS = ['mon', 'tue', 'wed', 'thur', 'fri'];

export function awardPage({ state }: App): PageSource {
  const query = new URLSearchParams({
    accessToken: state.asyncStorage.familyToken ?? '',
    deviceID: state.deviceId,
  });
  return { uri: `${state.http}${state.awardHost}/?${query}` };
}
function aquariumPage(app: App): PageSource | undefined {
  const { language, deviceId, asyncStorage } = app.state;
  const { intranet, familyToken = '', id = '' } = asyncStorage;
  // Only whoever belongs to a school is known there.
  if (!intranet?.access_token) return undefined;
  return backendTokenLoginRequest(app, {
    lang: language,
    accessToken: intranet.access_token,
    redirect: 'playground/fishgame',
    account: { accessToken: familyToken, deviceId, userId: id },
    fresh: true,
  });
}
function weekdayPage(app: App, weekday: string): PageSource {
  const { http, weekdayHosts, region, language, asyncStorage } = app.state;
  return backendTokenLoginRequest(app, {
    base: http + weekdayHosts[region],
    lang: language,
    accessToken: asyncStorage.intranet?.access_token ?? '',
    redirect: `html5game/wiskettle/wiskettle_${weekday}/`,
    fresh: true,
  });
}

const oldResourcePage = (app: App, id: Id): PageSource =>
  backendTokenLoginRequest(app, {
    lang: app.state.language,
    accessToken: app.state.asyncStorage.familyToken ?? '',
    redirect: `resource/all_resources/${id}`,
  });

/** Where a game is played; each opening signs in anew. None where the school platform lets nobody in. */
export async function gamePage(
  app: App,
  { url, oldResource, type, weekday }: GameViewParams,
): Promise<PageSource | undefined> {
  if (url) return isWebAddress(url) ? { uri: url } : undefined;
  if (oldResource) return oldResourcePage(app, oldResource);
  if (type === 'coralcaper') return intranetPage(app);
  if (type === 'fishgame') return aquariumPage(app);
  if (type === 'awardactivity') return awardPage(app);
  const day = WEEKDAYS[Number(weekday) - 1];
  return type === 'weekdaygame' && day ? weekdayPage(app, day) : undefined;
}
