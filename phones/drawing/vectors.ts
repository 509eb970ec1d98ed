import type { Props, View } from '../view';
import { colour } from './looks';

type Attributes = Record<string, unknown>;

/** Pictures made of lines tell their colours by kind: one of their own, or the one around them. */
const paint = (brush: unknown): string => {
  const { type, payload } = (brush ?? {}) as { type?: number; payload?: unknown };
  return brush == null ? 'none' : type === 0 ? colour(payload) : 'currentColor';
};
const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];
/** What a shape says itself. The rest it has from those around it. */
const INHERITED: Record<string, (value: never) => unknown> = {
  fill: paint,
  fillOpacity: Number,
  stroke: paint,
  strokeOpacity: Number,
  strokeWidth: Number,
  strokeLinecap: (cap: number) => CAPS[cap],
  strokeLinejoin: (join: number) => JOINS[join],
  strokeDasharray: (lengths: number[]) => lengths?.join(' '),
};
const dashed = (name: string): string => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const attributes = (all: Attributes): string =>
  Object.entries(all)
    .filter(([, value]) => value != null)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

function common({ propList, matrix, opacity, ...props }: Props): Attributes {
  const own = ((propList ?? []) as string[]).filter((name) => INHERITED[name]);
  return {
    ...Object.fromEntries(
      own.map((name) => [dashed(name), (INHERITED[name] as (value: unknown) => unknown)(props[name])]),
    ),
    opacity,
    transform: matrix && `matrix(${(matrix as number[]).join(' ')})`,
  };
}

const SHAPES: Record<string, [tag: string, ...own: string[]]> = {
  RNSVGPath: ['path', 'd'],
  RNSVGCircle: ['circle', 'cx', 'cy', 'r'],
  RNSVGGroup: ['g'],
};
function shapeOf({ kind, props, children }: View): string {
  const [tag, ...own] = SHAPES[kind] ?? ['g'];
  const named = Object.fromEntries(own.map((name) => [name, props[name]]));
  return `<${tag}${attributes({ ...named, ...common(props) })}>${children.map(shapeOf).join('')}</${tag}>`;
}

/** A picture made of lines. */
export function vectorOf({ props, children }: View, style: string): string {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align = 'xMidYMid', meetOrSlice } = props;
  const fit = align === 'none' ? align : `${align} ${meetOrSlice === 1 ? 'slice' : 'meet'}`;
  const box = vbWidth ? { viewBox: [minX, minY, vbWidth, vbHeight].join(' '), preserveAspectRatio: fit } : {};
  return `<svg${attributes({ style, ...box })}>${children.map(shapeOf).join('')}</svg>`;
}
