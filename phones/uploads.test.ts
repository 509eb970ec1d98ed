import { Phone } from './Phone';

const sendingsOf = ({ cloud }: Phone) => cloud.seen.filter(({ path }) => path.startsWith('/upload/token'));
const worksOf = ({ cloud }: Phone) => cloud.world.submissions.filter(({ file }) => file.startsWith('/store'));

/** A child hands in a photo from an iPhone on a slow network, and that much of it has gone. */
async function handIn(percent: string, hinder?: (phone: Phone) => void): Promise<Phone> {
  const phone = new Phone({ os: 'ios', as: 'mei', language: 'english', hasGrownUp: true });
  hinder?.(phone);
  for (const name of [/Five steps to clean hands/, 'Upload Homework', 'Multiple Selection Photo Library'])
    await phone.tap(name);
  const uri = 'file:///cache/ImagePicker/hands.jpg';
  phone.disk.put(uri, 'clean hands'.repeat(200_000));
  phone.disk.pace = 4000;
  (await phone.opened('library')).close({ assets: [{ uri, mimeType: 'image/jpeg' }] });
  await phone.tap(/^Submit/);
  await phone.see(percent);
  await phone.pass(1000);
  return phone;
}

test('what is on its way from an iPhone goes on while that is locked', async () => {
  const phone = await handIn('20%');
  phone.sleep(600_000);
  await phone.see('The file is uploaded successfully.');
  expect(worksOf(phone)).toHaveLength(1);
});

test.each(['0%', '20%'])(
  'what an iPhone sends on after it has ended the app at %s isn’t sent a second time',
  async (percent) => {
    const before = await handIn(percent);
    const phone = new Phone({ os: 'ios', after: before });
    await phone.pass(120_000);
    expect([worksOf(phone).length, sendingsOf(phone).length]).toEqual([1, 1]);
  },
);

test('what hasn’t arrived comes along to a new iPhone, and goes from there', async () => {
  const before = await handIn('20%', ({ cloud }) => cloud.fail({ path: /^\/store/, how: 'broken' }));
  await before.see('Fail to upload the file.(Type 3)\nThe file stays here until it has arrived.');
  before.cloud.heal();
  const phone = new Phone({ os: 'ios', as: 'mei', language: 'english', hasGrownUp: true, inPlaceOf: before });
  await phone.pass(120_000);
  expect(worksOf(phone)).toHaveLength(1);
});
