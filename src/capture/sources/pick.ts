import type { App } from '../../app/App';
import { fileExtension } from '../../platform/fileTypes';
import { pictures } from '../../ui/pictures';
import type { Picked } from '../library/LibraryPicker';
import { type Manner, speaker } from '../manner';
import { openTool } from '../Tool';
import { underRing } from '../Underway';
import { type Work, workAt } from '../work';
import { joinPhotos } from './joinPhotos';

const FILMS = ['mp4', 'mov'];
const PHOTOS = ['png', 'jpg', 'jpeg'];

async function ofKind(app: App, manner: Manner, { path, name }: Picked, kinds: string[]) {
  const extension = fileExtension(name);
  if (kinds.includes(extension)) return workAt(path, name);
  await speaker(app, manner).ask('formatNotSupport', ['iGotIt'], 'hints', { extension });
}

export async function pickFilm(app: App, manner: Manner): Promise<Work | undefined> {
  const [film] = (await openTool(app, 'VideoLibrary', {})) ?? [];
  return film && ofKind(app, manner, film, FILMS);
}

/** One photo stays as it is; several become one document. */
export async function pickPhotos(app: App, manner: Manner, most = 20): Promise<Work | undefined> {
  const photos = (await openTool(app, 'PhotoLibrary', { most })) ?? [];
  if (photos.length < 2) return photos[0] && ofKind(app, manner, photos[0], PHOTOS);
  const { say, ask } = speaker(app, manner);
  const what = { caption: say('joiningPhotos'), picture: pictures.toolPhotoLibrary as number };
  return underRing(app, what, (tell) => joinPhotos(app, photos, tell)).catch(() =>
    ask('photosFailed').then(() => undefined),
  );
}
