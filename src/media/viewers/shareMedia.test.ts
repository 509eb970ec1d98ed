import { files } from '../../platform/files';
import { waysOut } from '../../platform/out/waysOut';
import { appInCloud } from '../../testing/appInCloud';
import { shareMedia } from './shareMedia';

const FAILED = /unable to share/;
test.each([
  ['has been shared', true, async () => true, /is done/],
  ['is put back', true, async () => false, undefined],
  ['is refused', true, () => Promise.reject(new Error('no')), FAILED],
  ['does not come', false, async () => true, FAILED],
])('a document that %s: what is said', async (_what, comes, shareFile, said) => {
  const { app, alerts } = appInCloud();
  app.put({ language: 'english' });
  jest.spyOn(files, 'download').mockResolvedValue(comes);
  jest.spyOn(waysOut, 'shareFile').mockImplementation(shareFile);
  void shareMedia(app, 'https://host/frog.pdf');
  await new Promise(setImmediate);
  expect(alerts.map(({ message }) => message)).toEqual(said ? [expect.stringMatching(said)] : []);
});
