import { inTurnHere } from './queue';

/** Older browsers have none, and one that keeps nothing for a page refuses them. */
const locks = navigator.locks?.query().then(
  () => navigator.locks,
  () => undefined,
);

/** The app's other windows take their turn as well, where the browser lets them know of each other. */
export const inTurn: typeof inTurnHere = (name, work) =>
  inTurnHere(name, async () => {
    const windows = await locks;
    return windows ? windows.request(name, work) : work();
  });
