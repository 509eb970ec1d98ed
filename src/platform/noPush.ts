/*
 * Answers everything without a push service: registering fails, listening gives back an ending
 * that does nothing, and questions get null, an empty list or false.
 */
import type { Push } from './push.types';

const nothing = () => () => undefined;

/** For devices that no message reaches. */
export const noPush: Push = {
  isAvailable: false,
  register: () => Promise.reject(new Error('unavailable')),
  onNewToken: nothing,
  onMessage: nothing,
  onOpened: nothing,
  atLaunch: async () => null,
  delivered: async () => [],
  clear: async () => undefined,
  clearDelivered: async () => undefined,
  isAllowed: async () => false,
};
