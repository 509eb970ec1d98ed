import type { App } from '../../app/App';
import { openDialog } from '../../app/openDialogs';
import { validateAlbumPath } from '../../app/pickedFiles';
import { lostTake, openCamera } from '../../outbox/takes';
import { device } from '../../platform/device';
import { systemCamera } from '../../platform/systemCamera';
import type { Taken } from '../../platform/systemCamera.types';
import { type Manner, speaker } from '../manner';
import { type Work, workAt } from '../work';

const LIMITS = device.isSlowTablet ? { seconds: 20, isSmall: true } : { seconds: 40, isSmall: false };

export async function film(app: App, manner: Manner): Promise<Work | undefined> {
  const takeFilm = systemCamera?.takeFilm;
  if (!takeFilm) return look(app, manner, 'mp4', LIMITS.seconds);
  return take(app, manner, true, () => takeFilm(LIMITS));
}
export const photograph = async (app: App, manner: Manner): Promise<Work | undefined> =>
  systemCamera ? take(app, manner, false, systemCamera.takePhoto) : look(app, manner, 'jpg');

async function take(
  app: App,
  manner: Manner,
  isFilm: boolean,
  shoot: () => Promise<Taken>,
): Promise<Work | undefined> {
  const { ask } = speaker(app, manner);
  const lost = await lostTake(app, isFilm);
  if (lost && (await ask('lostTake', ['useIt', 'takeAnew'])) === 'useIt') return workAt(lost);
  const { path, isRefused } = await openCamera(app, isFilm, shoot);
  if (isRefused) await ask('noMediaPermission');
  const camera = isFilm ? 'videoCamera' : 'photoCamera';
  return path && validateAlbumPath(app, camera, { assets: [{ uri: path }] }) ? workAt(path) : undefined;
}

function look(app: App, manner: Manner, ending: string, seconds?: number): Promise<Work | undefined> {
  const { language } = speaker(app, manner);
  return new Promise((done) => {
    const onTaken = (path?: string) => done(path ? workAt(path, `${Date.now()}.${ending}`) : undefined);
    openDialog(app, 'Viewfinder', { language, seconds, onTaken });
  });
}
