import type { Held } from './held';
import { type Box, isIn, type Place, type Push, shared } from './places';
import type { View } from './view';

/** Edges are rounded to pixels. */
export const SLACK = 1.5;
export const sizeOf = ({ left, top, right, bottom }: Box) => ({ width: right - left, height: bottom - top });
export const isSmaller = (one: Box, other: Box): boolean => {
  const [{ width, height }, whole] = [sizeOf(one), sizeOf(other)];
  return width < whole.width - SLACK || height < whole.height - SLACK;
};
export const isEmpty = (box: Box): boolean => Math.min(...Object.values(sizeOf(box))) <= SLACK;

export const windowOf = ({ width, height }: Held): Box => ({ left: 0, top: 0, right: width, bottom: height });
/** What is left of the window by what belongs to the system. */
export const freeOf = ({ width, height }: Held, { left, top, right, bottom }: Held['insets']): Box => ({
  left,
  top,
  right: width - right,
  bottom: height - bottom,
});

export function* upFrom(place?: Place): Iterable<Place> {
  for (let at = place; at; at = at.around) yield at;
}

const AXES = { across: ['left', 'right'], down: ['top', 'bottom'] } as const;
/** As near to the middle of the list around it as a finger gets it; of what is longer than that, one part after the other. */
function pushed(box: Box, edge: Box, axis: keyof typeof AXES, { back, on, step }: Push): Box {
  const [from, to] = AXES[axis];
  if (back + on === 0) return box;
  if (box[to] - box[from] > edge[to] - edge[from]) return { ...box, [from]: edge[from], [to]: edge[to] };
  const way = Math.round((edge[from] + edge[to] - box[from] - box[to]) / 2 / step) * step;
  const move = Math.max(-on, Math.min(back, way));
  return { ...box, [from]: box[from] + move, [to]: box[to] + move };
}
/** Where a finger can push what lies there, and whether something cuts it off there all the same. */
export function inReach(box: Box, around: Place | undefined, window: Box): { reached: Box; isCut: boolean } {
  let reached = box;
  let isCut = false;
  const cut = (edge: Box) => {
    const left = shared(reached, edge);
    isCut ||= isSmaller(left, reached);
    reached = left;
  };
  for (const { box: edge, cuts, pushes } of upFrom(around)) {
    for (const axis of ['across', 'down'] as const)
      reached = pushed(reached, shared(edge, window), axis, pushes[axis]);
    if (cuts) cut(edge);
  }
  cut(window);
  return { reached, isCut };
}

const isBusy = ({ props, children }: View): boolean =>
  props.accessibilityRole === 'progressbar' || children.some(isBusy);
/** A dialog or a menu that says so lies over what has to wait, and so does a sign that something is under way. */
export const hasToWait = (place: Place, upper: Place): boolean =>
  isBusy(upper.view) ||
  [...upFrom(upper)].some(
    (over) =>
      /dialog|progressbar/.test(`${over.view.props.role ?? over.view.props.accessibilityRole}`) &&
      !isIn(place, over),
  );
