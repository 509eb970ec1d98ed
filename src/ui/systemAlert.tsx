import { Alert } from 'react-native';
import type { ShowAlert } from './systemAlert.types';

/** The system's own alert. Nothing but its buttons closes it. */
export const showAlert: ShowAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons, { cancelable: false });

/** The system draws its alerts itself. */
export const AlertHost = () => null;
