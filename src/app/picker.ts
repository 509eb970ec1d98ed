import { createPicker, type Picker, type PickerOptions } from '../ui/wheelPicker';
import type { App } from './App';
import { waits } from './waits';

interface PickerChoice extends Omit<PickerOptions, 'onConfirm' | 'onCancel'> {
  /** Gets the place of the chosen label. */
  onChoose: (place: number) => void;
  onCancel?: () => void;
  /** Shown at once, or when a dialog before it has faded. */
  at?: 'once' | 'afterModal';
}

/** One picker at a time lies in the app's slot, over a cover that closes it at a tap beside it. */
export function openPicker(app: App, { onChoose, onCancel, at = 'once', ...options }: PickerChoice): void {
  closePicker(app);
  const picker = createPicker({
    ...options,
    onConfirm: (place) => {
      closePicker(app);
      onChoose(place);
    },
    onCancel: () => {
      closePicker(app);
      onCancel?.();
    },
  });
  app._mainPicker = picker;
  app.setState({ displayLanguagePicker: true });
  const show = () => app._mainPicker === picker && picker.show();
  if (at === 'once') show();
  else setTimeout(show, waits.afterModal);
}

export function closePicker(app: App): void {
  const picker: Picker | undefined = app._mainPicker;
  app._mainPicker = undefined;
  picker?.hide();
  if (app.state.displayLanguagePicker) app.setState({ displayLanguagePicker: false });
}
