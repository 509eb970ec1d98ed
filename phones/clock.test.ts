import { clock } from './clock';
import { Phone } from './Phone';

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
