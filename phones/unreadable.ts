import type { Held } from './held';
import { lengthOf, linesOf, sizeIn } from './lines';
import { type Box, canPush, type Place, shared } from './places';
import { freeOf, hasToWait, inReach, isEmpty, isSmaller, sizeOf, upFrom } from './reach';
import { isButton, isField, isPicture, isText, nameOf, paddingsOf, wordsOf } from './view';

/** Widths are rounded to pixels. */
const SLACK = 0.5;
/** Of their size: fonts ask for more room than their letters fill. */
const FILLED = 0.9;
/** From the middle of a line down to where the letters that hang below the others end, in parts of their size. */
const HANGS = 0.584;
/** Longer names may end early, in their second line at the soonest. */
const LONG_NAME = 22;
/** As many as a code or the end of a number has. */
const DIGITS = 9;
const DIGIT = 0.55;
/** A lower list shows nothing whole of what it holds, and nobody knows what a smaller picture shows. */
const LEAST_LIST = 60;
const LEAST_PICTURE = 14;

/** A text as it stands in the window. */
interface Words {
  place: Place;
  text: string;
  /** Where the letters of each line lie. */
  lines: Box[];
  faults: string[];
}
/** It names a button or what follows: nobody may have to guess the rest. */
const isName = (place: Place, text: string): boolean =>
  [...upFrom(place)].some(
    ({ view }) =>
      (isButton(view) || view.props.accessibilityRole === 'header') && wordsOf(view).trim() === text,
  );

function read(place: Place): Words {
  const { view, box, scale } = place;
  const text = wordsOf(view).trim();
  const [top = 0, right = 0, bottom = 0, left = 0] = paddingsOf(view.props);
  const size = sizeIn(view.props);
  const width = sizeOf(box).width / scale - left - right;
  const { lines, lineHeight, broken } = linesOf(view, width + SLACK);
  const shown = lines.slice(0, Number(view.props.numberOfLines) || lines.length);
  const isShort = shown.length < lines.length && (shown.length === 1 || isName(place, text));
  const torn = broken
    .flatMap((word) => word.match(/\d[\d/]+|\p{Script=Latin}{2,}/gu) ?? [])
    .filter((word) => lengthOf(word, view.props) > width + SLACK);
  const isLow =
    HANGS * size > lineHeight / 2 + SLACK ||
    sizeOf(box).height / scale - top - bottom < shown.length * lineHeight - 2;
  const spare = (lineHeight - size * FILLED) / 2;
  return {
    place,
    text,
    faults: [
      ...torn.map((word) => `broken: "${word}"`),
      ...(isShort && text.length <= LONG_NAME ? ['ends early'] : []),
      ...(isLow ? ['in a low line'] : []),
    ],
    lines: shown.map((line, at) => {
      const free = { center: (width - line.bare) / 2, right: width - line.bare }[
        String(view.props.textAlign)
      ];
      const [x, y] = [left + (free ?? 0), top + at * lineHeight];
      return {
        left: box.left + x * scale,
        right: box.left + (x + line.bare) * scale,
        top: box.top + (y + spare) * scale,
        bottom: box.top + (y + lineHeight - spare) * scale,
      };
    }),
  };
}

const isSolid = ({ view }: Place): boolean =>
  isPicture(view) ||
  (typeof view.props.backgroundColor === 'number' && view.props.backgroundColor >>> 24 > 230);
const covers = (upper: Box, lower: Box): boolean => !isSmaller(shared(upper, lower), lower);

/** What lies over what. */
class Pile {
  private readonly order: ReadonlyMap<Place, number>;
  private readonly solids: Place[];

  constructor(places: Place[]) {
    this.order = new Map(places.map((place, at) => [place, at]));
    this.solids = places.filter((place) => isSolid(place) && !place.isAway);
  }
  private heightOf = (place: Place): number => this.order.get(place) ?? 0;
  private over = (lower: Place, upper?: Place): Place[] =>
    this.solids.filter(
      (solid) =>
        this.heightOf(solid) > this.heightOf(lower) &&
        (!upper || this.heightOf(solid) <= this.heightOf(upper)),
    );

