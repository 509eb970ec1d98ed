import type { Language } from '../../deployment/types';
import type { Fields, Visit } from '../http';
import type { Text } from '../making/words';
import type { Invitation } from '../store';
import type { Person, World } from '../world/types';
import { signedInWith } from './signIns';

export interface Answer {
  result: number;
  data?: unknown;
}

/** What every service may use. */
export interface Means {
  world: World;
  now: () => number;
  invite: (path: string, upload: string, link: Visit['link']) => Invitation;
  sendCode: (person: Person) => void;
}
export interface Call extends Means, Pick<Visit, 'fields' | 'link'> {}
export interface MemberCall extends Call {
  me: Person;
}

export type Endpoint = (call: Call) => Answer;
export type Endpoints = Record<string, Endpoint>;

export const done: Answer = { result: 1 };
export const refused: Answer = { result: 0 };
export const incomplete: Answer = { result: 2 };

/** An endpoint for those who are signed in on the device that asks. */
export const forMembers =
  (answer: (call: MemberCall) => Answer): Endpoint =>
  (call) => {
    const me = signedInWith(call.world, call.fields);
    if (typeof me === 'number') return { result: me };
    const signIn = call.world.signIns.get(call.fields.access_token);
    if (signIn && call.fields.lang) signIn.language = languageOf(call.fields);
    return answer({ ...call, me });
  };

export const languages: Language[] = ['zh', 'cn', 'english'];

export const languageOf = ({ lang, language }: Fields): Language =>
  languages.find((one) => one === (lang || language)) ?? 'zh';

/** The script that people read where somebody lives, for requests that name no language. */
export const ownLanguage = ({ region }: Person): Language =>
  region === 'cn' || region === 'my' ? 'cn' : 'zh';

/** The language of the app, for requests that don't name it. */
export const appLanguage = ({ world, fields, me }: MemberCall): Language =>
  world.signIns.get(fields.access_token)?.language ?? ownLanguage(me);

/** A name in the language asked for and in all three. */
export const named = (text: Text, fields: Fields) => ({
  name: text[languageOf(fields)],
  zh_name: text.zh,
  cn_name: text.cn,
  english_name: text.english,
});

/** A piece of a web page, with the whole addresses of what it shows. */
export const linked = (text: string, link: Visit['link']): string =>
  text.replace(/src="(\/[^"]+)"/g, (_all, file) => `src="${link(file)}"`);
export const described = (text: Text, fields: Fields) => ({
  description: text[languageOf(fields)],
  zh_description: text.zh,
  cn_description: text.cn,
  english_description: text.english,
});

/** A list, or the page of it that `offset` and `limit` name; `more` is said of the whole list. */
export function listed<T>(all: T[], { offset, limit }: Fields, row: (one: T) => unknown, more = {}): Answer {
  const start = Number(offset) || 0;
  const page = all.slice(start, start + (Number(limit) || all.length));
  return { result: 1, data: { total: all.length, ...more, rows: page.map(row) } };
}
