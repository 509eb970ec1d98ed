import { Alert } from 'react-native';
import { openWindow } from './openWindows';
import type { AlertButton, ShowAlert } from './systemAlert.types';

/** The system's own alert. Nothing but its buttons closes it. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  const close = openWindow();
  const press = ({ onPress }: AlertButton) => {
    close();
    onPress?.();
  };
  const closing = buttons.map((button) => ({ ...button, onPress: () => press(button) }));
  Alert.alert(title, message, closing, { cancelable: false });
};

/** The system draws its alerts itself. */
export const AlertHost = () => null;
