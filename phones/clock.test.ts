import { answerSum } from './answerSum';
import { clock } from './clock';
import { Phone } from './Phone';
import { screens } from './screens/screens';

const DAY = 24 * 60 * 60_000;

test('a child’s time to play goes on though somebody puts the iPhone’s clock back', async () => {
  const phone = new Phone({ os: 'ios', as: 'lok', language: 'english', hasGrownUp: true });
  await phone.see('Learning Path');
  phone.app.put({ useParentTimer: true, newPlayTime: 10 });
  phone.app.open('ChildHome');
  await phone.see('09:50');
  phone.tell('appStateDidChange', { app_state: 'background' });
  clock.set(Date.now() - DAY);
  phone.tell('appStateDidChange', { app_state: 'active' });
  await phone.see('09:40');
});

test('a page beside the app doesn’t hide on an iPhone that a child’s time to play is over', async () => {
  const phone = new Phone({ os: 'ios', as: 'mei', language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  phone.app.put({ useParentTimer: true, newPlayTime: 1 });
  phone.app.open('ChildHome');
  await phone.see('00:50');
  phone.app.open('WayfindResource', screens.lessons.WayfindResource?.[0].params);
  await phone.tap(/^Web/);
  await phone.tap(/eyes/);
  await answerSum(phone);
  await phone.opened('page');
  await phone.see('My eyes are tired. Let’s have a rest!');
  expect(phone.windows.find('page')).toBeUndefined();
});
