import type { OwnerCheck } from './ownerCheck.types';

export const ownerCheck: OwnerCheck = {
  isSupported: async () => false,
  ask: async () => ({ passed: false, error: 'NOT_SUPPORTED' }),
};
