/*
 * Follows a document from the tap to where it opens: the app's own viewer, another app, the store,
 * or a dialog when nothing works. Each test sets a stage with an app, files in memory and spies on
 * the ways out, then opens an address and looks at which of them were used. What was fetched is
 * checked as well, since several cases must end before any download.
 */
import { isDialogOpen } from '../app/openDialogs';
import { device } from '../platform/device';
import { waysOut } from '../platform/out/waysOut';
import { appInCloud } from '../testing/appInCloud';
import { memoryFiles } from '../testing/memoryFiles';
import { openDocument } from './openDocument';

const sheet = 'https://host/Sheet%201.DOCX?Signature=a.b';

// Puts back the system and the ways out that the test before had replaced.
beforeEach(() => void jest.restoreAllMocks());

function setTheStage(os: 'android' | 'ios' = 'android') {
  jest.replaceProperty(device, 'os', os);
  const { app, ...rest } = appInCloud();
  const navigate = jest.fn();
  app.setState({ language: 'english', navigator: { navigate } as never });
  // Both ways out succeed unless a test says otherwise.
  const open = jest.spyOn(waysOut, 'openFile').mockResolvedValue(true);
  const store = jest.spyOn(waysOut, 'openLink').mockResolvedValue(true);
  return { app, ...rest, navigate, open, store, ...memoryFiles() };
}

test('a PDF opens in the app, another document in the app for its type, however often it is tapped', async () => {
  const { app, navigate, open, fetched } = setTheStage();
  await openDocument(app, 'https://host/tree.PDF?x=1');
  // The ending is recognised in capitals and with a query behind it.
  expect(navigate).toHaveBeenCalledWith('PDFViewer', expect.objectContaining({ fullscreen: false }));

  await Promise.all([openDocument(app, sheet), openDocument(app, sheet)]);
  expect(fetched).toEqual([sheet]);
  // One fetch alone wouldn't prove much, as two calls for one address share a download. That
  // `open` was called once shows that the second tap did nothing. 'Sheet%201.DOCX' is decoded, its
  // space becomes a hyphen, a digest follows and the ending turns small.
  expect(open.mock.calls).toEqual([
    [expect.stringMatching(/^\/temporary\/Sheet-1-\w+\.docx$/), expect.stringContaining('wordprocessing')],
  ]);
});

test('an iPhone draws what comes from an office on a page of the app, also for a child alone', async () => {
  const { app, navigate, open } = setTheStage('ios');
  app.put({ isParent: false });
  await openDocument(app, sheet);
  // The viewer is chosen before `goOut` is reached, so a child alone meets no gate here.
  expect([navigate.mock.calls, open.mock.calls]).toEqual([[['PDFViewer', expect.anything()]], []]);
});

test('another app gets a file by a name that every system takes', async () => {
  const { app, open } = setTheStage();
  await openDocument(app, sheet, { name: `[K2] 勞作 ${'長'.repeat(99)}.docx` });
  // The title is cut at 60 characters: '_K2_ 勞作 ' takes 8, which leaves room for 52 of the 99 that
  // follow.
  expect(open.mock.calls[0]?.[0]).toBe(`/caches/_K2_ 勞作 ${'長'.repeat(52)}.docx`);
});

test('without an app for it the store opens; without the network it says so, and can be tried again', async () => {
  const { app, open, store, broken, alerts, press } = setTheStage();
  // Holds for one call only; the retry further down finds an app again.
  open.mockResolvedValueOnce(false);
  await openDocument(app, '/documents/sheet.docx');
  expect(store).toHaveBeenCalledWith('market://search?q=docx&c=apps');

  broken.add(sheet);
  await openDocument(app, sheet);
  expect(alerts).toMatchObject([{ message: expect.stringContaining('can’t be opened') }]);
  broken.clear();
  press('Retry');
  // The retry runs apart from the call that was awaited above, so there is no promise to wait for,
  // only time.
  await new Promise((done) => setTimeout(done, 200));
  // Once for the local file and once for the retry: the failed download never got as far as
  // `openFile`.
  expect(open).toHaveBeenCalledTimes(2);
});

test('words in the place of an address are never fetched', async () => {
  const { app, open, navigate, fetched, alerts } = setTheStage();
  // These are neither local paths nor web addresses. The check comes before the ending is looked
  // at, so even './sheet.pdf' doesn't reach the viewer.
  for (const address of ['File Unavailable', './sheet.pdf', 'javascript:1']) await openDocument(app, address);
  expect([open.mock.calls, navigate.mock.calls, fetched, alerts.length]).toEqual([[], [], [], 3]);
});

test('nothing opens over a screen that was reached meanwhile', async () => {
  const { app, open } = setTheStage();
  // Not awaited yet, so that the screen changes while the file is on its way.
  const opening = openDocument(app, sheet);
  app.put({ navigator: { name: 'KidHome' } as never });
  await opening;
  expect(open).not.toHaveBeenCalled();
});

test('a child alone isn’t led into another app', async () => {
  const { app, open, fetched } = setTheStage();
  app.put({ isParent: false });
  // Not awaited, because nobody answers the gate in this test. The dialog must be open as soon as
  // the call returns.
  void openDocument(app, sheet);
  expect([fetched, open.mock.calls, isDialogOpen(app, 'ParentalGate')]).toEqual([[], [], true]);
});
