import { heldLine, letterScale, styledScale } from '../platform/letters';
import { size } from './theme';

/** Large letters are read as they are, and leave no room to grow: as on most phones, none gain more than this. */
const GAIN = 12;
/** How many times as large letters of a size may become for those who see badly. */
export const growthOf = (points: number): number => 1 + GAIN / points;

export function letters(points: number, line = Math.round(points * 1.35), most = growthOf(points)) {
  const scale = styledScale(most);
  return {
    fontSize: points * scale,
    lineHeight: Math.round(line * scale * heldLine(most, growthOf(points))),
  };
}
/** How long something becomes that is measured by letters of a size. */
export const grown = (length: number, points: number = size.body): number =>
  Math.round(length * Math.min(letterScale(), growthOf(points)));
