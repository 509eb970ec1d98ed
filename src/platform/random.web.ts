/**
 * Fills the given array itself with cryptographically strong bytes and returns it.
 */
export const getRandomValues = (bytes: Uint8Array<ArrayBuffer>): Uint8Array => crypto.getRandomValues(bytes);
