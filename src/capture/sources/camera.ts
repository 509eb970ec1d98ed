import type { App } from '../../app/App';
import { openDialog } from '../../app/openDialogs';
import { validateAlbumPath } from '../../app/pickedFiles';
import { forgetTake, keepTake, lostTake, openCamera } from '../../outbox/takes';
import { device } from '../../platform/device';
import type { Facing } from '../../platform/Lens.types';
import { systemCamera } from '../../platform/systemCamera';
import type { Taken } from '../../platform/systemCamera.types';
import { createStore } from '../../ui/store';
import { type Phrasing, phrasing } from '../phrasing';
import { type Work, workAt } from '../work';

/** How long a film may be by itself, in seconds. */
const LONGEST = device.isSlowTablet ? 20 : 40;

export interface Shot extends Phrasing {
  /** How many seconds a film may last; without an end as long as the device's own camera likes. */
  longestFilm?: number;
  /** Whoever holds the device wants to be seen. */
  isOwnFace?: boolean;
}
export function film(app: App, { longestFilm = LONGEST, ...manner }: Shot): Promise<Work | undefined> {
  const takeFilm = systemCamera?.takeFilm;
  const shoot = takeFilm && (() => takeFilm(longestFilm < Infinity ? longestFilm : undefined));
  return take(app, manner, { facing: 'back', seconds: Math.min(longestFilm, LONGEST) }, shoot);
}
export function photograph(app: App, { isOwnFace, ...manner }: Shot): Promise<Work | undefined> {
  const facing = isOwnFace && device.os === 'android' ? 'front' : 'back';
  const takePhoto = systemCamera?.takePhoto;
  return take(app, manner, { facing }, takePhoto && (() => takePhoto(facing)));
}

/** What the app's own viewfinder does where the device brings no camera with buttons. */
interface View {
  facing: Facing;
  /** So long a film may be; without it photos are taken. */
  seconds?: number;
}
async function take(
  app: App,
  manner: Phrasing,
  view: View,
  shoot?: () => Promise<Taken>,
): Promise<Work | undefined> {
  const { ask } = phrasing(app, manner);
  const isFilm = view.seconds !== undefined;
  const lost = await lostTake(app, isFilm);
  if (lost && (await ask('lostTake', ['useIt', 'retake'])) === 'useIt') return taken(lost);
  if (lost) await forgetTake(lost);
  if (!shoot) return look(app, manner, view);
  const { path, isRefused, isMissing } = await openCamera(app, isFilm, shoot);
  if (isMissing) return look(app, manner, view);
  if (isRefused) await ask('noMediaPermission');
  if (!path) return undefined;
  const camera = isFilm ? 'videoCamera' : 'photoCamera';
  if (validateAlbumPath(app, camera, path)) return taken(path);
  await forgetTake(path);
}
const taken = (path: string, name?: string): Work => ({
  ...workAt(path, name),
  letGo: () => forgetTake(path),
});

function look(app: App, manner: Phrasing, { facing, seconds }: View): Promise<Work | undefined> {
  const { language } = phrasing(app, manner);
  const ending = seconds ? 'mp4' : 'jpg';
  // What holds a child up, like a rest, takes the viewfinder away for a while, and not what was taken.
  const shot = createStore<string | undefined>(undefined);
  let before: string | undefined;
  shot.subscribe(() => {
    if (before) void forgetTake(before);
    before = shot.get();
    if (before) void keepTake(app, seconds !== undefined, before);
  });
  return new Promise((done) => {
    const onClose = (path?: string) => done(path ? taken(path, `${Date.now()}.${ending}`) : undefined);
    openDialog(app, 'Viewfinder', { language, facing, seconds, shot, onClose });
  });
}
