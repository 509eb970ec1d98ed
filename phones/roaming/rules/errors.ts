import type { Rule } from './rule';

/** Nothing is thrown, and nothing complains. */
export const errors: Rule = (roamer) => ({ afterStep: () => roamer.phone.complaints[0] });
