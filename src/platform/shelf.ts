import AsyncStorage from '@react-native-async-storage/async-storage';

/** Where the device keeps texts. */
export const shelf = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, text: string) => AsyncStorage.setItem(key, text),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
  /** Nobody else writes there. */
  watch: (_key: string, _changed: () => void): void => undefined,
};
