import type { Os } from '../e2e/devices';
import type { Props, View } from './view';

/** In which sizes Android writes, where its owner wants all so many times as large: the largest gain nothing. */
const SIZES = [0, 8, 10, 12, 14, 18, 20, 24, 30, 100];
const ENLARGED: Record<number, number[]> = {
  1: SIZES,
  1.15: [0, 9.2, 11.5, 13.8, 16.4, 19.8, 21.8, 25.2, 30, 100],
  1.3: [0, 10.4, 13, 15.6, 18.8, 21.6, 23.6, 26.4, 30, 100],
  1.5: [0, 12, 15, 18, 22, 24, 26, 28, 30, 100],
  1.8: [0, 14.4, 18, 21.6, 24.4, 27.6, 30.8, 32.8, 34.8, 100],
  2: [0, 16, 20, 24, 26, 30, 34, 36, 38, 100],
};
/** A value between those that are known for two steps. */
function between(place: number, steps: number[], valueAt: (step: number) => number): number {
  const next = Math.max(
    1,
    steps.findIndex((step) => step >= place),
  );
  const [from, to] = [steps[next - 1], steps[next]] as [number, number];
  const part = (place - from) / (to - from);
  return valueAt(next - 1) * (1 - part) + valueAt(next) * part;
}
function onAndroid(points: number, scale: number): number {
  const scales = Object.keys(ENLARGED).map(Number).sort();
  return between(scale, scales, (row) =>
    between(points, SIZES, (column) => ENLARGED[scales[row] as number]?.[column] as number),
  );
}

/** The same views with their letters as large as whoever has the device wants them. */
export function writingOn(os: Os, scale: number): (views: View[]) => View[] {
  const larger = ({ fontSize, lineHeight, maxFontSizeMultiplier }: Props): Props => {
    const most = Number(maxFontSizeMultiplier ?? scale);
    const [size, line] = [Number(fontSize), Number(lineHeight)];
    if (os === 'android')
      return {
        fontSize: Math.min(onAndroid(size, scale), size * most),
        lineHeight: line ? onAndroid(line, scale) : undefined,
      };
    // An iPhone keeps the lines to what it keeps their letters to.
    const gain = Math.min(scale, most);
    return { fontSize: size * gain, lineHeight: line ? line * gain : undefined };
  };
  const written = new WeakMap<View, View>();
  const write = (view: View): View => {
    const { props, children } = view;
    const isScaled = props.fontSize != null && props.allowFontScaling !== false;
    const made = written.get(view) ?? {
      ...view,
      props: isScaled ? { ...props, ...larger(props) } : props,
      children: children.map(write),
    };
    written.set(view, made);
    return made;
  };
  return scale === 1 ? (views) => views : (views) => views.map(write);
}
