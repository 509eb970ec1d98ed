import type { App } from '../app/App';
import { spared } from '../app/cache';
import { createKept } from '../app/kept';
import { uuid } from '../platform/crypto';
import { files } from '../platform/files';
import { systemCamera } from '../platform/systemCamera';
import type { Opened, Taken } from '../platform/systemCamera.types';
import { isMine, type Owned, ownerIn } from './owner';

/** Who has opened the camera for what. Android may end the app behind it. */
interface Take extends Owned, Opened {
  id?: string;
  /** What was taken, found at the next start. */
  path?: string;
}
const takes = createKept<Take[]>('plumgroveTaking', []);

export async function findLostTake(): Promise<void> {
  for (const take of await takes.read()) {
    const path = take.path ?? (await systemCamera?.lost(take));
    if (path !== undefined) spared.add(path);
    const found = path === undefined ? [] : [{ ...take, path }];
    await takes.change((list) => list.flatMap((one) => (one.id === take.id ? found : one)));
  }
}

/** Where a photo or film lies that this person has taken without the app having seen it. Told once. */
export async function lostTake(app: App, isFilm: boolean): Promise<string | undefined> {
  const isWanted = (take: Take) => take.path !== undefined && take.isFilm === isFilm && isMine(app)(take);
  const { path } = (await takes.read()).find(isWanted) ?? {};
  if (path === undefined) return undefined;
  await takes.change((list) => list.filter((take) => take.path !== path));
  spared.delete(path);
  return (await files.exists(path)) ? path : undefined;
}

export async function openCamera(app: App, isFilm: boolean, take: () => Promise<Taken>): Promise<Taken> {
  const id = uuid();
  await takes.change((list) => [...list, { id, whose: ownerIn(app), isFilm, openedAt: Date.now() }]);
  return take().finally(() => takes.change((list) => list.filter((one) => one.id !== id)));
}
