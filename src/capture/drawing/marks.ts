export interface Point {
  x: number;
  y: number;
}
export type DrawingTool = 'polyline' | 'line' | 'rectangle' | 'ellipse';
export interface Ink {
  strokeColor: string;
  /** From 1 to 10. */
  strokeWidth: number;
  fillColor: string;
}
/** One thing that a finger has drawn, with the pen that it was drawn with. It never changes. */
export interface Mark {
  action: DrawingTool;
  /** Everywhere the finger was, in units of the sheet. */
  path: readonly Point[];
  ink: Ink;
}

/** Sheets are so many units wide on every device, however large they are shown. */
export const SHEET_WIDTH = 1000;
const UNITS = 4;
/** How wide its line is, in units of the sheet. */
export const lineOf = ({ ink }: Mark): number => ink.strokeWidth * UNITS;

const at = ({ x, y }: Point): string => `${round(x)} ${round(y)}`;
const round = (value: number): number => Math.round(value * 10) / 10;
const middle = (one: Point, other: Point): Point => ({ x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 });

/** Bends through the middles between the points, so that no corner shows where the finger was fast. */
function strokeThrough(path: readonly Point[]): string {
  const [first, ...rest] = path;
  const last = path[path.length - 1];
  const bends = rest
    .slice(0, -1)
    .map((point, place) => `Q${at(point)} ${at(middle(point, rest[place + 1]))}`);
  return `M${at(first)}${bends.join('')}L${at(last)}`;
}

const SHAPES: Record<DrawingTool, (start: Point, end: Point, path: readonly Point[]) => string> = {
  polyline: (_start, _end, path) => strokeThrough(path),
  line: (start, end) => `M${at(start)}L${at(end)}`,
  rectangle: (start, end) => `M${at(start)}H${round(end.x)}V${round(end.y)}H${round(start.x)}Z`,
  ellipse: (start, end) => {
    const { y } = middle(start, end);
    const radii = `${round(Math.abs(end.x - start.x) / 2)} ${round(Math.abs(end.y - start.y) / 2)}`;
    return `M${at({ x: start.x, y })}A${radii} 0 1 0 ${at({ x: end.x, y })}A${radii} 0 1 0 ${at({ x: start.x, y })}Z`;
  },
};
/** The mark as vectors are written. */
export const outlineOf = ({ action, path }: Mark): string =>
  SHAPES[action](path[0], path[path.length - 1], path);
