import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';
import type { DrawnRows } from './DrawnRows';

/** After a turn, lines still find their heights for so long. */
const SETTLES = 500;

interface List<Row> {
  rows: readonly Row[];
  /** The same for a row that has come anew; never changes itself. */
  keyOf: (row: Row) => unknown;
  /** Left free before a row that is moved into view. */
  lead?: number;
  drawn: () => DrawnRows | null;
  scrollTo: (offset: number) => void;
}
interface Held<Row> {
  /** The first one in view, in which list, and how far from the edge it begins. */
  row?: number;
  rows: readonly Row[];
  gap: number;
  width?: number;
  settles: number;
  isNew: boolean;
}

/**
 * The row that somebody has scrolled to stays in view when columns, sizes or the direction of a list change, and where it
 * is when others come or go. `layout` is what the sizes depend on.
 */
export function useSteadyRow<Row>(list: List<Row>, layout: readonly unknown[]) {
  const { rows, keyOf, lead = 0, drawn, scrollTo } = list;
  const held = useRef<Held<Row>>({ rows, gap: 0, settles: 0, isNew: true }).current;
  const isSettling = () => Date.now() < held.settles;
  const offsetOf = (row?: number) => (row === undefined ? undefined : drawn()?.offsetOf(row));
  const hold = () => {
    const offset = offsetOf(held.row);
    if (offset !== undefined && isSettling()) scrollTo(offset - lead);
  };
  /** From the edge of the window to where a row begins. */
  const gapTo = (row?: number): number => (offsetOf(row) ?? 0) - (drawn()?.offset ?? 0);
  const look = (row?: number) => Object.assign(held, { row, gap: gapTo(row) });
  /** In a newer list it may stand elsewhere. */
  const findAgain = (): boolean => {
    const before = held.row === undefined ? undefined : held.rows[held.row];
    held.rows = rows;
    if (held.row === undefined || before === undefined) return false;
    const isIt = (row?: Row) => row !== undefined && keyOf(row) === keyOf(before);
    const place = isIt(rows[held.row]) ? held.row : rows.findIndex(isIt);
    if (place >= 0) held.row = place;
    return place >= 0;
  };
  useLayoutEffect(() => {
    if (!held.isNew) held.settles = Date.now() + SETTLES;
    held.isNew = false;
  }, layout);
  useLayoutEffect(() => {
    const isFound = held.rows !== rows && findAgain();
    if (isSettling()) hold();
    else if (isFound && Math.abs(gapTo(held.row) - held.gap) >= 1)
      scrollTo((offsetOf(held.row) ?? 0) - held.gap);
    else look(held.row);
  });
  return {
    hold,
    /** A device that is being turned cuts the list short before it is laid out anew: nobody has scrolled then. */
    follow({ layoutMeasurement }: NativeScrollEvent): void {
      const { width } = held;
      // Android tells the same width to other decimals here.
      const isTurning = width !== undefined && Math.abs(layoutMeasurement?.width - width) >= 1;
      if (isSettling() || isTurning) return;
      look(drawn()?.firstInView());
    },
    resize(width: number): void {
      held.width = width;
    },
    /** Somebody moves the list: from now on that counts. */
    letGo(): void {
      held.settles = 0;
    },
  };
}
