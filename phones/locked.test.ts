import { WHEN_UNLOCKED } from './keychain';
import { Phone } from './Phone';

/** A family's iPhone, which the system starts the app on while it is locked: an upload has ended. */
async function startedLocked(change: (phone: Phone) => void = () => undefined) {
  const os = 'ios';
  const before = new Phone({ os, as: 'mum@plumgrove.test', language: 'english' });
  await before.see('Our lessons');
  change(before);
  return new Phone({ os, after: before, isLocked: true });
}

test('a family is signed in though the app starts on a locked iPhone', async () => {
  const phone = await startedLocked();
  await phone.see('Our lessons');
});

test('a key that an earlier version has kept is waited for, and nobody is signed out meanwhile', async () => {
  const phone = await startedLocked(({ keychain: { items } }) => {
    const [[name, item]] = [...items];
    items.delete(name);
    items.set('plumgroveSeal', { ...item, terms: WHEN_UNLOCKED });
  });
  await phone.pass(5000);
  expect(phone.views.inPlace.map(({ view }) => view.props.text)).not.toContain('Login');
  phone.unlock();
  await phone.see('Our lessons');
});

test('a family stays signed in although its iPhone has no room left', async () => {
  const os = 'ios';
  const phone = new Phone({ os, as: 'mum@plumgrove.test', language: 'english' });
  await phone.see('Our lessons');
  phone.disk.isFull = true;
  const full = new Phone({ os, after: phone });
  await full.see('Our lessons');
  await new Phone({ os, after: full }).see('Our lessons');
});
