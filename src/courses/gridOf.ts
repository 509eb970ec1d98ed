import { isLow, shapeIn } from '../app/layout';
import type { AppState } from '../app/state';
import type { CourseListEntry } from './courseEntries';

/** The series shows what a child has done of each resource, so its cards take the whole width. */
const SERIES = '3';
export const isSeries = (courseId: string | number): boolean => String(courseId) === SERIES;

export type ScreenSize = Pick<AppState, 'screenWidth' | 'orientation' | 'isTablet'>;
export const isPhoneUpright = (screen: ScreenSize): boolean => shapeIn(screen) === 'phone';

/** Space left free around the list and on every side of a card. */
export const EDGE = 6;
const TEXT_HEIGHT = 72;
/** Held across, a phone shows a whole card below all that lies above the list. */
const LOW_TEXT_HEIGHT = 44;
const STRIP_HEIGHT = 82;
/** On a narrower screen four cards have no room for their names. */
const FOR_FOUR = 600;
/** The sections beside a picture need its height. */
const BESIDE_SECTIONS = 196;

export interface CardGrid {
  columns: number;
  /** A card with the space around it. */
  cell: number;
  /** A line of cards with the space around it, unless a name takes more; see `heightOf` for wide ones. */
  rowHeight: number;
  picture: { width: number; height: number };
  /** Beside the picture is no room for anything but the name. */
  isNarrow: boolean;
  /** Two short lines have to do for the name. */
  isLow: boolean;
}
export function gridOf(screen: ScreenSize, isWide: boolean): CardGrid {
  const isNarrow = isPhoneUpright(screen);
  const columns = isNarrow ? 2 : screen.screenWidth < FOR_FOUR ? 3 : 4;
  const share = Math.floor((screen.screenWidth - 2 * EDGE) / columns) - 2 * EDGE;
  const width = isWide && !isNarrow ? Math.max(share, BESIDE_SECTIONS) : share;
  const picture = { width, height: Math.floor(width * 0.75) };
  const common = { picture, isNarrow, isLow: isLow(screen) };
  const rowHeight = picture.height + 2 * EDGE;
  if (isWide) return { ...common, columns: 1, cell: screen.screenWidth - 2 * EDGE, rowHeight };
  const textHeight = common.isLow ? LOW_TEXT_HEIGHT : TEXT_HEIGHT;
  return { ...common, columns, cell: width + 2 * EDGE, rowHeight: rowHeight + textHeight };
}

/** Narrow wide ones carry their sections below the picture. */
export const entryHeight = (grid: CardGrid, { sectionData }: CourseListEntry): number =>
  grid.columns === 1 && grid.isNarrow && sectionData ? grid.rowHeight + STRIP_HEIGHT : grid.rowHeight;
