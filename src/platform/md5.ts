import { md5 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { toBase64 } from './crypto';

export const md5Base64 = (text: string): string => toBase64(md5(utf8ToBytes(text)));
