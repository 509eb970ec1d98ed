import { Alert, type AlertButton } from 'react-native';
import { device } from '../platform/device';
import { openWindows } from './openWindows';
import { showAlert } from './systemAlert';

test('on Android, which shows one alert only, a question that another has displaced comes back', () => {
  jest.replaceProperty(device, 'os', 'android');
  let shown: AlertButton[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons = []) => {
    shown = buttons;
  });
  const answers: string[] = [];
  const ask = (text: string) => showAlert('', '', [{ text, onPress: () => answers.push(text) }]);
  ask('first');
  ask('second');
  shown[0]?.onPress?.();
  // The same words reach another button: answering the second question has to show the first
  // again, which fills `shown` anew.
  shown[0]?.onPress?.();
  expect(answers).toEqual(['second', 'first']);
  // Each question counts as a window only until it is answered, so none may be left over.
  expect(openWindows.get()).toBe(0);
});
