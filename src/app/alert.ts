import { showAlert } from '../ui/systemAlert';
import type { AlertButton } from '../ui/systemAlert.types';
import type { App } from './App';

/** Stays until one of its buttons is pressed; callers may still hand over options, which change nothing. */
export const alert = (
  _app: App,
  title: string,
  message?: string,
  buttons?: AlertButton[],
  _options?: object,
): void => showAlert(title, message, buttons);
