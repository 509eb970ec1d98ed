import { personNamed } from '../cloud/testClient';
import { Phone } from './Phone';

const mum = { as: 'mum@plumgrove.test', language: 'english', isExpoGo: false, hasGrownUp: true } as const;

test('an iPhone opened by the app’s icon shows what waits in its tray, and only what was read leaves it', async () => {
  const messages = ['Plums are ripe', 'Story time'];
  const phone = new Phone({ os: 'ios', ...mum, messages });
  await phone.see('Plums are ripe');
  expect(phone.tray.titles).toEqual(messages);
  await phone.tap('I Got It');
  await phone.see('Story time');
  expect(phone.tray.titles).toEqual(['Story time']);
});

test('messages that no window was there for are read in the next one, each once', async () => {
  const phone = new Phone({ os: 'ios', ...mum });
  await phone.see('Our lessons');
  phone.tray.receive('Plums are ripe');
  await phone.see('Plums are ripe');
  const open = phone.closeWindow();
  await phone.pass(1000);
  phone.tray.receive('Story time');
  phone.tray.tap('A new song');
  open();
  for (const title of ['A new song', 'Plums are ripe', 'Story time']) {
    await phone.see(title);
    await phone.tap('I Got It');
  }
  await phone.pass(1000);
  await expect(phone.tap('I Got It')).rejects.toThrow('never came');
});

test('whoever follows a message sees where it leads, though the menu, the news or a wheel were open', async () => {
  const phone = new Phone({ os: 'ios', ...mum });
  const { id } = personNamed(phone.cloud, mum.as);
  const task = { res_id: '1003', course_id: '501', res_type: 'project', res_name: 'Sunflower', user_id: id };
  for (const over of [['Menu'], [/^News/], ['Settings', /^Interface Language/]]) {
    for (const name of over) await phone.tap(name);
    phone.tray.tap(`Over ${over}`, task);
    await phone.tap('Open the Mission');
    await phone.tap('Back');
  }
});
