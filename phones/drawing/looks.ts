import { faceOf } from '../letters';
import { type Props, paddingsOf, SIDES } from '../view';

const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'] as const;
const BLACK = 0xff000000;

/** Phones are told a colour as one number: how dense it is, then red, green and blue. */
export function colour(value: unknown): string {
  if (typeof value === 'string') return value;
  if (typeof value !== 'number') return 'transparent';
  const [dense, red, green, blue] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255) as number[];
  return `rgb(${red} ${green} ${blue} / ${(dense as number) / 255})`;
}
export const points = (value: unknown): string => (typeof value === 'string' ? value : `${Number(value)}px`);

interface Shadow {
  offsetX: number;
  offsetY: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: unknown;
  inset?: boolean;
}
const shadowOf = ({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset }: Shadow): string =>
  `${inset ? 'inset ' : ''}${[offsetX, offsetY, blurRadius, spreadDistance].map(points).join(' ')} ${colour(color ?? BLACK)}`;

interface Gradient {
  direction: { type: 'angle' | 'keyword'; value: number | string };
  colorStops: { color: unknown; position: unknown }[];
}
const gradientOf = ({ direction: { type, value }, colorStops }: Gradient): string => {
  const stops = colorStops.map(
    ({ color, position }) => colour(color) + (position == null ? '' : ` ${points(position)}`),
  );
  return `linear-gradient(${[type === 'angle' ? `${value}deg` : value, ...stops].join()})`;
};

const moveOf = ([name, value]: [string, unknown]): string => {
  if (name === 'matrix') return `matrix3d(${value})`;
  if (name === 'perspective') return '';
  const isTurn = /^(rotate|skew)/.test(name);
  if (isTurn) return `${name}(${typeof value === 'string' ? value : `${value}rad`})`;
  return `${name}(${name.startsWith('translate') ? points(value) : value})`;
};

const listOf = <Item>(value: unknown): Item[] => (Array.isArray(value) ? value : []);

export const bordersOf = (props: Props): number[] =>
  SIDES.map((side) => {
    const isUpright = side === 'Top' || side === 'Bottom';
    const own = [
      `border${side}Width`,
      ...(isUpright ? [] : [`border${side === 'Left' ? 'Start' : 'End'}Width`]),
    ];
    return Number(own.map((name) => props[name]).find((width) => width != null) ?? props.borderWidth ?? 0);
  });

type Looks = Record<string, string | number | undefined>;
export const written = (looks: Looks): string =>
  Object.entries(looks)
    .filter(([, value]) => value !== undefined && value !== '')
    .map(([name, value]) => `${name}:${value}`)
    .join(';');

/** What every view may have, as a style sheet of the web says it. */
export function looksOf(props: Props): Looks {
  const borders = bordersOf(props);
  const { overflow, opacity, backgroundColor, borderStyle } = props;
  const moves = listOf<object>(props.transform).flatMap((step) => Object.entries(step).map(moveOf));
  const origin = listOf<unknown>(props.transformOrigin);
  return {
    opacity: opacity as number | undefined,
    overflow: overflow === 'hidden' || overflow === 'scroll' ? 'hidden' : undefined,
    transform: moves.join(' '),
    'transform-origin': origin.map(points).join(' '),
    'background-color': backgroundColor == null ? undefined : colour(backgroundColor),
    'background-image': listOf<Gradient>(props.experimental_backgroundImage).map(gradientOf).join(),
    'box-shadow': listOf<Shadow>(props.boxShadow).map(shadowOf).join(),
    'border-radius': CORNERS.map((corner) =>
      points(props[`border${corner}Radius`] ?? props.borderRadius ?? 0),
    ).join(' '),
    ...(borders.some(Boolean) && {
      'border-style': String(borderStyle ?? 'solid'),
      'border-width': borders.map(points).join(' '),
      'border-color': SIDES.map((side) =>
        colour(props[`border${side}Color`] ?? props.borderColor ?? BLACK),
      ).join(' '),
    }),
  };
}

/** What a text says of its letters; the texts in it look like it where they don't say otherwise. */
export function lettersOf(props: Props): Looks {
  const { fontSize, lineHeight, fontFamily, color, letterSpacing, textDecorationLine, fontStyle } = props;
  const { textShadowColor, textShadowOffset, textShadowRadius } = props;
  const { width = 0, height = 0 } = (textShadowOffset ?? {}) as { width?: number; height?: number };
  return {
    'font-size': fontSize == null ? undefined : points(fontSize),
    'line-height': lineHeight == null ? undefined : points(lineHeight),
    'font-family': fontFamily == null ? undefined : `${fontFamily},sans-serif`,
    'font-style': fontStyle as string | undefined,
    'letter-spacing': letterSpacing == null ? undefined : points(letterSpacing),
    'text-decoration': textDecorationLine as string | undefined,
    color: color == null ? undefined : colour(color),
    'text-shadow': textShadowRadius
      ? `${[width, height, textShadowRadius].map(points).join(' ')} ${colour(textShadowColor)}`
      : undefined,
  };
}
/** Where nothing else is said. */
export const usualLetters = written({
  'font-size': '14px',
  'line-height': faceOf('Fredoka').lineHeight,
  'font-family': 'sans-serif',
  color: 'black',
});

export const paddingOf = (props: Props): string => paddingsOf(props).map(points).join(' ');
