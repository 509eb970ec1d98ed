import { grown } from '../../ui/letters';
import { type Shape, shapeOf } from '../../ui/shape';
import { size } from '../../ui/theme';

interface Proportions {
  /** The part of the height that the strip of courses takes is one of so many. */
  total: number;
  /** So many of them belong to the cards. */
  middle: number;
  /** Without columns the cards stand in one row. */
  columns: number;
}
const FOOT = 0.8;
/** A card around its picture: the space beside it, its frame, and the strip with its name. */
const AROUND = 26;
export const cardNameHeight = (): number => grown(44);
const PICTURE = 4 / 3;
/** The name of a course below its round picture. */
const WORDS = 94;
const PROPORTIONS: Record<Shape, Proportions> = {
  phoneAcross: { total: 4.2, middle: 2.4, columns: 0 },
  tabletAcross: { total: 6.8, middle: 4, columns: 4 },
  phone: { total: 8, middle: 6.2, columns: 2 },
  tablet: { total: 8.6, middle: 6.8, columns: 3 },
};

/** The picture of a card where it has all the page. */
export function grownPicture(width: number, height: number) {
  const wide = Math.min(width, height * PICTURE);
  return { width: wide, height: wide / PICTURE };
}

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
  const around = cardNameHeight() + AROUND;
  return {
    columns,
    rows: [1, middle, FOOT],
    foot: (height * FOOT) / (1 + middle + FOOT),
    course: { width: Math.max(strip - 12, grown(WORDS, size.tiny)), height: strip },
    card: columns
      ? { width: wide, height: Math.floor((wide - AROUND) / PICTURE) + around }
      : { width: Math.floor((high - around) * PICTURE) + AROUND, height: high },
  };
}
