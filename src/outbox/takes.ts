import type { App } from '../app/App';
import { spared } from '../app/cache';
import { createKept } from '../app/kept';
import { uuid } from '../platform/crypto';
import { files } from '../platform/files';
import { systemCamera } from '../platform/systemCamera';
import type { Opened, Taken } from '../platform/systemCamera.types';
import { isMine, type Owned, ownerIn } from './owner';
import { parcelAt } from './parcels';

/** What somebody has opened the camera for, until it lies in the outbox or is thrown away: the app may end before. */
interface Take extends Owned, Opened {
  id?: string;
  /** What was taken. */
  path?: string;
}
const takes = createKept<Take[]>('plumgroveTaking', []);

const begin = (take: Take): Promise<void> => takes.change((list) => [...list, take]);
function end(id: string | undefined, path?: string): Promise<void> {
  if (path !== undefined) spared.add(path);
  const left = (take: Take) => (path === undefined ? [] : [{ ...take, path }]);
  return takes.change((list) => list.flatMap((one) => (one.id === id ? left(one) : one)));
}

/** Android may have ended the app behind its camera. */
export async function findLostTake(): Promise<void> {
  for (const take of await takes.read()) await end(take.id, take.path ?? (await systemCamera?.lost(take)));
}

/** Where a photo or film lies that this person has taken, and nobody has used or thrown away. */
export async function lostTake(app: App, isFilm: boolean): Promise<string | undefined> {
  // On a full device it waits in the outbox as it lies here.
  const isFree = ({ path }: Take) => path !== undefined && !parcelAt(path);
  const isWanted = (take: Take) => isFree(take) && take.isFilm === isFilm && isMine(app)(take);
  const { path } = (await takes.read()).find(isWanted) ?? {};
  if (path === undefined || (await files.exists(path))) return path;
  await forgetTake(path);
  return lostTake(app, isFilm);
}
export async function forgetTake(path: string): Promise<void> {
  spared.delete(path);
  await takes.change((list) => list.filter((take) => take.path !== path));
}

export async function openCamera(app: App, isFilm: boolean, take: () => Promise<Taken>): Promise<Taken> {
  const id = uuid();
  await begin({ id, whose: ownerIn(app), isFilm, openedAt: Date.now() });
  const taken = await take();
  await end(id, taken.path);
  return taken;
}
/** The app's own camera has taken it. */
export async function keepTake(app: App, isFilm: boolean, path: string): Promise<void> {
  spared.add(path);
  await begin({ id: uuid(), whose: ownerIn(app), isFilm, path });
}
