import type { Frames } from './browserLayout';
import { type Frame, isLayout } from './layOut';
import type { Seen } from './Views';
import { isDrawing, isPicture, isText, nameOf, type View } from './view';

/** Edges are rounded to pixels, and so are the letters of a text. */
const SLACK = 2.5;
const differs = (one: Frame, other: Frame, ...sides: (keyof Frame)[]): boolean =>
  sides.some((side) => Math.abs(one[side] - other[side]) > SLACK);
/** Screens wait beside the window while another lies over them. */
const isAside = ({ left, width }: Frame): boolean => left + width <= 0;

const written = ({ left, top, width, height }: Frame): string => {
  const [x, y, ...size] = [left, top, width, height].map(Math.round);
  return `${size.join('×')} at ${x}, ${y}`;
};
const styleOf = ({ props }: View): string =>
  JSON.stringify(
    Object.fromEntries(Object.entries(props).filter(([name, value]) => isLayout(name) && value !== null)),
  );

/** A view as a phone lays it out, and as a browser does. */
interface Twice extends Seen {
  other: Frame;
  name: string;
}

/**
 * What a phone lays out otherwise than a browser, and pictures that neither gives a size. A view is named where the
 * difference begins, not all that follows from it.
 */
export function differencesIn(shown: Seen[], frames: Frames): string[] {
  const tell = ({ view, frame, other, name }: Twice) =>
    `${view.kind} "${name.slice(0, 60)}": ${written(frame)}, in a browser ${written(other)} ${styleOf(view)}`;

  function within(around: string, inside: Seen[]): string[] {
    const all = inside
      .map(
        (one): Twice => ({
          ...one,
          other: frames.get(one.view.tag) as Frame,
          name: nameOf(one.view) || around,
        }),
      )
      .filter(({ view, frame, other }) => view.props.opacity !== 0 && !(isAside(frame) && isAside(other)));
    const sized = all.flatMap((one) => {
      const { view, frame, other, name } = one;
      const isLost = (isPicture(view) || isDrawing(view)) && Math.min(frame.width, frame.height) < 1;
      if (isLost || differs(frame, other, 'width')) return [tell(one)];
      const found = isText(view) || isDrawing(view) ? [] : within(name, one.inside);
      return found.length || !differs(frame, other, 'height') ? found : [tell(one)];
    });
    return sized.length
      ? sized
      : all.filter(({ frame, other }) => differs(frame, other, 'left', 'top')).map(tell);
  }
  return [...new Set(within('', shown))];
}
