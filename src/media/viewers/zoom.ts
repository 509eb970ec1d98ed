export interface Size {
  width: number;
  height: number;
}
/** How a picture lies in its window: its size as a multiple of the fitted one, and how far it is moved off the middle. */
export interface ZoomedView {
  scale: number;
  x: number;
  y: number;
}
export const FITTED: ZoomedView = { scale: 1, x: 0, y: 0 };
const LARGEST = 5;

const between = (low: number, value: number, high: number): number => Math.min(high, Math.max(low, value));

/** Its edges never come into the window. */
function within({ width, height }: Size, { scale, x, y }: ZoomedView): ZoomedView {
  const [across, down] = [((scale - 1) * width) / 2, ((scale - 1) * height) / 2];
  return { scale, x: between(-across, x, across), y: between(-down, y, down) };
}

/** Its window has another size, and it with that: what lay in the middle stays there. */
export const growWith = ({ scale, x, y }: ZoomedView, growth: number, window: Size): ZoomedView =>
  within(window, { scale, x: x * growth, y: y * growth });

/** Two fingers, or one with no width. Their middle is measured from that of the window. */
export interface Grip {
  x: number;
  y: number;
  width: number;
}
/** What lay under the fingers stays under them. */
export function moveWith(
  view: ZoomedView,
  from: Grip,
  to: Grip,
  window: Size,
  largest = LARGEST,
): ZoomedView {
  const scale = between(
    1,
    from.width && to.width ? (view.scale * to.width) / from.width : view.scale,
    largest,
  );
  const growth = scale / view.scale;
  return within(window, {
    scale,
    x: to.x - (from.x - view.x) * growth,
    y: to.y - (from.y - view.y) * growth,
  });
}
