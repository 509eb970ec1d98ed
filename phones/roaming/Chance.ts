/** Chance that falls the same way again for the same seed. */
export class Chance {
  constructor(private seed: number) {}

  /** From 0 up to 1. */
  next = (): number => {
    this.seed = (this.seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.seed ^ (this.seed >>> 15), this.seed | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  /** True in so large a part of all cases. */
  isSo = (part: number): boolean => this.next() < part;
  oneOf = <One>(all: readonly One[]): One => all[Math.floor(this.next() * all.length)] as One;
  /** What weighs twice as much comes twice as often, and what weighs nothing never. */
  weighed<One>(all: readonly One[], weightOf: (one: One) => number): One | undefined {
    const weights = all.map(weightOf);
    let left = this.next() * weights.reduce((sum, weight) => sum + weight, 0);
    return all.find((_, place) => {
      left -= weights[place] as number;
      return left < 0;
    });
  }
}
