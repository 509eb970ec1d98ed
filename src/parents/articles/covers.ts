import { isSameId } from '../../api/ids';
import type { ArticleMenuRecord, Id } from '../../api/records';

const placeOf = ({ sort }: ArticleMenuRecord): number => Number.parseInt(`${sort}`, 10) || 0;
const inOrder = (menus: ArticleMenuRecord[]) =>
  [...menus].sort((one, other) => placeOf(one) - placeOf(other));

/** What lies on the table; the others are parts of these. */
export const coversOf = (menus: ArticleMenuRecord[] = []): ArticleMenuRecord[] =>
  inOrder(menus.filter(({ parent_id }) => (parent_id ?? null) === null));

/** The parts behind a cover, with all of them together as one more. */
export const partsOf = (menus: ArticleMenuRecord[] = [], menuId: Id, all: string): ArticleMenuRecord[] =>
  inOrder([
    { id: menuId, sort: 0, name: all },
    ...menus.filter(({ parent_id }) => isSameId(parent_id, menuId)),
  ]);
