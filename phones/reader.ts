import type { Phone } from './Phone';
import { isHidden, type Place } from './places';
import { isField, isText, type View } from './view';

/** Something that a phone's screen reader stops at, and what it says there. */
export interface Stop {
  place: Place;
  name: string;
  role?: string;
}

const isPage = ({ kind }: View): boolean => /WebView/.test(kind);
const textOf = ({ props, children }: View): string => [props.text ?? '', ...children.map(textOf)].join('');

/** Both read line by line. */
function inLines({ box: one }: Place, { box: other }: Place): number {
  if (one.bottom <= other.top) return -1;
  if (one.top >= other.bottom) return 1;
  return one.left - other.left || one.top - other.top;
}

/** Where TalkBack and VoiceOver stop, one after the other, and what each says of it: they know views only by these properties. */
export function readerOn({ os, views }: Phone) {
  const inside = new Map<Place | undefined, Place[]>();
  for (const place of views.inPlace) {
    const { around } = place;
    inside.set(around, [...(inside.get(around) ?? []), place]);
  }
  const within = (place?: Place): Place[] => {
    const all = (inside.get(place) ?? []).filter(({ view }) => !isHidden(view)).toSorted(inLines);
    const modal = all.find(({ view }) => os === 'ios' && view.props.accessibilityViewIsModal);
    return modal ? [modal] : all;
  };
  /** Android stops at whatever can be clicked, too. */
  const isStop = (view: View): boolean => {
    const { accessible, focusable, importantForAccessibility } = view.props;
    if (isField(view) || isPage(view)) return true;
    if (isText(view)) return false;
    if (os === 'ios') return accessible === true;
    return importantForAccessibility !== 'no' && (accessible === true || focusable === true);
  };
  function wordsOf(place: Place): string {
    const { view } = place;
    if (view.props.accessibilityLabel) return `${view.props.accessibilityLabel}`;
    if (isText(view)) return textOf(view);
    const parts = within(place).filter(({ view }) => os === 'ios' || !isStop(view));
    return parts.map(wordsOf).filter(Boolean).join(', ');
  }
  function* stopsIn(place?: Place, isInStop = false): Iterable<Stop> {
    for (const one of within(place)) {
      const { view } = one;
      const isOne = isStop(view) || (isText(view) && !isInStop && textOf(view) !== '');
      if (isOne) {
        const { role, accessibilityRole } = view.props;
        const said = String(role ?? accessibilityRole ?? '');
        yield { place: one, name: wordsOf(one).replaceAll('\u200c', ''), role: said || undefined };
      }
      // An iPhone finds nothing within what it stops at.
      if (!isText(view) && !(isOne && os === 'ios')) yield* stopsIn(one, isInStop || isOne);
    }
  }
  return { stops: [...stopsIn()], wordsOf, isStop };
}
