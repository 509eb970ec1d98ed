import type { App } from '../app/App';
import { createKept } from '../app/kept';
import { files } from '../platform/files';
import { systemCamera } from '../platform/systemCamera';
import type { Taken } from '../platform/systemCamera.types';
import { isMine, type Owned, ownerIn } from './owner';

/** Who has opened the camera for what. Android may end the app behind it. */
interface Take extends Owned {
  isFilm: boolean;
  /** What was taken, found at the next start. */
  path?: string;
}
const takes = createKept<Take[]>('plumgroveTaking', []);
const isFound = ({ path }: Take): boolean => path !== undefined;

export async function findLostTake(): Promise<void> {
  if ((await takes.read()).every(isFound)) return;
  const { path } = (await systemCamera?.lost()) ?? {};
  await takes.change((list) =>
    list.flatMap((take) => (isFound(take) ? take : path === undefined ? [] : { ...take, path })),
  );
}

/** Where a photo or film lies that this person has taken without the app having seen it. Told once. */
export async function lostTake(app: App, isFilm: boolean): Promise<string | undefined> {
  const isWanted = (take: Take) => isFound(take) && take.isFilm === isFilm && isMine(app)(take);
  const { path } = (await takes.read()).find(isWanted) ?? {};
  if (path === undefined) return undefined;
  await takes.change((list) => list.filter((take) => take.path !== path));
  return (await files.exists(path)) ? path : undefined;
}

export async function openCamera(app: App, isFilm: boolean, take: () => Promise<Taken>): Promise<Taken> {
  await takes.change((list) => [...list, { whose: ownerIn(app), isFilm }]);
  return take().finally(() => takes.change((list) => list.filter(isFound)));
}
