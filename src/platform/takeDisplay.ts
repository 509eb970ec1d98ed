import { dismissBrowser } from 'expo-web-browser';

/**
 * A page beside the app would lie over whatever comes up there. What fills the display within the app gives it back by
 * itself when it is to be still.
 */
export const takeDisplay = (): void => void dismissBrowser()?.catch(() => undefined);
