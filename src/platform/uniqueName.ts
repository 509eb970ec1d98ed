import { uuid } from './crypto';

/** A name that no other file has: several may be made in the same moment. */
export const uniqueName = (ending: string): string => `${uuid()}.${ending}`;
