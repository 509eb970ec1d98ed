/*
 * Takes addresses as they are and leaves no ending to the system.
 */
import type { Documents } from './documents.types';

export const documents: Documents = { takesAddresses: true, draws: () => false };
