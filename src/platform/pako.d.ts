/**
 * Gives `pako/lib/inflate` a type: packed bytes in, unpacked bytes out.
 */
declare module 'pako/lib/inflate' {
  export function inflate(packed: Uint8Array): Uint8Array;
}
