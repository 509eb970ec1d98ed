import { Phone } from './Phone';

test('an iPhone opened by the app’s icon shows what waits in its tray, and only what was read leaves it', async () => {
  const messages = ['Plums are ripe', 'Story time'];
  const as = 'mum@plumgrove.test';
  const phone = new Phone({
    os: 'ios',
    isExpoGo: false,
    as,
    language: 'english',
    hasGrownUp: true,
    messages,
  });
  await phone.see('Plums are ripe');
  expect(phone.tray.titles).toEqual(messages);
  await phone.tap('I Got It');
  await phone.see('Story time');
  expect(phone.tray.titles).toEqual(['Story time']);
});
