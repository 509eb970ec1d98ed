import drawings from '@iconify-json/fluent-emoji-flat/icons.json';
import { ellipse } from './shapes';

export interface Pose {
  flip?: boolean;
  /** Degrees, clockwise. */
  turn?: number;
  /** How high it is above its shadow. */
  up?: number;
  /** Width and height against each other: 1.1 is flat and wide, 0.9 tall and thin. */
  squash?: number;
  /** Colours to replace, as { '#212121': '#7a4a2b' }. */
  dye?: Record<string, string>;
}

const icons = drawings.icons as Record<string, { body: string }>;

function bodyOf(name: string, dye: Record<string, string> = {}): string {
  const drawing = icons[name];
  if (!drawing) throw new Error(`There is no drawing "${name}"`);
  return Object.entries(dye).reduce((body, [from, to]) => body.replaceAll(from, to), drawing.body);
}

/** A drawing with its middle at the point. */
export function draw(name: string, x: number, y: number, size: number, pose: Pose = {}): string {
  const { flip = false, turn = 0, squash = 1, dye } = pose;
  const scale = size / 32;
  const across = scale * squash * (flip ? -1 : 1);
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${across} ${scale / squash}) translate(-16 -16)">` +
    `${bodyOf(name, dye)}</g>`
  );
}

/** A drawing with its feet at the point and a shadow below them. */
export function stand(name: string, x: number, y: number, size: number, pose: Pose = {}): string {
  const { squash = 1, up = 0 } = pose;
  return shadow(x, y, size) + draw(name, x, y - up - (size / squash) * 0.44, size, pose);
}

export const shadow = (x: number, y: number, size: number) =>
  `<g opacity="0.14">${ellipse(x, y, size * 0.42, size * 0.065, '#1d3b2a')}</g>`;
