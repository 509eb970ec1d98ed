import type { Deployment } from '../../deployment/types';

type Hosts = Pick<Deployment, 'webHosts' | 'legacyWebHosts'>;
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
/** The pages of the product's sites that the app opens by itself. */
export const contentPages = ({ webHosts, legacyWebHosts }: Hosts): ContentPage[] => [
  ...(['course', 'resource'] as const).flatMap((kind) =>
    (Object.keys(PLACES) as (keyof typeof PLACES)[]).flatMap((host) =>
      PLACES[host].map((place) => ({ kind, host: webHosts[host], path: `${place}/${kind}` })),
    ),
  ),
  ...Object.values(legacyWebHosts).map((host) => ({ kind: 'oldresource' as const, host, path: '/resource' })),
];

/** Scanned codes wrap a link in other text, so it counts wherever it stands. */
function kindOf(url: string, hosts: Hosts): ContentKind | undefined {
  const pages = contentPages(hosts);
  return (['course', 'resource', 'oldresource'] as const).find(
    (kind) =>
      url.includes(`zoakids://${kind}`) ||
      pages.some((page) => page.kind === kind && url.includes(`https://${page.host}${page.path}`)),
  );
}

/** The value of the first parameter, or what stands behind the last "/". */
export function codeOf(url: string): string {
  const [, query] = /\?([^&]*)/.exec(url) ?? [];
  if (query === undefined) return url.slice(url.lastIndexOf('/') + 1);
  return query.split('=')[1] ?? '';
}
const LANGUAGE_TAILS = ['/?lan=english', '/?lan=zh', '/?lan=cn'];

/** Which course or resource a link names; nothing for any other link. */
export function readContentLink(url: string, hosts: Hosts): ContentLink | undefined {
  const kind = kindOf(url, hosts);
  if (!kind) return undefined;
  const plain =
    kind === 'oldresource' ? LANGUAGE_TAILS.reduce((text, tail) => text.replace(tail, ''), url) : url;
  return { kind, code: codeOf(plain), isNew: kind !== 'oldresource' || plain.includes('/resource/main/') };
}

const TYPE_WORDS = new Set(
  'main trekway storybook_package resource wayfind learn news science nestling storybook_video storybook_pdf audio video song_english song_zh song_cn download worksheet document interest mc img_real img_line_graph img_cartoon sunny_leaf mix dr_quill cantonese_opera html5_game'.split(
    ' ',
  ),
);
interface ResourcePath {
  type: string;
  id: string;
  /** The part of a course series that the path leads to, such as "answer". */
  section?: string;
  isKnownType: boolean;
}
/** ".../type/id" or ".../type/id/section". */
export function readResourcePath(path: string): ResourcePath {
  const parts = path.split('/');
  const last = parts.at(-1) ?? '';
  const hasSection = Number.isNaN(Number.parseInt(last, 10));
  const [type = '', id = ''] = hasSection ? [parts.at(-3), parts.at(-2)] : [parts.at(-2), last];
  return {
    type,
    id: (id.replace(/#/g, '').split('?')[0] ?? '').trim(),
    ...(hasSection ? { section: last } : {}),
    isKnownType: TYPE_WORDS.has(type.toLowerCase()),
  };
}
