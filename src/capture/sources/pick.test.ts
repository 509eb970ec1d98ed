/*
 * Checks how picked files become work: what a photo is called and typed, which films are turned
 * down, how several photos are joined, and how backgrounds listed twice are merged. The picker is
 * replaced by picking, so the tests run the real naming, joining and asking code on files that
 * they name themselves. Where a question comes up, the call is started without await, the question
 * is answered with press, and the result is awaited last.
 */
import * as photo from '../../platform/photo';
import { appInCloud } from '../../testing/appInCloud';
import { memoryFiles } from '../../testing/memoryFiles';
import type { Picked } from '../library/LibraryPicker';
import * as tools from '../Tool';
import { pickFilm, pickPhotos } from './pick';
import { makeWith } from './sources';

afterEach(() => jest.restoreAllMocks());

/** Somebody picks these; the device can't read a photo called "broken". */
function picking(...picked: Picked[]) {
  // Whatever tool is opened answers with the same picked files, so this serves photos, films and
  // the drawing board alike. Reading a photo gives a tiny page, or fails if its path contains
  // "broken".
  const { app, alerts, press } = appInCloud();
  app.put({ language: 'english' });
  const { stored } = memoryFiles();
  jest.spyOn(tools, 'openTool').mockResolvedValue(picked as never);
  jest.spyOn(photo, 'uprightPhoto').mockImplementation(async (path) => {
    if (path.includes('broken')) throw new Error('no photo');
    return { bytes: new Uint8Array(3), width: 4, height: 3 };
  });
  return { app, alerts, press, stored };
}
const file = (name: string, type?: string): Picked => ({ path: `/photos/${name}`, name, type });

// The type the device gives wins over the name: "frog.2026" with image/jpeg becomes "frog.jpg".
// With no type the name's own ending counts, in small letters, so "frog.PNG" becomes "frog.png".
// The path stays as picked.
test.each<[string, Picked, string, string]>([
  ['with a sign of addresses in its name', file('plant #2.jpg', 'image/jpeg'), 'plant _2.jpg', 'image/jpeg'],
  ['without an ending', file('IMG 4711', 'image/png'), 'IMG 4711.png', 'image/png'],
  ['that ends in something else', file('frog.2026', 'image/jpeg'), 'frog.jpg', 'image/jpeg'],
  ['of a device that names no types', file('frog.PNG'), 'frog.png', 'image/png'],
])('a photo %s is what it is', async (_what, picked, name, type) => {
  const { app, alerts } = picking(picked);
  expect(await pickPhotos(app, {})).toMatchObject({ name, type, path: picked.path });
  expect(alerts).toEqual([]);
});

test('what is no film isn’t taken for one', async () => {
  // The name says mp4 but the type says audio, and the type decides: the message speaks of mp3.
  const { app, alerts, press } = picking(file('song.mp4', 'audio/mpeg'));
  const picked = pickFilm(app, {});
  await new Promise(setImmediate);
  expect(alerts[0]?.message).toContain('mp3 video format');
  press('I Got It');
  expect(await picked).toBeUndefined();
});

test('of several photos one that can’t be read is left out, and named', async () => {
  const { app, alerts, press, stored } = picking(
    ...['one', 'broken', 'two'].map((name) => file(`${name}.jpg`)),
  );
  const picked = pickPhotos(app, {});
  await new Promise(setImmediate);
  expect(alerts[0]?.message).toMatch(/left out: broken\.jpg$/);
  press('I Got It');
  const work = await picked;
  // Three were picked and one failed, so the PDF's page tree counts two pages.
  expect(stored.get(work?.path ?? '')).toContain('/Count 2');
});

test('a picture that a teacher lists twice is offered once to draw on', async () => {
  const { app } = picking();
  const [frog, pond] = ['/frog.png', '/pond.png'].map((address) => ({ address }));
  // Two entries with one address shrink to one, and a single background needs no choice, so the
  // board opens at once.
  await makeWith(app, 'sketchBoard', { backgrounds: [frog, frog] });
  expect(tools.openTool).toHaveBeenCalledWith(
    app,
    'DragAndDrop',
    expect.objectContaining({ background: frog }),
  );
  // Two different pictures remain, in the order of their first listing, so the chooser opens and
  // waits; hence no await. The sketch board needs no permission, which is why the dialog is there
  // on the very next line.
  void makeWith(app, 'sketchBoard', { backgrounds: [frog, pond, frog] });
  expect(app.state.dialogs).toMatchObject([{ name: 'Backgrounds', props: { backgrounds: [frog, pond] } }]);
});
