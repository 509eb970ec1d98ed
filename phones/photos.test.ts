import type { Os } from '../e2e/devices';
import { Phone } from './Phone';

/** A child hands in homework, and is about to choose photos for it. */
async function choosing(os: Os) {
  const phone = new Phone({ os, as: 'mei', language: 'english', hasGrownUp: true });
  for (const name of [/Five steps to clean hands/, 'Hand in homework', 'Choose photos'])
    await phone.tap(name);
  const library = await phone.opened('library');
  /** The system leaves a copy of what was chosen. */
  const copy = (name: string, content: string) => {
    const uri = `file:///cache/ImagePicker/${name}`;
    phone.disk.put(uri, content);
    return { uri, mimeType: 'image/heic' };
  };
  return { phone, library, copy };
}

test('on an iPhone photos in Apple’s own form become pages of one paper, each of its own', async () => {
  const { phone, library, copy } = await choosing('ios');
  const pages = ['page one', 'page two', 'page three'];
  library.close({ assets: pages.map((page) => copy(`${page}.heic`, page)) });
  await phone.tap('Done(3/20)');
  await phone.pass(3000);
  const [{ file }] = phone.cloud.world.submissions;
  const { body } = await phone.cloud.handle({ method: 'GET', url: file, headers: {} });
  expect(String(body).match(/JPEG of page \w+/g)).toEqual(pages.map((page) => `JPEG of ${page}`));
});

test.each(['android', 'ios'] as const)(
  'on %s a photo that can’t be fetched takes no other along',
  async (os) => {
    const { phone, library, copy } = await choosing(os);
    for (const name of ['one.jpg', 'two.jpg']) copy(name, 'a photo');
    await phone.pass(100);
    if (os === 'android') copy('three.jpg', 'a pho');
    library.fail();
    await phone.see('Done(2/20)');
  },
);
