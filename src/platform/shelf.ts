import AsyncStorage from '@react-native-async-storage/async-storage';

/** Where the device keeps texts. */
export const shelf: Pick<typeof AsyncStorage, 'getItem' | 'setItem' | 'removeItem'> = AsyncStorage;
