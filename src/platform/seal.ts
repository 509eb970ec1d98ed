import { gcm } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';
import { base64OfBytes, bytesOfBase64 } from './base64';
import { randomBytes } from './crypto';
import { inFront } from './inFront';

const KEY_NAME = 'plumgroveSealKey';
/** Earlier versions kept it where a locked iPhone doesn't give it, and what is written again there stays so. */
const EARLIER_NAME = 'plumgroveSeal';
const MARK = 'sealed:';
let key: Promise<Uint8Array> | undefined;

/** The system may start the app on a locked phone, to tell it of an upload. */
const keep = (text: string): Promise<void> =>
  SecureStore.setItemAsync(KEY_NAME, text, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });

async function sealKey(): Promise<Uint8Array> {
  const kept = await SecureStore.getItemAsync(KEY_NAME);
  if (kept) return bytesOfBase64(kept);
  const earlier = await SecureStore.getItemAsync(EARLIER_NAME);
  if (earlier) {
    await keep(earlier).catch(() => undefined);
    return bytesOfBase64(earlier);
  }
  const made = randomBytes(32);
  await keep(base64OfBytes(made));
  return made;
}

const TRIES = 3;
const BETWEEN = 300;
/** Whoever is signed in stays so: a locked phone is waited for, and a store that fails for a moment asked again. */
async function askForKey(tries = TRIES): Promise<Uint8Array> {
  try {
    return await sealKey();
  } catch (error) {
    if (AppState.currentState === 'background') await inFront();
    else if (tries > 1) await new Promise((soon) => setTimeout(soon, BETWEEN));
    else throw error;
    return askForKey(tries - 1);
  }
}
function theKey(): Promise<Uint8Array> {
  key ??= askForKey().catch((error) => {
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

/** Null where another key has sealed it: the value then counts as never stored. Fails as long as the key can't be read. */
export async function unseal(text: string): Promise<string | null> {
  if (!isSealed(text)) return text;
  const key = await theKey();
  try {
    const [nonce = '', sealed = ''] = text.slice(MARK.length).split(':');
    return new TextDecoder().decode(gcm(key, bytesOfBase64(nonce)).decrypt(bytesOfBase64(sealed)));
  } catch {
    return null;
  }
}
