import { gcm } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import * as SecureStore from 'expo-secure-store';
import { fromBase64, randomBytes, toBase64 } from './crypto';

const KEY_NAME = 'plumgroveSeal';
const MARK = 'sealed:';
let key: Promise<Uint8Array> | undefined;

async function sealKey(): Promise<Uint8Array> {
  const kept = await SecureStore.getItemAsync(KEY_NAME);
  if (kept) return fromBase64(kept);
  const made = randomBytes(32);
  await SecureStore.setItemAsync(KEY_NAME, toBase64(made));
  return made;
}

/** The system's secure store takes short values only, so it keeps the key and the values lie encrypted beside the others. */
export async function seal(text: string): Promise<string> {
  key ??= sealKey();
  const nonce = randomBytes(12);
  const sealed = gcm(await key, nonce).encrypt(utf8ToBytes(text));
  return `${MARK}${toBase64(nonce)}:${toBase64(sealed)}`;
}

/** Null where the key is gone: the value then counts as never stored. */
export async function unseal(text: string): Promise<string | null> {
  if (!text.startsWith(MARK)) return text;
  key ??= sealKey();
  try {
    const [nonce = '', sealed = ''] = text.slice(MARK.length).split(':');
    return new TextDecoder().decode(gcm(await key, fromBase64(nonce)).decrypt(fromBase64(sealed)));
  } catch {
    return null;
  }
}
