import { BackHandler as System } from 'react-native';
import { addBackHandler, handleBack } from './backHandlers';

// Only Android has such a button. What leads back on the screen presses on every system.
System.addEventListener('hardwareBackPress', handleBack);

/** The system's back button. The handler added last is asked first; the returned function takes it away. */
export const onBack = addBackHandler;

/** For a button on the screen that does what the system's does. */
export const pressBack = (): void => void handleBack();

/** Closes the app. */
export const leaveApp = (): void => System.exitApp();
