import type { Held } from './held';
import { type Box, holds, isIn, middleOf, type Place, placeAt, shared } from './places';
import { isButton, nameOf } from './view';

/** Edges are rounded to pixels. */
const SLACK = 1.5;
const sizeOf = ({ left, top, right, bottom }: Box) => ({ width: right - left, height: bottom - top });
const isSmaller = (one: Box, other: Box): boolean => {
  const [{ width, height }, whole] = [sizeOf(one), sizeOf(other)];
  return width < whole.width - SLACK || height < whole.height - SLACK;
};
const isEmpty = (box: Box): boolean => Math.min(...Object.values(sizeOf(box))) <= SLACK;
const written = (box: Box): string => {
  const { width, height } = sizeOf(box);
  return `${Math.round(width)}×${Math.round(height)} at ${Math.round(box.left)}, ${Math.round(box.top)}`;
};

function* upFrom(place?: Place): Iterable<Place> {
  for (let at = place; at; at = at.around) yield at;
}

/** What lies partly beyond the edge can be pushed from there. */
const isInList = ({ around }: Place): boolean =>
  [...upFrom(around)].some(({ scrolls }) => scrolls.across || scrolls.down);

const AXES = { across: ['left', 'right'], down: ['top', 'bottom'] } as const;
/** In the middle of the list around it; of what is longer than that, one part after the other. */
function pushed(box: Box, edge: Box, axis: keyof typeof AXES): Box {
  const [from, to] = AXES[axis];
  const middle = (edge[from] + edge[to]) / 2;
  const half = Math.min(box[to] - box[from], edge[to] - edge[from]) / 2;
  return { ...box, [from]: middle - half, [to]: middle + half };
}
/** Where a finger can push a view that isn't seen as it is, and whether something cuts it off there all the same. */
function inReach({ box, around }: Place, window: Box): { reached: Box; isCut: boolean } {
  let reached = box;
  let isCut = false;
  const cut = (edge: Box) => {
    const left = shared(reached, edge);
    isCut ||= isSmaller(left, reached);
    reached = left;
  };
  for (const { box: edge, cuts, scrolls } of upFrom(around)) {
    for (const axis of ['across', 'down'] as const) if (scrolls[axis]) reached = pushed(reached, edge, axis);
    if (cuts) cut(edge);
  }
  cut(window);
  return { reached, isCut };
}

/** A dialog or a menu that says so lies over what has to wait. */
const hasToWait = (place: Place, upper: Place): boolean =>
  [...upFrom(upper)].some((over) => over.view.props.role === 'dialog' && !isIn(place, over));

/** What can't be tapped: it lies beyond an edge, below something else or what belongs to the system, or has no size. */
export function misfitsIn(places: Place[], { width, height, taken }: Held): string[] {
  const window: Box = { left: 0, top: 0, right: width, bottom: height };
  const free: Box = {
    left: taken.left,
    top: taken.top,
    right: width - taken.right,
    bottom: height - taken.bottom,
  };

  function whatIsWrongWith(place: Place): string | undefined {
    const { box, seen } = place;
    if (isEmpty(box)) return 'small';
    const upper = isEmpty(seen) ? undefined : placeAt(places, ...middleOf(seen));
    if (upper && hasToWait(place, upper)) return undefined;
    const { reached, isCut } = isSmaller(seen, box) ? inReach(place, window) : { reached: box, isCut: false };
    if (isCut) return 'beyond the edge';
    const isLow = reached.bottom > free.bottom + SLACK && !isInList(place);
    if (isLow || !holds(free, ...middleOf(reached))) return 'below the island or the buttons of the system';
    // A finger can push what is seen in part.
    if (isSmaller(seen, box) || (upper && isIn(upper, place))) return undefined;
    return `below "${upper && nameOf(upper.view)}"`;
  }
  // What shows nothing, such as the room beside a menu, may lie anywhere.
  const buttons = places.filter(({ view, isAway }) => isButton(view) && view.children.length > 0 && !isAway);
  const faults = buttons.flatMap((place) => {
    const fault = whatIsWrongWith(place);
    return fault ? [`${fault}: ${nameOf(place.view).slice(0, 60)}, ${written(place.box)}`] : [];
  });
  // The library puts each page into a view, which takes room of its own.
  const pages = places.filter(({ view }) => view.kind === 'RNCWebView');
  const lost = pages.flatMap(({ box, around }) =>
    around && isSmaller(box, around.box)
      ? [`room for nothing: a page, ${written(box)}, in ${written(around.box)}`]
      : [],
  );
  return [...new Set([...faults, ...lost])];
}
