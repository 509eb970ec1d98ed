import { gcm } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import * as SecureStore from 'expo-secure-store';
import { base64OfBytes, bytesOfBase64 } from './base64';
import { randomBytes } from './crypto';

const KEY_NAME = 'plumgroveSeal';
const MARK = 'sealed:';
let key: Promise<Uint8Array> | undefined;

async function sealKey(): Promise<Uint8Array> {
  const kept = await SecureStore.getItemAsync(KEY_NAME);
  if (kept) return bytesOfBase64(kept);
  const made = randomBytes(32);
  await SecureStore.setItemAsync(KEY_NAME, base64OfBytes(made));
  return made;
}

/** Asked for anew where it didn't come: the secure store may fail for a moment. */
function theKey(): Promise<Uint8Array> {
  key ??= sealKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

export const isSealed = (text: string): boolean => text.startsWith(MARK);

/** The system's secure store takes short values only, so it keeps the key and the values lie encrypted beside the others. */
export async function seal(text: string): Promise<string> {
  const nonce = randomBytes(12);
  const sealed = gcm(await theKey(), nonce).encrypt(utf8ToBytes(text));
  return `${MARK}${base64OfBytes(nonce)}:${base64OfBytes(sealed)}`;
}

/** Null where the key is gone: the value then counts as never stored. */
export async function unseal(text: string): Promise<string | null> {
  if (!isSealed(text)) return text;
  try {
    const [nonce = '', sealed = ''] = text.slice(MARK.length).split(':');
    return new TextDecoder().decode(gcm(await theKey(), bytesOfBase64(nonce)).decrypt(bytesOfBase64(sealed)));
  } catch {
    return null;
  }
}
