import { Alert } from 'react-native';
import { device } from '../platform/device';
import { addTo, openWindows } from './openWindows';
import type { AlertButton, ShowAlert } from './systemAlert.types';

/** What shows those that nobody has answered yet, the newest last. */
let waiting: (() => void)[] = [];

/** The system's own alert. Nothing but its buttons closes it. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  const close = addTo(openWindows);
  const press = ({ onPress }: AlertButton) => {
    close();
    waiting = waiting.filter((one) => one !== show);
    // Android has one alert only: a new one takes the place of another, which would stay without an answer.
    if (device.os === 'android') waiting.at(-1)?.();
    onPress?.();
  };
  const closing = buttons.map((button) => ({ ...button, onPress: () => press(button) }));
  const show = () => Alert.alert(title, message, closing, { cancelable: false });
  waiting.push(show);
  show();
};

/** The system draws its alerts itself. */
export const AlertHost = () => null;
