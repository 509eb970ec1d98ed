/*
 * Tests changeFace against a cloud played in memory, from the choice in the dialog to what the
 * cloud and the device hold afterwards. lokChooses signs Lok in, replaces the photo library and
 * the cropper with ready answers, makes the choice and returns while changeFace is still running.
 * The tests then answer alerts or hold back replies before they await `done`. They cover a photo
 * that arrives, one that doesn't, a change of user halfway, and an animal and a photo that compete
 * for the same place.
 */
import { waitFor } from '@testing-library/react-native';
import type { Fault } from '../../../cloud';
import type { FamilyMemberRecord } from '../../api/records';
import type { OpenDialog } from '../../app/dialogProps';
import type { NavigationHandle } from '../../app/navigation';
import * as permissions from '../../app/permissions';
import { ownFamilyRow } from '../../app/users';
import { workAt } from '../../capture/work';
import { unsentFor } from '../../outbox/parcels';
import { storage } from '../../platform/storage';
import { familyInCloud } from '../../testing/appInCloud';
import { signal } from '../../testing/signal';
import { uploadsReach } from '../../testing/uploadsReach';
import type { FaceChoice } from './ChooseFace';
import { changeFace, PROFILE } from './changeFace';

/**
 * The content stored under this path is 'a face'. Finding that text in the cloud later proves that
 * the framed picture was sent, not the '/lok.jpg' it was made from.
 */
const face = workAt('/temporary/face.png');
/**
 * Lets promises that are ready go on before the next look. The while loops built on it have no
 * limit of their own, so a condition that never comes true ends with the test's timeout.
 */
const soon = () => new Promise(setImmediate);
afterEach(() => jest.restoreAllMocks());

/** Lok on his own device, who chooses a face; `inBetween` happens while he frames the photo. */
async function lokChooses(
  choice: FaceChoice,
  { fault, inBetween }: { fault?: Fault; inBetween?: () => unknown } = {},
) {
  const world = await familyInCloud('lok');
  const { app, cloud } = world;
  const { stored } = uploadsReach(cloud);
  stored.set(face.path, 'a face');
  app.put({ language: 'english' });
  jest
    .spyOn(permissions, 'checkMultiplePermissions')
    .mockImplementation(async (_app, _what, allowed) => allowed());
  const made: Record<string, unknown> = {
    PhotoLibrary: [{ path: '/lok.jpg', name: 'lok.jpg' }],
    ImageCropper: face,
  };
  // Stands in for the tools: whatever route is opened gives its ready answer from `made` through
  // the `give` callback.
  const navigate = async (route: string, { give }: { give: (made: unknown) => void }) => {
    if (route === 'ImageCropper') await inBetween?.();
    give(made[route]);
  };
  app.put({ navigator: { navigate } as unknown as NavigationHandle });
  // Set after the sign-in, so that the fault can't hit the preparations.
  if (fault) cloud.fail(fault);
  const me = ownFamilyRow(app.state.asyncStorage);
  if (!me) throw new Error('Lok has no family.');
  // Not awaited, as it can't end before a choice is made. The next line relies on the dialog being
  // in the state by the time this call returns its promise.
  const done = changeFace(app, me);
  const [dialog] = app.state.dialogs as OpenDialog<'ChooseFace'>[];
  app.setState({ dialogs: [] });
  dialog.props.onChoose(choice);
  // `done` is handed back unawaited inside an object, because some tests have to act while the
  // change is still going on.
  return { ...world, done, lok: world.personNamed('lok') };
}

test('a new photo is the child’s everywhere, also after a restart', async () => {
  const { app, cloud, done, lok } = await lokChooses('photoLibrary');
  await done;
  const { body } = await cloud.handle({ method: 'GET', url: `${lok.picture}`, headers: {} });
  expect(`${body}`).toBe('a face');
  // The account may learn of the new picture after `done`, hence the wait.
  await waitFor(() => expect(app.state.asyncStorage.img).toContain(lok.picture));
  const { img, family } = app.state.asyncStorage;
  expect(family?.find(({ permit_user }) => permit_user === lok.id)?.permit_img).toBe(img);
  expect(await storage.getItem('getUser')).toContain(lok.picture);
});

test('a photo that did not arrive waits, and the old one stays', async () => {
  const { app, done, lok, alerts, press } = await lokChooses('photoLibrary', {
    fault: { path: /^\/store/, how: { result: 106 } },
  });
  while (!alerts.length) await soon();
  expect(alerts[0].message).toBe(
    'Fail to change the avatar.\nThe new picture stays here until it is uploaded.',
  );
  press('I Got It');
  await done;
  expect(app.state.asyncStorage.img).toContain(lok.picture);
  // The waiting photo is kept under Lok's own id, not merely under the target.
  expect(unsentFor(app, PROFILE)).toMatchObject({ whose: lok.id });
});

test('a photo never goes to whoever is signed in by the time it is framed', async () => {
  // The callback reads `stage` when the framing begins. That works because lokChooses returns
  // without waiting for the change to end.
  const stage = await lokChooses('photoLibrary', { inBetween: () => stage.signIn('mum@plumgrove.test') });
  await stage.done;
  expect(stage.app.state.asyncStorage.first_name).toBe('Wing');
  expect(stage.cloud.seen).toEqual([]);
});

test('an animal takes the place of a photo only when that is meant', async () => {
  // The fault lasts for one request: the first try fails, and the one after 'Retry' gets through.
  const { app, done, alerts, press, lok } = await lokChooses(
    { animal: '3' },
    { fault: { path: '/user/update_bg', how: 'minus', times: 1 } },
  );
  while (!alerts.length) await soon();
  // While the question is open, the photo must still be there.
  expect(lok.picture).toBeDefined();
  press('Yes');
  while (!alerts.length) await soon();
  press('Retry');
  await done;
  while (app.state.asyncStorage.img) await soon();
  expect(ownFamilyRow(app.state.asyncStorage)).toMatchObject({ permit_bg_id: '3' });
});

test('a photo that is chosen after an animal stays, however late the animal’s answer is', async () => {
  const late = signal();
  const { app, cloud, done, lok, alerts, press } = await lokChooses(
    { animal: '3' },
    { fault: { path: '/user/update_bg', how: 'late', until: late.given, times: 1 } },
  );
  while (!alerts.length) await soon();
  press('Yes');
  // The spinner shows that the animal's change has begun; only then is the photo chosen as the
  // later of the two.
  while (!app.state.isRefreshing) await soon();
  const again = changeFace(app, ownFamilyRow(app.state.asyncStorage) as FamilyMemberRecord);
  const [dialog] = app.state.dialogs as OpenDialog<'ChooseFace'>[];
  dialog.props.onChoose('photoLibrary');
  // Gives the photo twenty turns to overtake while the animal's answer is held back. The late
  // answer must then change nothing, since the animal is no longer the last choice.
  for (let times = 0; times < 20; times++) await soon();
  late.give();
  await Promise.all([done, again]);
  const { body } = await cloud.handle({ method: 'GET', url: `${lok.picture}`, headers: {} });
  expect(`${body}`).toBe('a face');
  await waitFor(() => expect(app.state.asyncStorage.img).toContain(lok.picture));
});
