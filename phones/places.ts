import type { Os } from '../e2e/devices';
import type { Held } from './held';
import type { Frame } from './layOut';
import type { View } from './view';

/** A part of the window. */
export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
/** How far a finger can push what is in a list: towards its start, towards its end, and in which steps. */
export interface Push {
  back: number;
  on: number;
  step: number;
}
export const canPush = ({ back, on }: Push): boolean => back + on > 0;
/** Where a view lies in the window. */
export interface Place {
  view: View;
  around?: Place;
  box: Box;
  /** What those around it leave of it: some cut off whatever lies beyond their edge. */
  seen: Box;
  cuts: boolean;
  /** It has slid or faded away, and comes back. */
  isAway: boolean;
  /** By how much it is larger than it was laid out. */
  scale: number;
  pushes: Record<'across' | 'down', Push>;
  takesTouches: boolean;
}
/** How a point of a view is counted in the window: a, b, c, d, and where its corner lies. */
type Matrix = readonly [number, number, number, number, number, number];
interface Inside {
  matrix: Matrix;
  isAway: boolean;
  seen: Box;
  takesTouches: boolean;
  place?: Place;
}
export interface Scroll {
  x: number;
  y: number;
}

const times = ([a, b, c, d, x, y]: Matrix, [e, f, g, h, u, v]: Matrix): Matrix => [
  a * e + c * f,
  b * e + d * f,
  a * g + c * h,
  b * g + d * h,
  a * u + c * v + x,
  b * u + d * v + y,
];
const moved = (x: number, y: number): Matrix => [1, 0, 0, 1, x, y];

/** What a style's `transform` does in the plane. */
function transformOf({ props }: View, { width, height }: Frame): Matrix {
  const points = (value: unknown, whole: number): number =>
    typeof value === 'string' && value.endsWith('%')
      ? (Number.parseFloat(value) / 100) * whole
      : Number(value);
  const steps: Record<string, (value: unknown) => Matrix> = {
    translateX: (value) => moved(points(value, width), 0),
    translateY: (value) => moved(0, points(value, height)),
    scale: (value) => [Number(value), 0, 0, Number(value), 0, 0],
    scaleX: (value) => [Number(value), 0, 0, 1, 0, 0],
    scaleY: (value) => [1, 0, 0, Number(value), 0, 0],
    rotate(value) {
      const angle = Number.parseFloat(String(value)) * (String(value).endsWith('deg') ? Math.PI / 180 : 1);
      return [Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0];
    },
  };
  return ((props.transform ?? []) as Record<string, unknown>[])
    .flatMap((step) => Object.entries(step))
    .reduce<Matrix>((all, [name, value]) => times(all, steps[name]?.(value) ?? moved(0, 0)), moved(0, 0));
}

function boxOf([a, b, c, d, x, y]: Matrix, { width, height }: Frame): Box {
  const across = [x, x + a * width, x + c * height, x + a * width + c * height];
  const down = [y, y + b * width, y + d * height, y + b * width + d * height];
  return {
    left: Math.min(...across),
    top: Math.min(...down),
    right: Math.max(...across),
    bottom: Math.max(...down),
  };
}
export const shared = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

export const inOrder = (views: View[]): View[] =>
  views.some(({ props }) => props.zIndex)
    ? views.toSorted((one, other) => Number(one.props.zIndex ?? 0) - Number(other.props.zIndex ?? 0))
    : views;

/** Neither eyes nor screen readers find what is in it. */
export const isHidden = ({ props }: View): boolean =>
  props.opacity === 0 ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

/** A screen reader finds it. */
export function isHeard(place: Place): boolean {
  for (let at: Place | undefined = place; at; at = at.around) if (isHidden(at.view)) return false;
  return true;
}

/** What a list scrolls; beside it lies what shows that it is being renewed. */
export const contentOf = (children: View[]): View | undefined =>
  children.find(({ kind }) => !kind.includes('Refresh'));

interface Drawn {
  os: Os;
  frames: ReadonlyMap<object, Frame>;
  scrolls: ReadonlyMap<object, Scroll>;
  window: Held;
  /** As it is seen, wherever it has been moved since it was drawn. */
  look: (view: View) => View;
}
/** Every view that is drawn, the lowest first. */
export function placesOf(views: View[], { os, frames, scrolls, window, look }: Drawn): Place[] {
  const places: Place[] = [];
  const whole: Inside = {
    matrix: moved(0, 0),
    isAway: false,
    seen: { left: 0, top: 0, right: window.width, bottom: window.height },
    takesTouches: true,
  };

  function pushesOf({ kind, props, target, children }: View): Place['pushes'] {
    const content = /ScrollView$/.test(kind) && props.scrollEnabled !== false && contentOf(children);
    const [inner, outer] = [content && frames.get(content.target), frames.get(target)];
    const { x, y } = scrolls.get(target) ?? { x: 0, y: 0 };
    const from = (at: number, side: 'width' | 'height'): Push =>
      inner && outer
        ? {
            back: at,
            on: Math.max(0, inner[side] - outer[side] - at),
            step: Number(props.snapToInterval) || (props.pagingEnabled ? outer[side] : 1),
          }
        : { back: 0, on: 0, step: 1 };
    return { across: from(x, 'width'), down: from(y, 'height') };
  }
  function put(view: View, { matrix, isAway, seen, takesTouches, place: around }: Inside): void {
    const frame = frames.get(view.target);
    const { display, overflow, pointerEvents } = view.props;
    if (!frame || display === 'none') return;
    const [x, y] = [frame.width / 2, frame.height / 2];
    const transform = transformOf(view, frame);
    const own = [moved(frame.left + x, frame.top + y), transform, moved(-x, -y)].reduce(times, matrix);
    const box = boxOf(own, frame);
    // An iPhone's finger goes through what can't be seen.
    const isTouched = takesTouches && (os === 'android' || Number(view.props.opacity ?? 1) >= 0.01);
    const place: Place = {
      view,
      around,
      box,
      seen: shared(box, seen),
      isAway: isAway || isHidden(view) || transform[4] !== 0 || transform[5] !== 0,
      cuts: overflow === 'hidden' || overflow === 'scroll',
      scale: Math.hypot(own[0], own[1]),
      pushes: pushesOf(view),
      takesTouches: isTouched && pointerEvents !== 'none' && pointerEvents !== 'box-none',
    };
    places.push(place);
    const scroll = scrolls.get(view.target) ?? { x: 0, y: 0 };
    const inside: Inside = {
      matrix: times(own, moved(-scroll.x, -scroll.y)),
      isAway: place.isAway,
      seen: place.cuts ? place.seen : seen,
      takesTouches: isTouched && pointerEvents !== 'none' && pointerEvents !== 'box-only',
      place,
    };
    putAll(view.children, inside);
  }
  function putAll(children: View[], inside: Inside): void {
    for (const child of inOrder(children)) put(look(child), inside);
  }

  putAll(views, whole);
  return places;
}

export const middleOf = ({ left, top, right, bottom }: Box): [x: number, y: number] => [
  (left + right) / 2,
  (top + bottom) / 2,
];
export const holds = ({ left, top, right, bottom }: Box, x: number, y: number): boolean =>
  x >= left && x < right && y >= top && y < bottom;
/** Who gets a touch there. */
export const placeAt = (places: Place[], x: number, y: number): Place | undefined =>
  places.findLast(({ takesTouches, seen }) => takesTouches && holds(seen, x, y));
/** True of a view and of all that lies in it. */
export function isIn(inner: Place, outer: Place): boolean {
  let place: Place | undefined = inner;
  while (place && place !== outer) place = place.around;
  return Boolean(place);
}
