import { circle, ellipse, emoji, place } from './svg';

/** The drawing of the emoji set, the ground behind it, and what it wears. */
const people = {
  mother: ['woman-light', '#ffd9a8', '#3fa796'],
  father: ['man-light', '#bfe3f7', '#5b7fb5'],
  grandmother: ['old-woman-light', '#fbc9d8', '#8e4a8f'],
  grandfather: ['old-man-light', '#c9ecd6', '#945700'],
  relative: ['person-light', '#d9cdf2', '#e59800'],
} as const;

const round = (drawing: string) =>
  `<clipPath id="round">${circle(60, 60, 60, '#fff')}</clipPath><g clip-path="url(#round)">${drawing}</g>`;

/** The grown-ups of a family, for whoever says which of them they are; 120 square. */
export const relatives = Object.entries(people).map(([name, [head, ground, clothes]]) => ({
  name,
  drawing: round(
    circle(60, 60, 60, ground) + ellipse(60, 128, 44, 36, clothes) + place(emoji(head, 86), { x: 60, y: 59 }),
  ),
}));
