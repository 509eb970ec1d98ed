import { Phone } from './Phone';
import { nameOf } from './view';

test('an Android phone lays its keyboard over the app, and what is written in stays above it', async () => {
  const phone = new Phone({ os: 'android' });
  await phone.see('登入');
  const password = () => phone.views.inPlace.find(({ view }) => nameOf(view) === '密碼')?.box.bottom;
  const keyboard = { duration: 0, easing: 'keyboard', endCoordinates: { screenY: 500 } };
  expect(password()).toBeGreaterThan(500);
  phone.tell('keyboardDidShow', keyboard);
  await phone.pass(100);
  expect(password()).toBeLessThan(500);
  phone.tell('keyboardDidHide', keyboard);
  await phone.pass(100);
  expect(password()).toBeGreaterThan(500);
});
