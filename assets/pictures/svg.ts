import { icons as drawings } from '@iconify-json/fluent-emoji-flat';

export const colours = {
  green: '#56C244',
  orange: '#e59800',
  blue: '#428bd4',
  plum: '#8e4a8f',
  ink: '#3b2a40',
  blossom: '#ffb7d5',
  bark: '#9a6a4b',
};

export interface Place {
  x?: number;
  y?: number;
  scale?: number;
  turn?: number;
  flip?: boolean;
}

/** Puts a drawing made around its own zero point somewhere else. */
export function place(drawing: string, { x = 0, y = 0, scale = 1, turn = 0, flip = false }: Place) {
  const width = flip ? -scale : scale;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${width} ${scale})">${drawing}</g>`;
}

/** A drawing and its mirror image, for whatever comes in pairs. */
export const pair = (drawing: string) => drawing + place(drawing, { flip: true });

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

export const shape = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** A shape whose corners are rounded by an edge of its own colour. */
export const rounded = (d: string, fill: string, edge: number) =>
  shape(d, fill, `stroke="${fill}" stroke-width="${edge}" stroke-linejoin="round"`);

/** A line with round ends. */
export const line = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

/** A drawing of the emoji set, `size` wide around its zero point. */
export function emoji(name: string, size: number) {
  const drawing = drawings.icons[name];
  if (!drawing) throw new Error(`The emoji set has no "${name}"`);
  return place(place(drawing.body, { x: -16, y: -16 }), { scale: size / 32 });
}

interface Lettering {
  x?: number;
  y?: number;
  size: number;
  fill: string;
  font?: string;
  anchor?: 'start' | 'middle';
}

export const text = (
  words: string,
  { x = 0, y = 0, size, fill, font = 'Fredoka', anchor = 'middle' }: Lettering,
) =>
  `<text x="${x}" y="${y}" font-family="${font}" font-weight="700" font-size="${size}" text-anchor="${anchor}" fill="${fill}">${words}</text>`;

/** Shows a drawing through a window with round corners. */
export const framed = (drawing: string, width: number, height: number, radius: number) =>
  `<clipPath id="frame">${box(0, 0, width, height, radius, '#000')}</clipPath><g clip-path="url(#frame)">${drawing}</g>`;
