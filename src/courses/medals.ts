import type { Id } from '../api/records';

/** What a child wins by finishing more and more of a course. */
export const medalPictures = {
  diamond: require('../../assets/images/diamond.png'),
  gold: require('../../assets/images/gold.png'),
  silver: require('../../assets/images/silver.png'),
  bronze: require('../../assets/images/bronze.png'),
  nothing: require('../../assets/images/nothing.png'),
} as const;
export type MedalName = keyof typeof medalPictures;

/** From so many percent on. */
const STEPS: [least: number, medal: MedalName][] = [
  [100, 'diamond'],
  [81, 'gold'],
  [61, 'silver'],
  [50, 'bronze'],
];
/** Nobody can finish more than everything: such a number is none. */
export function medalForRate(rate: Id): MedalName {
  const percent = Math.abs(Number(rate));
  if (percent > 100) return 'nothing';
  return STEPS.find(([least]) => percent >= least)?.[1] ?? 'nothing';
}
