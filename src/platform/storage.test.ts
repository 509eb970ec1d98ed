/*
 * Runs a sign-in text left unsealed in `AsyncStorage` through `storage` while the secure store
 * rejects one read, then checks that sealing works again.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { storage } from './storage';

jest.mock('expo-secure-store', () => ({ getItemAsync: jest.fn(), setItemAsync: jest.fn() }));

test('a secure store that fails for a moment costs nobody the sign-in', async () => {
  await AsyncStorage.setItem('zoaZariToken', 'a token');
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('The device is locked.'));
  expect(await storage.getItem('zoaZariToken')).toBe('a token');
  // The rejection was for one call only, so this write gets its seal.
  await storage.setItem('getUser', 'mum');
  expect(await AsyncStorage.getItem('getUser')).toMatch(/^sealed:/);
});
