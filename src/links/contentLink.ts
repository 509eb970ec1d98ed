import type { Deployment } from '../../deployment/types';
import { resourceTypeOf } from '../app/launcher/resourceTypes';

type Hosts = Pick<Deployment, 'webHosts' | 'legacyWebHosts'>;
export type PrintedHosts = Hosts & Pick<Deployment, 'printedHosts'>;
type ContentKind = 'course' | 'resource' | 'oldresource';
interface ContentLink {
  kind: ContentKind;
  code: string;
  /** The code is one of today's ids, not one of the older platform's. */
  isNew: boolean;
}

const PLACES = {
  preproduction: ['', '/hk', '/hk/en', '/mo', '/mo/en', '/tw', '/tw/en'],
  live: ['', '/hk', '/hk/en', '/mo', '/mo/en'],
  taiwan: ['', '/en'],
  mainland: ['', '/en'],
} as const;
interface ContentPage {
  kind: ContentKind;
  host: string;
  /** How its path begins. */
  path: string;
}
const pagesOf = (site: keyof typeof PLACES, host: string): ContentPage[] =>
  (['course', 'resource'] as const).flatMap((kind) =>
    PLACES[site].map((place) => ({ kind, host, path: `${place}/${kind}` })),
  );
const oldPage = (host: string): ContentPage => ({ kind: 'oldresource', host, path: '/resource' });

/** The pages of the product's sites that the app opens by itself. */
export const contentPages = ({ webHosts, legacyWebHosts }: Hosts): ContentPage[] => [
  ...(Object.keys(PLACES) as (keyof typeof PLACES)[]).flatMap((site) => pagesOf(site, webHosts[site])),
  ...Object.values(legacyWebHosts).map(oldPage),
];
/** Those that printed codes may name. */
export const printedPages = ({ printedHosts, ...hosts }: PrintedHosts): ContentPage[] => [
  ...contentPages(hosts),
  ...printedHosts.mainland.flatMap((host) => pagesOf('mainland', host)),
  ...printedHosts.legacy.map(oldPage),
];

const isNumber = (text = ''): boolean => !Number.isNaN(Number.parseInt(text, 10));

/**
 * What a link names: "plum7", "1202", or "1202/answer" for a document of a lesson. Only the app's own links say it in a
 * parameter: those of web pages come from mail and chat programs.
 */
export function codeOf(link: string): string {
  const [, own] = /^zoakids:[^?]*\?[^=&]*=([^&#]*)/.exec(link) ?? [];
  if (own !== undefined) return own;
  const [, path = ''] = /\/(?:course|(?:old)?resource)\/([^?#]*)/.exec(link) ?? [];
  const [last = '', before] = path.split('/').filter(Boolean).reverse();
  return isNumber(before) && !isNumber(last) ? `${before}/${last}` : last;
}

const OWN_LINKS = (['course', 'resource', 'oldresource'] as const).map((kind) => ({
  kind,
  start: `zoakids://${kind}`,
}));
/** Which course or resource a link to one of these pages names; nothing for any other link. Some stand in other text. */
export function readContentLink(text: string, pages: ContentPage[]): ContentLink | undefined {
  const webLinks = pages.map(({ kind, host, path }) => ({ kind, start: `https://${host}${path}` }));
  const [first] = [...OWN_LINKS, ...webLinks]
    .map(({ kind, start }) => ({ kind, at: text.indexOf(start) }))
    .filter(({ at }) => at >= 0)
    .sort((one, other) => one.at - other.at);
  if (!first) return undefined;
  const { kind, at } = first;
  const [link = ''] = text.slice(at).split(/[\s"'<>()\u0080-\uffff]/, 1);
  return { kind, code: codeOf(link), isNew: kind !== 'oldresource' || link.includes('/resource/main/') };
}

/** What links name besides: the older platform sorted its lessons otherwise. */
const OTHER_WORDS = ['main', 'resource', 'wayfind', 'interest', 'storybook_package', 'storybook_pdf'];
const isTypeWord = (word: string): boolean =>
  resourceTypeOf(word)?.isInLinks || OTHER_WORDS.includes(word.toLowerCase());

interface ResourcePath {
  type: string;
  id: string;
  /** The part of a course series that the path leads to, such as "answer". */
  section?: string;
  isKnownType: boolean;
}
/** ".../type/id" or ".../type/id/section", whatever is added to it. */
export function readResourcePath(path: string): ResourcePath {
  const parts = path
    .replace(/[?#].*/s, '')
    .split('/')
    .filter(Boolean);
  const section = isNumber(parts.at(-1)) ? undefined : parts.pop();
  const [id = '', type = ''] = parts.reverse();
  return {
    type,
    id: id.trim(),
    section,
    isKnownType: isTypeWord(type),
  };
}
