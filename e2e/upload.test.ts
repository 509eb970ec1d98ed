/*
 * Sends a picked file through the app's own upload and checks both the stored bytes and the
 * outcome of failures. The picking and the upload run inside the page, since a File can't be
 * handed over to the test; only the outcome and the percents come back. The same page serves for
 * every upload.
 */
import { randomBytes } from 'node:crypto';
import { personNamed } from '../cloud/testClient';
import type { AppPage } from './AppPage';
import { openApp } from './browser';

/**
 * Random bytes make a lost or misplaced piece show up in the comparison.
 */
const photo = { name: 'my plum.png', mimeType: 'image/png', buffer: randomBytes(2_000_000) };

/** Picks the file as a parent would, and hands it to the one way into the cloud. */
async function uploadPhoto({ page }: AppPage) {
  await page.evaluate(() => {
    // The helper runs several times on one page; a second #picker would make the locator below
    // ambiguous.
    document.querySelector('#picker')?.remove();
    const picker = Object.assign(document.createElement('input'), { type: 'file', id: 'picker' });
    document.body.append(picker);
  });
  await page.locator('#picker').setInputFiles(photo);
  return page.evaluate(async () => {
    const [file] = (document.querySelector('#picker') as HTMLInputElement).files ?? [];
    if (!file) throw new Error('Nothing was picked.');
    const { name, size, type } = file;
    const info = { name, size, type, uri: URL.createObjectURL(file), lastModified: '', lastModifiedDate: '' };
    const percents: number[] = [];
    const sinks = { onProgress: (percent: number) => percents.push(percent) };
    const { outcome } = await globalThis.plumgrove.upload({ kind: 'user/profile' }, info, sinks);
    return { outcome, percents };
  });
}

test('a picked photo arrives whole, and one that does not says why', async () => {
  const app = await openApp({ as: 'mum@plumgrove.test' });
  await app.arriveAt('KidHome');
  const { outcome, percents } = await uploadPhoto(app);
  expect([outcome, percents.at(-1)]).toEqual(['done', 100]);
  const { picture } = personNamed(app.cloud, 'mum@plumgrove.test');
  const stored = await app.cloud.handle({ method: 'GET', url: `${picture}`, headers: {} });
  // The address comes from the person's record, so this proves that the photo was recorded as well
  // as stored.
  expect(Buffer.from(stored.body).equals(photo.buffer)).toBe(true);

  const outcomes = [];
  // Two faults hit the request for the token and two the store. Their order is that of the
  // expected outcomes.
  for (const fault of [
    { path: '/upload/token/user/profile', how: 'minus' },
    { path: '/upload/token/user/profile', how: { result: 20 } },
    { path: /^\/store/, how: 'html' },
    { path: /^\/store/, how: { result: 0 } },
  ] as const) {
    app.cloud.fail(fault);
    outcomes.push((await uploadPhoto(app)).outcome);
    // Lifted after each round, so that a fault can't spoil the next one.
    app.cloud.heal();
  }
  expect(outcomes).toEqual(['noAnswer', 'notGranted', 'storeIsSilent', 'notRecorded']);
});
