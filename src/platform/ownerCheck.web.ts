/*
 * Answers for browsers that no owner can be checked: asking fails at once.
 */
import type { OwnerCheck } from './ownerCheck.types';

export const ownerCheck: OwnerCheck = {
  isAvailable: false,
  isSupported: async () => false,
  ask: async () => ({ passed: false, error: 'NOT_SUPPORTED' }),
};
