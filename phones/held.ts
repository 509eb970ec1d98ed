import type { Os } from '../e2e/devices';

export interface Insets {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
/** The window that the app fills, and how much of each side belongs to the system. */
export interface Held {
  width: number;
  height: number;
  insets: Insets;
  /** The same without the line of an iPhone, which lets touches through. */
  taken: Insets;
}
export type Device = 'phone' | 'tablet';
export type Way = 'upright' | 'across';

/** Pixels to a point. */
export const SCALE = 3;
const SIZES: Record<Device, [short: number, long: number]> = { phone: [390, 844], tablet: [820, 1180] };

const edges = (top: number, right: number, bottom: number, left: number): Insets => ({
  ...{ top, right, bottom, left },
});
const tablet = { upright: edges(24, 0, 20, 0), across: edges(24, 0, 20, 0) };
/** The island and the line of an iPhone, the status bar and the three buttons of an Android phone. */
const INSETS: Record<Os, Record<Device, Record<Way, Insets>>> = {
  ios: { phone: { upright: edges(47, 0, 34, 0), across: edges(0, 59, 21, 59) }, tablet },
  android: { phone: { upright: edges(24, 0, 48, 0), across: edges(24, 48, 0, 0) }, tablet },
};

export function held(os: Os, device: Device, way: Way): Held {
  const [short, long] = SIZES[device];
  const size = way === 'upright' ? { width: short, height: long } : { width: long, height: short };
  const insets = INSETS[os][device][way];
  return { ...size, insets, taken: os === 'ios' ? { ...insets, bottom: 0 } : insets };
}

/** As React Native tells it. */
export function dimensionsOf({ width, height }: Held) {
  const size = { width, height, scale: SCALE, fontScale: 1, densityDpi: 160 * SCALE };
  return { window: size, screen: size };
}
/** As the safe areas do. */
export const metricsOf = ({ width, height, insets }: Held) => ({
  insets,
  frame: { x: 0, y: 0, width, height },
});