  /** What nobody sees anything of is below on purpose. */
  isBelow = ({ place, lines }: Words): boolean =>
    lines.every((line) => {
      const seen = shared(line, place.seen);
      return isEmpty(seen) || this.over(place).some((solid) => covers(solid.seen, seen));
    });

  /** What hides a part of it, and can't be pushed from there. */
  lidOf({ place, lines }: Words): Place | undefined {
    const lists = [...upFrom(place.around)].filter(
      ({ pushes }) => canPush(pushes.across) || canPush(pushes.down),
    );
    return this.over(place).find((solid) => {
      const around = [...upFrom(solid)];
      return (
        lists.every((list) => around.includes(list)) &&
        !hasToWait(place, solid) &&
        lines.some((line) => !isEmpty(shared(shared(line, place.seen), solid.seen)))
      );
    });
  }

  /** The letters of both can be seen in one place. */
  areMixed = (one: Words, other: Words): boolean =>
    !hasToWait(one.place, other.place) &&
    one.lines.some((line) =>
      other.lines.some((another) => {
        const both = shared(shared(line, one.place.seen), shared(another, other.place.seen));
        return !isEmpty(both) && !this.over(one.place, other.place).some(({ seen }) => covers(seen, both));
      }),
    );
}

/** An iPhone's line where the app goes on below it. */
const lineOf = ({ width, height, insets, taken }: Held): Box | undefined =>
  insets.bottom > taken.bottom
    ? { left: width * 0.36, right: width * 0.64, top: height - 13, bottom: height - 8 }
    : undefined;

function faultInPlace({ place, lines }: Words, held: Held): string | undefined {
  const line = lineOf(held);
  for (const letters of lines) {
    const { reached, isCut } = inReach(letters, place.around, freeOf(held, held.taken));
    if (isCut) return 'cut off';
    if (line && !isEmpty(shared(reached, line))) return "crossed by an iPhone's line";
  }
  return undefined;
}

/** What somebody writes can be read: a search may be longer than its field, a code and its end may not. */
function faultInField({ view, box, scale }: Place): string | undefined {
  const { text, placeholder, placeholderTextColor, multiline } = view.props;
  if (multiline || /Multi/.test(view.kind)) return undefined;
  const [, right = 0, , left = 0] = paddingsOf(view.props);
  const width = sizeOf(box).width / scale - left - right;
  const words = String(text || (placeholderTextColor === 0 ? '' : (placeholder ?? '')));
  const isCut = lengthOf(words, view.props) > width + SLACK || width < DIGITS * DIGIT * sizeIn(view.props);
  return isCut ? 'has no room in its field' : undefined;
}

function faultIn(place: Place): string | undefined {
  const { width, height } = sizeOf(place.box);
  if (isField(place.view)) return faultInField(place);
  if (canPush(place.pushes.down) && height < LEAST_LIST) return `in a list ${Math.round(height)} high`;
  if (isPicture(place.view) && Math.min(width, height) < LEAST_PICTURE)
    return `a picture of ${Math.round(width)}×${Math.round(height)}`;
  return undefined;
}

/** What can't be read: words that are cut, broken in the middle, covered or mixed with others, and what is too small to see. */
export function unreadableIn(places: Place[], held: Held): string[] {
  const pile = new Pile(places);
  const shown = places.filter(({ isAway, seen }) => !isAway && !isEmpty(seen));
  const texts = shown
    .filter(({ view }) => isText(view) && wordsOf(view).trim())
    .map(read)
    .filter((words) => !pile.isBelow(words));
  const told = (fault: string | undefined, text: string): string[] =>
    fault ? [`${fault}: ${text.slice(0, 60).replaceAll('\n', ' ')}`] : [];
  const found = [
    ...texts.flatMap((words) => {
      const lid = pile.lidOf(words);
      const faults = [faultInPlace(words, held), lid && `below "${nameOf(lid.view)}"`, ...words.faults];
      return faults.flatMap((fault) => told(fault, words.text));
    }),
    ...texts.flatMap((words, at) =>
      texts
        .slice(at + 1)
        .filter((other) => pile.areMixed(words, other))
        .flatMap((other) => told(`mixed with "${other.text.slice(0, 30)}"`, words.text)),
    ),
    ...shown.flatMap((place) => told(faultIn(place), nameOf(place.view))),
  ];
  return [...new Set(found)];
}
