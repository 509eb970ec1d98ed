import { Phone } from './Phone';

const sendingsOf = ({ cloud }: Phone) => cloud.seen.filter(({ path }) => path.startsWith('/upload/token'));
const worksOf = ({ cloud }: Phone) => cloud.world.submissions.filter(({ file }) => file.startsWith('/store'));

/** A child hands in a photo from an iPhone on a slow network. */
async function handIn(): Promise<Phone> {
  const phone = new Phone({ os: 'ios', as: 'mei', language: 'english', hasGrownUp: true });
  for (const name of [/Five steps to clean hands/, 'Hand in homework', 'Choose photos'])
    await phone.tap(name);
  const uri = 'file:///cache/ImagePicker/hands.jpg';
  phone.disk.put(uri, 'clean hands');
  phone.disk.pace = 4000;
  (await phone.opened('library')).close({ assets: [{ uri, mimeType: 'image/jpeg' }] });
  await phone.tap(/^Done/);
  await phone.see('20%');
  return phone;
}

test('what is on its way from an iPhone goes on while that is locked', async () => {
  const phone = await handIn();
  phone.sleep(600_000);
  await phone.see('Handed in!');
  expect(worksOf(phone)).toHaveLength(1);
});

test('what an iPhone sends on after it has ended the app isn’t sent a second time', async () => {
  const before = await handIn();
  const phone = new Phone({ os: 'ios', after: before });
  await phone.pass(120_000);
  expect([worksOf(phone).length, sendingsOf(phone).length]).toEqual([1, 1]);
});
