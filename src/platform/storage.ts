import AsyncStorage from '@react-native-async-storage/async-storage';
import { seal, unseal } from './seal';

/** Whoever holds these may act as the family. */
const SECRETS = new Set(['getUser', 'zoaZariToken', 'zoaZariParentalPasscode']);

/** Text by key, kept on the device. A missing key reads null. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    const text = await AsyncStorage.getItem(key);
    return text && SECRETS.has(key) ? unseal(text) : text;
  },
  async setItem(key: string, text: string): Promise<void> {
    await AsyncStorage.setItem(key, text && SECRETS.has(key) ? await seal(text) : text);
  },
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
