import type { Point } from './marks';

/** Where a finger has been since it came down. */
export interface Way {
  /** In points of the window. */
  places: Point[];
  /** Which of them it was at when the newest finger came down: a hand that rests shifts a little all the time. */
  since: number;
}

/** A hand that rests moves less. */
const STILL = 8;
/** Who has gone so far draws a line, whatever else touches the paper. */
const LINE = 32;

const stepFrom = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });
const lengthOf = ({ x, y }: Point): number => Math.hypot(x, y);
const lastOf = ({ places }: Way): Point => places[places.length - 1];
const hasGone = ({ places }: Way, distance: number): boolean =>
  places.some((place) => lengthOf(stepFrom(places[0], place)) >= distance);

/** False where it is there already: devices name all fingers when one has moved, and some tell twice. */
export function goTo({ x, y }: Point, way: Way): boolean {
  if (lengthOf(stepFrom(lastOf(way), { x, y })) === 0) return false;
  way.places.push({ x, y });
  return true;
}
export const hasDrawn = (way: Way): boolean => hasGone(way, LINE);
/** The heel of a hand lies below its finger, and may shift before that comes down. */
export const isMeantRather = (way: Way, other: Way): boolean =>
  !hasGone(other, STILL) || lastOf(way).y < lastOf(other).y;

interface Drawing {
  finger: string;
  /** The others are hands. */
  isSure: boolean;
}
/**
 * What several want that touch the paper; nobody can tell before one has gone a little. Two that part or meet want it
 * closer, and two that move at all once it is.
 */
export function wishOf(ways: ReadonlyMap<string, Way>, isCloser: boolean): Drawing | 'zoom' | undefined {
  const [first, second] = [...ways]
    .map(([finger, way]) => ({ finger, way, step: stepFrom(way.places[way.since], lastOf(way)) }))
    .sort((one, other) => lengthOf(other.step) - lengthOf(one.step));
  const distance = lengthOf(first.step);
  if (distance < STILL) return undefined;
  const isSure = distance >= LINE;
  const doBothMove = lengthOf(second.step) > Math.max(STILL / 2, distance / 4);
  if (!doBothMove) return { finger: first.finger, isSure };
  const areOpposed = first.step.x * second.step.x + first.step.y * second.step.y < 0;
  if (areOpposed || isCloser) return 'zoom';
  return { finger: (isMeantRather(second.way, first.way) ? second : first).finger, isSure };
}
