import type { Permissions } from './permissions.types';

export type { PermissionName, PermissionStatus } from './permissions.types';

/** A browser asks by itself when a camera or a microphone is used. */
const nothingToAsk: Permissions['check'] = async (names) =>
  Object.fromEntries(names.map((name) => [name, 'unavailable' as const]));

export const permissions: Permissions = { check: nothingToAsk, request: nothingToAsk };
