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
    expect(home.cloud.seen.filter(({ path }) => path === '/user/get')).toHaveLength(1);
  });
});

test.each([
  ['the sign-in', {}, '登入'],
  ['an update that must be had', { newest: '99.0.0', isForced: true }, '新版本推出'],
])('Android’s button back leads from %s out of the app', async (_, release, words) => {
  const phone = new Phone({ os: 'android' });
  Object.assign(phone.cloud.world.release, release);
  await phone.see(words);
  phone.tell('hardwareBackPress', {});
  expect(phone.hasLeft).toBe(true);
});
