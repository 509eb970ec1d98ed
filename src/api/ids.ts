import type { Id } from './records';

/** The services write a number now as a number, now as a text. */
export const isSameId = (one?: Id | null, other?: Id | null): boolean =>
  String(one ?? '') === String(other ?? '');
