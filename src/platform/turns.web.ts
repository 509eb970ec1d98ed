import * as page from './queue';

/** The app's other windows take their turn as well, where the browser lets them know of each other. */
export const inTurn: typeof page.inTurn = (name, work) =>
  page.inTurn(name, async () => (navigator.locks ? navigator.locks.request(name, work) : work()));
