import type { Phone } from './Phone';
import { isHeard, isIn, type Place } from './places';
import { readerOn, type Stop } from './reader';
import { isField, isText, nameOf, type View } from './view';

const roleOf = ({ props }: View): string => `${props.role ?? props.accessibilityRole ?? ''}`;
const isHeading = ({ place }: Stop): boolean => roleOf(place.view) === 'header';
const isPage = ({ place }: Stop): boolean => /WebView/.test(place.view.kind);

/** What is wrong with one stop of a reader, after the one before. */
const FAULTS: Record<string, (stop: Stop, before?: Stop) => boolean> = {
  'has no name': (stop) => !/[\p{L}\p{N}]/u.test(stop.name) && !isPage(stop),
  'is no name for people': ({ name }) =>
    /^#[0-9a-f]+$|\b(undefined|null|NaN)\b|\[object|https?:|%\w+%/.test(name),
  'is a number alone': ({ name, place: { view } }) => isText(view) && /^\d+$/.test(name),
  'is read as signs': ({ name }) => /\d ?\/ ?\d|\d{4}-\d\d-\d\d/.test(name),
  'is told in percent': ({ place: { view } }) => {
    const { now, text } = (view.props.accessibilityValue ?? {}) as Record<string, unknown>;
    return roleOf(view) === 'adjustable' && (now !== undefined || text === undefined);
  },
  // A title may stand in the bar and over the page, and a question over its field.
  'is said twice': (stop, before) =>
    stop.name === before?.name && !(isHeading(stop) && isHeading(before)) && !isField(stop.place.view),
};

/** Readers stop at what is in them. */
const GROUPS = /^(radiogroup|tablist|menu|list|dialog|alert)$/;
const isNamed = ({ view }: Place): boolean =>
  view.props.accessible !== false &&
  !isText(view) &&
  !GROUPS.test(roleOf(view)) &&
  Boolean(view.props.accessibilityLabel || /^(header|image|progressbar)$/.test(roleOf(view)));

/** What lies over all else, and fills the display. */
export function windowOn({ views, window }: Phone): Place | undefined {
  const isWhole = ({ box }: Place) =>
    box.right - box.left >= window.width && box.bottom - box.top >= window.height;
  return views.inPlace.findLast(
    (place) => roleOf(place.view) === 'dialog' && isWhole(place) && isHeard(place),
  );
}

/** What whoever has the phone read aloud misses on it, or doesn't understand. */
export function unheardOn(phone: Phone): string[] {
  const { os, views } = phone;
  const { stops, isStop, wordsOf } = readerOn(phone);
  const places = views.inPlace.filter(isHeard);
  const window = windowOn(phone);

  const misread = stops.flatMap((stop, place) =>
    Object.entries(FAULTS)
      .filter(([, isSo]) => isSo(stop, stops[place - 1]))
      .map(([fault]) => `"${stop.name}" ${fault}`),
  );
  const passed = places
    .filter((place) => isNamed(place) && !stops.some((stop) => isIn(place, stop.place)))
    .map(({ view }) => `"${nameOf(view) || roleOf(view)}" is found by no reader`);
  const below = stops
    .filter(({ place }) => window && !isIn(place, window))
    .map(({ name }) => `"${name}" is heard below a window`);
  // An iPhone stops at nothing within another stop.
  const shut = stops.flatMap(({ place, name }) =>
    places
      .filter((inner) => inner !== place && isStop(inner.view) && isIn(inner, place))
      .filter((inner) => os === 'ios' && !name.includes(wordsOf(inner)))
      .map((inner) => `"${wordsOf(inner)}" can’t be reached within "${name}"`),
  );
  return [...new Set([...misread, ...passed, ...below, ...shut])];
}
