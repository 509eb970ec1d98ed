/*
 * Hashes, signs and draws random bytes; texts go in as UTF-8, and digests come out as hex or
 * base64.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { base64OfBytes } from './base64';
import { getRandomValues } from './random';

export const sha256Hex = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));
export const hmacSha256Base64 = (key: string, text: string): string =>
  base64OfBytes(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)));

export const randomBytes = (count: number): Uint8Array => getRandomValues(new Uint8Array(count));

/** A random version-4 UUID. (The browser's own is missing on pages without encryption.) */
export function uuid(): string {
  const bytes = randomBytes(16);
  // The upper four bits become 4, the version: 0xab turns into 0x4b.
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  // The top two bits become 10, the variant: 0xff turns into 0xbf, so this digit is 8, 9, a or b.
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  const hex = bytesToHex(bytes);
  return [hex.slice(0, 8), hex.slice(8, 12), hex.slice(12, 16), hex.slice(16, 20), hex.slice(20)].join('-');
}
