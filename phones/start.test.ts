import { Phone } from './Phone';

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  test.each([
    ['in the Expo Go app', true],
    ['as an app of its own', false],
  ])('%s it starts with the sign-in, and for a family with its home', async (_, isExpoGo) => {
    const phone = new Phone({ os, isExpoGo });
    await phone.see('登入');
    const home = new Phone({ os, isExpoGo, as: 'mum@plumgrove.test', language: 'english' });
    await home.see('Our lessons');
    expect([...phone.complaints, ...home.complaints]).toEqual([]);
  });
});
