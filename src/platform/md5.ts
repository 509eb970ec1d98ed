/*
 * Turns a text into UTF-8 bytes, hashes them with MD5 and writes the digest in Base64.
 */
import { md5 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { base64OfBytes } from './base64';

export const md5Base64 = (text: string): string => base64OfBytes(md5(utf8ToBytes(text)));
