import { evenColumns } from '../../ui/evenColumns';
import { grown } from '../../ui/letters';

export const OPTION_GAP = 12;
/** The strip below a picture, with its name. */
const NAME = 34;
/** Room for most names. In less they don't grow with the letters of the device, nor does their strip. */
const LONG_NAME = 90;
/** On a smaller picture there is nothing to see. */
const LEAST = 78;
/** Width through height: pictures are drawn in the first, and may lose a little at both sides to be larger. */
const WIDEST = 4 / 3;
const HIGHEST = 1;

interface Room {
  width: number;
  height: number;
}
export interface OptionSize extends Room {
  columns: number;
  /** How high the strip with its name is. */
  name: number;
}
/** As large as all options of a question can be together, and their names as large as they can be there. */
export function optionSize(count: number, room: Room): OptionSize {
  const large = sizeWith(grown(NAME), count, room);
  return large.width < grown(LONG_NAME) ? sizeWith(NAME, count, room) : large;
}
export const isNameLarge = ({ name }: OptionSize): boolean => name === grown(NAME);
export const nameKind = ({ width }: Room): 'large' | 'body' | 'tiny' =>
  width > 220 ? 'large' : width < LONG_NAME ? 'tiny' : 'body';
/** The sign of a verdict leaves most of a small picture in view. */
export const signSide = ({ width }: Room): number => Math.min(44, Math.round(width * 0.36));

function sizeWith(name: number, count: number, room: Room): OptionSize {
  const tries = Array.from({ length: count }, (_, place) => {
    const columns = place + 1;
    const rows = Math.ceil(count / columns);
    const across = (room.width - OPTION_GAP * (columns - 1)) / columns;
    const down = (room.height - OPTION_GAP * (rows - 1)) / rows - name;
    const width = Math.floor(Math.max(LEAST, Math.min(across, down * WIDEST)));
    const picture = Math.min(Math.max(down, width / WIDEST), width / HIGHEST);
    return { columns, width, height: Math.floor(picture + name), isOutside: width > across };
  });
  const even = tries.filter(({ columns }) => columns === evenColumns(count, columns));
  const inside = even.filter(({ isOutside }) => !isOutside);
  const areaOf = ({ width, height }: Room) => width * height;
  // Of equal ones those that need fewer rows.
  const { columns, width, height } = (inside.length ? inside : even).reduce((best, next) =>
    areaOf(next) < areaOf(best) ? best : next,
  );
  return { columns, width, height, name };
}
