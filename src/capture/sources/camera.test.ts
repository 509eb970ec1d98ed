import { findLostTake } from '../../outbox/takes';
import { systemCamera } from '../../platform/systemCamera';
import type { SystemCamera } from '../../platform/systemCamera.types';
import { familyInCloud } from '../../testing/appInCloud';
import { memoryFiles } from '../../testing/memoryFiles';
import { film, photograph } from './camera';

afterEach(() => jest.restoreAllMocks());

test('a film behind which the system has ended the app is offered to whoever took it', async () => {
  const { stored } = memoryFiles();
  stored.set('/cache/plums.mp4', 'the film');
  const camera = systemCamera as SystemCamera;
  jest
    .spyOn(camera, 'takeFilm')
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue({});
  jest.spyOn(camera, 'takePhoto').mockResolvedValue({});
  jest.spyOn(camera, 'lost').mockResolvedValueOnce('/cache/plums.mp4').mockResolvedValue(undefined);
  const mei = await familyInCloud('mei');
  void film(mei.app, {});
  await new Promise(setImmediate);

  await findLostTake();
  await findLostTake();
  const lok = await familyInCloud('lok');
  expect([await film(lok.app, {}), await photograph(mei.app, {})]).toEqual([undefined, undefined]);
  const offered = film(mei.app, { language: 'english' });
  await new Promise(setImmediate);
  mei.press('Use it');
  expect(await offered).toMatchObject({ path: '/cache/plums.mp4', type: 'video/mp4' });
  expect(await film(mei.app, {})).toBeUndefined();
  expect([lok.alerts, mei.alerts]).toEqual([[], []]);
});
