import type { Renewal } from './renewal.types';

/** On phones all parts come together. */
export const renewal: Renewal = {
  hasStore: true,
  fetchPart: (load) => load(),
  renew: async () => undefined,
};
