/*
 * Plays through how photos get from the library or the camera into handed-in homework, and how a
 * code is read out of one. Most tests start with `handIn`, which taps its way to the chosen source
 * and returns helpers bound to that phone. `copy` puts a file on the phone's disk, the test then
 * closes or fails the system's screen, and `arrived` reads back what the cloud received. Tests
 * about an ended app pass the earlier phone on as `after`.
 */
import { Resvg } from '@resvg/resvg-js';
import encodeQR from 'qr';
import type { Os } from '../e2e/devices';
import type { Route } from '../src/app/routes';
import type { OpenScreen } from '../src/stack/ScreenStack';
import { Phone } from './Phone';

/** A child hands in homework that it makes in this way. */
async function handIn(os: Os, way: string, after?: Phone) {
  const phone = new Phone({ os, as: 'mei', language: 'english', hasGrownUp: true, after });
  for (const name of [/Five steps to clean hands/, 'Upload Homework', way]) await phone.tap(name);
  /** The system leaves a copy of what was chosen or taken. */
  const copy = (name: string, content: string) => {
    const uri = `file:///cache/ImagePicker/${name}`;
    phone.disk.put(uri, content);
    return { uri, mimeType: 'image/heic' };
  };
  /** What the cloud gets. */
  const arrived = async () => {
    await phone.see('The file is uploaded successfully.');
    // Only the first submission is looked at, so a test should hand in once before it calls this.
    const [{ file }] = phone.cloud.world.submissions;
    return String((await phone.cloud.handle({ method: 'GET', url: file, headers: {} })).body);
  };
  return { phone, copy, arrived };
}

test('on an iPhone photos in Apple’s own form become pages of one paper, each of its own', async () => {
  const { phone, copy, arrived } = await handIn('ios', 'Multiple Selection Photo Library');
  const pages = ['page one', 'page two', 'page three'];
  // The contents differ from page to page, so a page that came twice or in the wrong order would
  // show in the result.
  (await phone.opened('library')).close({ assets: pages.map((page) => copy(`${page}.heic`, page)) });
  await phone.tap('Submit(3 of 20)');
  // The words "JPEG of" are put in front by the photo lab when it saves in a format other than
  // png, so each match also proves that the page was converted.
  expect((await arrived()).match(/JPEG of page \w+/g)).toEqual(pages.map((page) => `JPEG of ${page}`));
});

test.each(['android', 'ios'] as const)(
  'on %s a photo that can’t be fetched takes no other along',
  async (os) => {
    const { phone, copy } = await handIn(os, 'Multiple Selection Photo Library');
    const library = await phone.opened('library');
    // These copies are never handed over through `close`; they only lie on the disk when the
    // library fails.
    for (const name of ['one.jpg', 'two.jpg']) copy(name, 'a photo');
    await phone.pass(100);
    // On Android a third, shorter copy follows after a pause. On an iPhone `broken` is false and
    // the last expectation holds by itself.
    const broken = os === 'android' && copy('three.jpg', 'a pho');
    library.fail();
    await phone.tap('Retry');
    // The second visit brings nothing, so the two photos counted next must stem from the failed
    // one.
    (await phone.opened('library')).close({ assets: null });
    await phone.see('Submit(2/20)');
    expect(broken && phone.disk.files.has(broken.uri)).toBe(false);
  },
);

test('an iPhone that is held across can be turned for Apple’s camera, and is held so again', async () => {
  const phone = new Phone({ os: 'ios', as: 'mei', language: 'english', hasGrownUp: true });
  await phone.tap(/Five steps to clean hands/);
  await phone.see('Upload Homework');
  // Name and params are read before the app goes elsewhere, as they are needed to open the same
  // screen again.
  const { name, params } = phone.app.state.navigator as OpenScreen;
  phone.app.setState({ skipParentalIdentification: true });
  phone.app.open('ChildHome');
  await phone.tap('Close');
  phone.app.open(name as Route, params);
  await phone.tap('Upload Homework');
  // A function, because the window has to be measured anew after each turn.
  const isAcross = () => phone.window.width > phone.window.height;
  expect(isAcross()).toBe(true);
  await phone.tap('Photo Camera');
  const camera = await phone.opened('camera');
  expect(isAcross()).toBe(false);
  camera.close({ assets: null });
  await phone.pass(2000);
  expect(isAcross()).toBe(true);
});

test('an Android phone that ends the app behind its camera loses no photo, nor does freeing space', async () => {
  const { phone, copy } = await handIn('android', 'Photo Camera');
  await phone.opened('camera');
  // The camera is never closed here: this phone is left with both files on its disk, and the next
  // one takes over from it.
  const [photo, film] = [copy('hands.jpeg', 'clean hands'), copy('old.mp4', 'a film that has arrived')];
  // As large as a tablet, it shows all settings at once.
  const next = new Phone({ os: 'android', device: 'tablet', hasGrownUp: true, after: phone });
  await next.see('Our lessons');
  next.app.open('Setting');
  await next.tap(/^Free up space/);
  await next.tap('Delete');
  await next.see('There is more space now');
  // Freeing space must tell the two apart: the photo still waits to be used, the film does not.
  expect([photo, film].map(({ uri }) => next.disk.files.has(uri))).toEqual([true, false]);

  const { phone: last, arrived } = await handIn('android', 'Photo Camera', next);
  await last.tap('Use it');
  expect(await arrived()).toBe('clean hands');
});

test('a photo for which a full phone has no second place arrives, and isn’t offered again', async () => {
  const { phone, copy, arrived } = await handIn('android', 'Photo Camera');
  const camera = await phone.opened('camera');
  const photo = copy('hands.jpeg', 'clean hands');
  // Set only once the photo itself is on the disk, so that just later writes meet the full disk.
  phone.disk.isFull = true;
  camera.close({ assets: [photo] });
  expect(await arrived()).toBe('clean hands');
  await phone.tap('I Got It');
  await phone.tap('Re-upload Homework');
  await phone.tap('Photo Camera');
  // That the camera opens is the check. Were the photo still waiting, it would be offered first,
  // as with "Use it" in the test above.
  await phone.opened('camera');
});

test('an Android phone without a play store finds a code in a photo', async () => {
  const phone = new Phone({ os: 'android', as: 'mei', language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  phone.app.open('QRCodeCamera');
  await phone.tap('Read from a photo');
  // A real code is drawn as pixels, 300 wide on white, so that it has to be found in the picture
  // itself.
  const code = new Resvg(encodeQR('https://somewhere.test/', 'svg'), {
    background: '#fff',
    fitTo: { mode: 'width', value: 300 },
  });
  const uri = 'file:///cache/ImagePicker/code.png';
  phone.disk.put(uri, code.render().asPng());
  (await phone.opened('library')).close({ assets: [{ uri, mimeType: 'image/png' }] });
  await phone.see('The QRCode is invalid.');
});
