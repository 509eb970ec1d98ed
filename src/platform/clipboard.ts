import { setStringAsync } from 'expo-clipboard';

/** False where the device doesn't let the app do it. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
