import { backendTokenLoginRequest, intranetPage } from '../api/legacyPages';
import type { PageSource } from '../platform/WebPage.types';
import type { App } from './App';

/** A web game: by its address, or by its name. */
export interface GameViewParams {
  url?: string;
  /** The aquarium, the capsule machine, or the small game of a weekday. */
  type?: 'coralcaper' | 'awardactivity' | 'weekdaygame';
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

/** Where a game is played; each opening signs in anew. None where the school platform lets nobody in. */
export async function gamePage(
  app: App,
  { url, type, weekday }: GameViewParams,
): Promise<PageSource | undefined> {
  if (url) return { uri: url };
  if (type === 'coralcaper') return intranetPage(app, true);
  if (type === 'awardactivity') return awardPage(app);
  const day = WEEKDAYS[Number(weekday) - 1];
  return type === 'weekdaygame' && day ? weekdayPage(app, day) : undefined;
}
