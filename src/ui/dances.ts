/** Where something is at a moment of its dance: in points, degrees, and parts of its size. */
export interface Pose {
  x: number;
  y: number;
  turn: number;
  scale: number;
  opacity: number;
}
const still: Pose = { x: 0, y: 0, turn: 0, scale: 1, opacity: 1 };
const wave = (time: number): number => Math.sin(2 * Math.PI * time);

/** `time` runs from 0 to 1 in a round. */
const figures = {
  /** Two hops, then a rest. */
  hop: (time) => ({ y: time < 0.5 ? -16 * Math.abs(wave(2 * time)) : 0 }),
  sway: (time) => ({ turn: 5 * wave(time) }),
  /** An arm, two strokes in a round. */
  wave: (time) => ({ turn: 18 * wave(2 * time) - 8 }),
  /** Up from a sleeper, one after the other. */
  dream: (time) => ({
    x: 10 * wave(time),
    y: -70 * time,
    scale: 0.5 + 0.7 * time,
    opacity: Math.sin(Math.PI * time),
  }),
  fly: (time) => ({ x: 26 * wave(time), y: 10 * wave(2 * time), turn: 6 * wave(time + 0.25) }),
  twinkle: (time) => ({ scale: 0.6 + 0.4 * wave(time), opacity: 0.5 + 0.5 * wave(time) }),
  burst: (time) => ({
    y: 14 - 40 * time,
    turn: 90 * time,
    scale: 0.4 + time,
    opacity: Math.sin(Math.PI * time),
  }),
  doze: (time) => ({ scale: 1.02 - 0.02 * Math.cos(2 * Math.PI * time) }),
  breathe: (time) => ({ scale: 1.125 - 0.125 * Math.cos(2 * Math.PI * time) }),
} satisfies Record<string, (time: number) => Partial<Pose>>;
export type DanceName = keyof typeof figures;
export const danceNames = Object.keys(figures) as DanceName[];

export const poseOf = (name: DanceName, time: number): Pose => ({ ...still, ...figures[name](time) });
/** Between these moments everything moves evenly. */
export const moments = Array.from({ length: 25 }, (_, step) => step / 24);
