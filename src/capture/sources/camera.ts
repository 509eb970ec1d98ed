import type { App } from '../../app/App';
import { openDialog } from '../../app/openDialogs';
import { validateAlbumPath } from '../../app/pickedFiles';
import { device } from '../../platform/device';
import { systemCamera } from '../../platform/systemCamera';
import type { Taken } from '../../platform/systemCamera.types';
import { type Manner, speaker } from '../manner';
import { type Work, workAt } from '../work';

const LIMITS = device.isSlowTablet ? { seconds: 20, isSmall: true } : { seconds: 40, isSmall: false };

export const film = (app: App, manner: Manner): Promise<Work | undefined> =>
  systemCamera
    ? checked(app, manner, 'videoCamera', systemCamera.takeFilm(LIMITS))
    : look(app, manner, 'mp4', LIMITS.seconds);

export const photograph = (app: App, manner: Manner): Promise<Work | undefined> =>
  systemCamera ? checked(app, manner, 'photoCamera', systemCamera.takePhoto()) : look(app, manner, 'jpg');

async function checked(
  app: App,
  manner: Manner,
  camera: 'videoCamera' | 'photoCamera',
  taking: Promise<Taken>,
): Promise<Work | undefined> {
  const { path, isRefused } = await taking;
  if (isRefused) await speaker(app, manner).ask('noMediaPermission');
  return path && validateAlbumPath(app, camera, { assets: [{ uri: path }] }) ? workAt(path) : undefined;
}

function look(app: App, manner: Manner, ending: string, seconds?: number): Promise<Work | undefined> {
  const { language } = speaker(app, manner);
  return new Promise((done) => {
    const onTaken = (path?: string) => done(path ? workAt(path, `${Date.now()}.${ending}`) : undefined);
    openDialog(app, 'Viewfinder', { language, seconds, onTaken });
  });
}
