import { DeviceEventEmitter, BackHandler as System } from 'react-native';
import type { BackHandler } from './back.types';

/** The system's back button. The handler added last is asked first; the returned function takes it away. */
export function onBack(handler: BackHandler): () => void {
  const subscription = System.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** The system gives the press to a window that lies over everything; this hands it on to the handlers. */
export const pressBack = (): void => {
  DeviceEventEmitter.emit('hardwareBackPress');
};

/** Closes the app. */
export const leaveApp = (): void => System.exitApp();
