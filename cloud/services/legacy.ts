/*
 * Answers the older addresses: settings, server time, a renewed sign-in, a redirect after a token
 * check, and otherwise a page to play on. Paths are tried from top to bottom and the first match
 * answers, so the exact ones stand before the loose patterns. A path that matches nothing still
 * ends in playPage, with an undefined topic.
 */
import { type CloudReply, html, json, reply, type Visit } from '../http';
import { fishGame } from '../pages/games/fish';
import { apology } from '../pages/page';
import { playPage } from '../pages/play';
import { languageOf, type Means } from './service';
import { holderOf, signIn } from './signIns';
import { isTokenLogin } from './tokenLogin';

/** The older web platform: unsigned forms, and pages to play on. */
export function legacy(visit: Visit, { world, now }: Means): CloudReply {
  const { path, fields } = visit;
  if (path === '/api/common/get_config') {
    const { newest, oldest, isForced } = world.release;
    const data = { current_version: newest, min_version: oldest, force_update: isForced ? 'Y' : 'N' };
    return json({ result: 1, data });
  }
  if (path === '/api/thirdparty/server/time') return json({ result: 1, data: { time: now() } });
  if (path === '/api/app/user/gen_access_token') {
    const person = holderOf(world, fields.accessToken);
    return json(person ? { result: 1, data: signIn(world, person, fields.device_id) } : { result: 0 });
  }
  if (path === '/api/curl/backend/token_login') return signInToPage(visit, { world, now });
  if (path.includes('fishgame')) return html(fishGame(languageOf(fields)));
  const [, weekday = ''] = /wiskettle_(\w+)/.exec(path) ?? [];
  // A path ending in "resource/all_resources/ducks" names its topic itself. Otherwise the weekday
  // decides: "wiskettle_wed" gives "wed" and so "apple". The table stands further down, which
  // works because it is read only when a request comes in.
  const [, topic = dayGames[weekday]] = /resource\/all_resources\/([\w-]+)$/.exec(path) ?? [];
  return html(playPage(topic, visit));
}
/** The topic that each day's little game is about. */
const dayGames: Partial<Record<string, string>> = {
  mon: 'elephant',
  tue: 'rabbit',
  wed: 'apple',
  thur: 'ducks',
  fri: 'panda',
};

function signInToPage({ fields, link }: Visit, { world, now }: Pick<Means, 'world' | 'now'>): CloudReply {
  // Both must hold: the form passes as a token login at this moment, and somebody holds its
  // accessToken. Otherwise the visitor gets the apology with status 403.
  if (!isTokenLogin(fields, now()) || !holderOf(world, fields.accessToken)) return html(apology, 403);
  // The leading "./" makes redirect a path relative to /legacy/, even if it begins with a scheme
  // or a slash. Setting lang afterwards replaces one that redirect already carried.
  const place = new URL(`./${fields.redirect}`, link('/legacy/'));
  place.searchParams.set('lang', fields.lang ?? '');
  return reply(303, 'text/plain', '', { location: place.href });
}
