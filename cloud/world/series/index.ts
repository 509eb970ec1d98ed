import { bus } from './bus';
import { dimSum } from './dimSum';
import { frog } from './frog';
import { moon } from './moon';
import { moonFestival } from './moonFestival';
import { rain } from './rain';
import { sunflower } from './sunflower';
import type { Unit } from './unit';
import { whale } from './whale';

export type * from './unit';

/** One for each topic that has a film. */
export const units: Unit[] = [frog, whale, dimSum, bus, rain, moonFestival, moon, sunflower];

export const unitAbout = (topic: string): Unit | undefined => units.find((unit) => unit.topic === topic);
