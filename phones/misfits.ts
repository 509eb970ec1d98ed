import type { Held } from './held';
import { type Box, holds, isIn, middleOf, type Place, placeAt } from './places';
import { freeOf, hasToWait, inReach, isEmpty, isSmaller, SLACK, sizeOf, windowOf } from './reach';
import { isButton, nameOf } from './view';

const written = (box: Box): string => {
  const { width, height } = sizeOf(box);
  return `${Math.round(width)}×${Math.round(height)} at ${Math.round(box.left)}, ${Math.round(box.top)}`;
};

/** What can't be tapped: it lies beyond an edge, below something else or what belongs to the system, or has no size. */
export function misfitsIn(places: Place[], held: Held): string[] {
  const window = windowOf(held);
  const free = freeOf(held, held.taken);

  function whatIsWrongWith(place: Place): string | undefined {
    const { box, seen } = place;
    if (isEmpty(box)) return 'small';
    const upper = isEmpty(seen) ? undefined : placeAt(places, ...middleOf(seen));
    if (upper && hasToWait(place, upper)) return undefined;
    const { reached, isCut } = isSmaller(seen, box)
      ? inReach(box, place.around, window)
      : { reached: box, isCut: false };
    if (isCut) return 'beyond the edge';
    // What fills the window is a ground, and goes on to its edges.
    const isLow = reached.bottom > free.bottom + SLACK && reached.top > free.top;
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
