import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { extensionFor, extensionsFor, type MediaKind, plainName } from '../../platform/fileTypes';
import { pictures } from '../../ui/pictures';
import type { Picked } from '../library/LibraryPicker';
import { type Phrasing, phrasing } from '../phrasing';
import { openTool } from '../Tool';
import { underRing } from '../Underway';
import { type Work, workAt } from '../work';
import { joinPhotos } from './joinPhotos';

/** The device knows best what a file is; its name may end in anything, or not at all. */
const extensionOf = ({ name, type }: Picked): string =>
  extensionFor(type) || (/\.(\w+)$/.exec(name)?.[1]?.toLowerCase() ?? '');

async function ofKind(app: App, manner: Phrasing, picked: Picked, kind: MediaKind) {
  const extension = extensionOf(picked);
  if (extensionsFor('work', kind).includes(extension))
    return workAt(picked.path, `${plainName(picked.name)}.${extension}`);
  await phrasing(app, manner).ask('formatNotSupport', ['iGotIt'], { extension });
}

/** In a document with others it can be read as it is. */
async function readable(app: App, photo: Picked): Promise<Picked> {
  if (!photo.jpeg) return photo;
  const path = await whileBusy(app, photo.jpeg).catch(() => undefined);
  return path === undefined ? photo : { ...photo, path, type: 'image/jpeg' };
}

export async function pickFilm(app: App, manner: Phrasing): Promise<Work | undefined> {
  const [film] = (await openTool(app, 'VideoLibrary', {})) ?? [];
  return film && ofKind(app, manner, film, 'video');
}

/** One photo stays as it is; several become one document. Who picked them hears of any that can't be read. */
export async function pickPhotos(app: App, manner: Phrasing, most = 20): Promise<Work | undefined> {
  const photos = (await openTool(app, 'PhotoLibrary', { most })) ?? [];
  if (photos.length < 2) return photos[0] && ofKind(app, manner, await readable(app, photos[0]), 'image');
  const { say, ask } = phrasing(app, manner);
  const what = { caption: say('joiningPhotos'), picture: pictures.toolPhotoLibrary as number };
  const joined = await underRing(app, what, (tell) => joinPhotos(app, photos, tell)).catch(() => undefined);
  if (!joined) await ask('photosFailed');
  else if (joined.unreadable.length)
    await ask('photosLeftOut', ['iGotIt'], { names: joined.unreadable.join(', ') });
  return joined?.work;
}
