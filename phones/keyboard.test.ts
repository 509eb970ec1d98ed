import { Phone } from './Phone';

test('an Android phone lays its keyboard over the app, and what is written in stays above it', async () => {
  const phone = new Phone({ os: 'android', isExpoGo: true });
  await phone.see('登入');
  const lifted = () => [...phone.views.all()].map(({ props }) => props.paddingBottom).includes(344);
  phone.tell('keyboardDidShow', { duration: 0, easing: 'keyboard', endCoordinates: { screenY: 500 } });
  await jest.advanceTimersByTimeAsync(100);
  expect(lifted()).toBe(true);
  phone.tell('keyboardDidHide', { duration: 0, easing: 'keyboard' });
  await jest.advanceTimersByTimeAsync(100);
  expect(lifted()).toBe(false);
});
