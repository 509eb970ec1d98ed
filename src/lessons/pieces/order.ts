import type { ResourceItemRecord } from '../../api/records';

type Items = readonly ResourceItemRecord[];

export const isFilm = ({ item_type }: ResourceItemRecord): boolean =>
  item_type === 'video' || item_type === 'adaptor';

/** What a section shows one after the other: news and experiments have their other pieces on the menu. */
export const itemsInOrder = (resourceType: string, items: Items): ResourceItemRecord[] =>
  items
    .filter((item) => isFilm(item) || !['news', 'science'].includes(resourceType))
    .sort((one, other) => Number(one.sort ?? 0) - Number(other.sort ?? 0));

/** Whether one film follows the other and all else is left out: never with a single one, always with nothing but films. */
export function isAutoAtStart(items: Items, isWanted: boolean): boolean {
  const films = items.filter(isFilm).length;
  return films > 1 && (isWanted || films === items.length);
}

/** The next item before or after one; none at the ends. */
export function neighbourOf(items: Items, place: number, step: 1 | -1, isAuto: boolean): number | undefined {
  for (let next = place + step; items[next]; next += step) if (!isAuto || isFilm(items[next])) return next;
  return undefined;
}

export const firstFilm = (items: Items): number => Math.max(0, items.findIndex(isFilm));
