import type { ItemContent } from '../../api/records';
import type { SeriesRecord } from '../../api/resources';
import { addressOf } from '../../courses/voices';
import { isWebAddress } from '../../platform/fileTypes';
import type { Clips } from './clips';

/** What the menu leads to: a page to read, the dance, and one to go on with. */
export type OperaPage = 'iSpring' | 'main' | 'extend';
export type ListName = 'game' | 'song' | 'download';
export interface Link {
  name: string;
  link: string;
}
export interface Opera {
  photos: Partial<Record<OperaPage, string>>;
  main: Clips;
  extend: Clips;
  lists: Record<ListName, Link[]>;
  /** The page to read, for grown-ups and for pupils. */
  ebook?: string;
  parentGuide?: string;
  numberOfVideos: number;
  /** What it opens with. */
  first: OperaPage;
}

const PHOTOS: Partial<Record<string, OperaPage>> = { VOCAB: 'iSpring', MAIN: 'main', EXTEND: 'extend' };
const LISTS: Partial<Record<string, ListName>> = { GAME: 'game', KTV: 'song', RECOMMEND: 'download' };
const DANCES: Partial<Record<string, 'main' | 'extend'>> = { MAIN: 'main', EXTEND: 'extend' };
const OTHERS = ['STORYBOOK', 'VOCAB', 'ANSWER', 'ICON'];

/** Sorts what the cloud sends. Each item speaks through its first version; one without any is left out. */
export function operaOf({ images, item }: SeriesRecord): Opera {
  const opera: Opera = {
    photos: {},
    main: {},
    extend: {},
    lists: { game: [], song: [], download: [] },
    numberOfVideos: 0,
    first: 'iSpring',
  };
  for (const { type, file } of images ?? []) {
    const view = PHOTOS[type ?? ''];
    if (view && file) opera.photos[view] = file;
  }
  for (const { section, play_type, lang } of item ?? []) {
    const [version] = lang ?? [];
    if (version) take(opera, section ?? '', play_type ?? '', version);
  }
  return opera;
}

function take(opera: Opera, section: string, code: string, version: ItemContent): void {
  const dance = DANCES[section];
  const list = LISTS[section];
  if (dance || list || OTHERS.includes(section)) opera.first = dance ?? 'iSpring';
  if (dance) {
    opera[dance][code] = addressOf(version);
    opera.numberOfVideos += 1;
  }
  // Whatever else a school writes there never leaves the app.
  if (list && isWebAddress(version.link))
    opera.lists[list].push({ name: version.name ?? '', link: version.link });
  if (section === 'STORYBOOK') opera.ebook = version.file ?? undefined;
  if (section === 'VOCAB') opera.parentGuide = version.file ?? undefined;
}
