import { inTurnHere } from './queue';

/** The app's other windows take their turn as well, where the browser lets them know of each other. */
export const inTurn: typeof inTurnHere = (name, work) =>
  inTurnHere(name, async () => (navigator.locks ? navigator.locks.request(name, work) : work()));
