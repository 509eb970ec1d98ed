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
  /** Of the display, where another app has the rest. */
  whole?: { width: number; height: number };
  insets: Insets;
  /** The same without the line of an iPhone, which lets touches through. */
  taken: Insets;
  /** How many times as large as usual whoever has the device has it write. */
  letters: number;
}
/** The least phones in use, and a window in half of a large display, belong to those that everything must fit. */
export type Device = 'phone' | 'phone360' | 'phone320' | 'tablet' | 'half';
export type Way = 'upright' | 'across';

/** Pixels to a point. */
export const SCALE = 3;
const SIZES: Record<Device, [short: number, long: number]> = {
  phone: [390, 844],
  phone360: [360, 800],
  phone320: [320, 568],
  tablet: [820, 1180],
  half: [650, 683],
};

const edges = (top: number, right: number, bottom: number, left: number): Insets => ({
  ...{ top, right, bottom, left },
});
const tablet = { upright: edges(24, 0, 20, 0), across: edges(24, 0, 20, 0) };
/** The island and the line of an iPhone, the status bar and the three buttons of an Android phone. */
const INSETS: Record<Os, Record<Way, Insets>> = {
  ios: { upright: edges(47, 0, 34, 0), across: edges(0, 59, 21, 59) },
  android: { upright: edges(24, 0, 48, 0), across: edges(24, 48, 0, 0) },
};
/** The smallest iPhone has a round button in place of both. */
const PLAIN = { upright: edges(20, 0, 0, 0), across: edges(0, 0, 0, 0) };
export const devices = Object.keys(SIZES) as Device[];
const insetsOf = (os: Os, device: Device): Record<Way, Insets> => {
  if (!device.startsWith('phone')) return tablet;
  return os === 'ios' && device === 'phone320' ? PLAIN : INSETS[os];
};

/** What the app has put away on Android. */
export interface Hidden {
  statusBar?: boolean;
  buttons?: boolean;
}
const without = ({ statusBar, buttons }: Hidden, insets: Insets): Insets => ({
  ...(buttons ? edges(insets.top, 0, 0, 0) : insets),
  ...(statusBar && { top: 0 }),
});

export function held(os: Os, device: Device, way: Way, letters = 1, hidden: Hidden = {}): Held {
  const [short, long] = SIZES[device];
  const size = way === 'upright' ? { width: short, height: long } : { width: long, height: short };
  const insets = without(hidden, insetsOf(os, device)[way]);
  const whole = device === 'half' ? { width: size.width * 2, height: size.height } : undefined;
  return { ...size, whole, letters, insets, taken: os === 'ios' ? { ...insets, bottom: 0 } : insets };
}

/** As React Native tells it. */
export function dimensionsOf({ width, height, whole, letters }: Held) {
  const window = { width, height, scale: SCALE, fontScale: letters, densityDpi: 160 * SCALE };
  return { window, screen: { ...window, ...whole } };
}
/** As the safe areas do. */
export const metricsOf = ({ width, height, insets }: Held) => ({
  insets,
  frame: { x: 0, y: 0, width, height },
});
