import { Phone } from './Phone';

test.each(['ends it', 'has come and gone meanwhile'])(
  'on an iPad a teacher’s voice is recorded whole though the iPad is turned, and kept though a call %s',
  async (what) => {
    const phone = new Phone({
      os: 'ios',
      device: 'tablet',
      as: 'teacher@plumgrove.test',
      language: 'english',
      hasGrownUp: true,
    });
    for (const work of phone.cloud.world.submissions) work.file = 'https://plumgrove.test/dance.mp4';
    await phone.see('Our lessons');
    for (const name of ['Menu', /^Homework Marking/, /^1\. Frog.*Not Marked/, /, Not Marked$/])
      await phone.tap(name);
    for (const name of ['Voice Comment', 'Start']) await phone.tap(name);
    await phone.pass(3000);
    phone.turn('across');
    await phone.pass(3000);
    phone.sounds.isInCall = true;
    phone.sounds.isInCall = what === 'ends it';
    await phone.pass(3000);
    const [voice] = [...phone.disk.files].flatMap(([uri, { bytes }]) =>
      uri.includes('myvoice') ? [String(bytes)] : [],
    );
    expect(voice).toBe('a voice of 6 seconds');
  },
);

test('an iPhone that has filmed plays as loud as before', async () => {
  const phone = new Phone({ os: 'ios', as: 'mei', language: 'english', hasGrownUp: true });
  for (const name of [/Five steps to clean hands/, 'Upload Homework', 'Video Camera']) await phone.tap(name);
  const uri = 'file:///cache/ImagePicker/hands.mov';
  phone.disk.put(uri, 'clean hands');
  (await phone.opened('camera')).close({ assets: [{ uri }] });
  await phone.see('The file is uploaded successfully.');
  expect(phone.sounds.isListening).toBe(false);
});

test('on an iPhone in a call a child’s taps, which pop, lead on', async () => {
  const phone = new Phone({ os: 'ios', as: 'lok', language: 'english', hasGrownUp: true });
  await phone.see('Learning Path');
  phone.sounds.isInCall = true;
  phone.app.open('ChildHome');
  for (const name of ['Close', 'Plum Explorers', 'Frog']) await phone.tap(name);
  expect([phone.app.state.currentScreen, phone.complaints]).toEqual(['ChildPlayer', []]);
});

test.each(['android', 'ios'] as const)(
  'on %s a film that can’t be played counts as watched by nobody',
  async (os) => {
    const phone = new Phone({ os, as: 'lok', language: 'english', hasGrownUp: true });
    phone.sounds.areFilmsBroken = true;
    await phone.see('SELECT CATEGORY');
    for (const name of ['Plum Explorers', /^1\. Frog/, 'ENGLISH', 'Close', /Animation/])
      await phone.tap(name);
    await phone.pass(6000);
    expect(phone.cloud.seen.filter(({ path }) => path === '/main/set_log')).toEqual([]);
  },
);

test('the lesson after one that has been watched to its end plays by itself', async () => {
  const phone = new Phone({ os: 'ios', as: 'lok', language: 'english', hasGrownUp: true });
  await phone.see('Learning Path');
  phone.app.open('ChildHome');
  for (const name of ['Close', 'Plum Explorers', 'Frog', 'Next Courseware']) await phone.tap(name);
  await expect(phone.tap('Pause')).resolves.toBeUndefined();
});
