/*
 * Plays through what becomes of a film when the camera, the app or the outbox breaks off before it
 * is handed in. Each test starts from mei, which puts one film into files held in memory and tells
 * the device's camera how its first filming ends. The first two then run isOffered, which expects
 * the film to come up for the same user until packParcel has taken it. The third packs it while
 * copying fails and expects no offer.
 */
import type { OpenDialog } from '../../app/dialogProps';
import { closeDialogs } from '../../app/openDialogs';
import { drop, packParcel } from '../../outbox/parcels';
import { findLostTake } from '../../outbox/takes';
import { files } from '../../platform/files';
import { systemCamera } from '../../platform/systemCamera';
import type { SystemCamera, Taken } from '../../platform/systemCamera.types';
import { familyInCloud } from '../../testing/appInCloud';
import { memoryFiles } from '../../testing/memoryFiles';
import type { Work } from '../work';
import { film, photograph } from './camera';

// The spies sit on the shared systemCamera object, so without this one test's camera would answer
// in the next.
afterEach(() => jest.restoreAllMocks());

const FILM = '/cache/plums.mp4';
const target = { kind: 'user_record/add', res_id: '9', course_id: '501' } as const;
/**
 * Lets the promise callbacks already waiting run, so that film has got as far as its question or
 * the camera before the test goes on.
 */
const soon = () => new Promise(setImmediate);

/** Mei has a film on the device; the device's camera does what is told, and then brings nothing more. */
async function mei(first: Promise<Taken>) {
  const { stored } = memoryFiles();
  stored.set(FILM, 'the film');
  const camera = systemCamera as SystemCamera;
  jest.spyOn(camera, 'takeFilm').mockReturnValueOnce(first).mockResolvedValue({});
  jest.spyOn(camera, 'takePhoto').mockResolvedValue({});
  // The system names the film a single time, so later offers have to come from what the app itself
  // has kept.
  jest.spyOn(camera, 'lost').mockResolvedValueOnce(FILM).mockResolvedValue(undefined);
  const world = await familyInCloud('mei');
  world.app.put({ language: 'english' });
  /** It is offered until it lies in the outbox. */
  const isOffered = async () => {
    // Somebody else's filming and Mei's own photographing must both pass without a question:
    // nobody presses a button here, so an offer would leave the await hanging.
    const lok = await familyInCloud('lok');
    expect([await film(lok.app, {}), await photograph(world.app, {})]).toEqual([undefined, undefined]);
    // Choosing the film doesn't use it up: the first round drops the work unpacked and it is
    // offered again, the second packs it, and after that film goes straight to the camera, which
    // brings nothing.
    for (const _time of [1, 2]) {
      const offered = film(world.app, {});
      await soon();
      world.press('Use it');
      expect(await offered).toMatchObject({ path: FILM, type: 'video/mp4' });
      if (_time === 2) await packParcel(world.app, (await offered) as Work, target);
    }
    expect(await film(world.app, {})).toBeUndefined();
    expect([lok.alerts, world.alerts]).toEqual([[], []]);
  };
  return { ...world, isOffered };
}

test('a film behind which the system has ended the app is offered to whoever took it', async () => {
  // A promise that never settles stands for an app that ended while the camera was open; film is
  // therefore not awaited.
  const { app, isOffered } = await mei(new Promise(() => {}));
  void film(app, {});
  await soon();
  await findLostTake();
  await findLostTake();
  await isOffered();
});

test('a film that somebody was judging when the camera went is offered the next time', async () => {
  const { app, isOffered } = await mei(Promise.resolve({ isMissing: true }));
  void film(app, {});
  await soon();
  // Setting the shot is enough to have it kept, as the viewfinder's subscriber calls keepTake;
  // closing the dialog afterwards must not undo that.
  (app.state.dialogs[0] as OpenDialog<'Viewfinder'>).props.shot.set(FILM);
  closeDialogs(app);
  await isOffered();
});

test('a film that waits on a full device where it was taken isn’t offered as lost', async () => {
  const { app, alerts } = await mei(Promise.resolve({ path: FILM }));
  jest.mocked(files.copy).mockRejectedValue(new Error('The device is full.'));
  const parcel = await packParcel(app, (await film(app, {})) as Work, target);
  expect(await film(app, {})).toBeUndefined();
  expect(alerts).toEqual([]);
  await drop(parcel);
});
