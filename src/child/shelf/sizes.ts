import { type Shape, shapeOf } from '../../ui/shape';

interface Proportions {
  /** The part of the height that the strip of courses takes is one of so many. */
  total: number;
  /** So many of them belong to the cards. */
  middle: number;
  /** Without columns the cards stand in one row. */
  columns: number;
}
const FOOT = 0.8;
const PROPORTIONS: Record<Shape, Proportions> = {
  phoneAcross: { total: 4.2, middle: 2.4, columns: 0 },
  tabletAcross: { total: 6.8, middle: 4, columns: 4 },
  phone: { total: 8, middle: 6.2, columns: 2 },
  tablet: { total: 8.6, middle: 6.8, columns: 3 },
};

export interface ShelfSizes {
  columns: number;
  /** Heights of the three rows as parts of their sum. */
  rows: [strip: number, cards: number, foot: number];
  foot: number;
  /** A round picture of the strip with its name and the space around it. */
  course: { width: number; height: number };
  card: { width: number; height: number };
}
export function shelfSizes(width: number, height: number): ShelfSizes {
  const { total, middle, columns } = PROPORTIONS[shapeOf(width, height)];
  const strip = Math.floor(height / total);
  const high = Math.floor((height * middle) / total);
  const wide = Math.floor(width / (columns || 1));
  return {
    columns,
    rows: [1, middle, FOOT],
    foot: (height * FOOT) / (1 + middle + FOOT),
    course: { width: strip - 12, height: strip },
    card: columns
      ? { width: wide, height: Math.floor(wide * 0.75) }
      : { width: Math.floor((high * 3.8) / 3), height: high },
  };
}
