import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import type { FuncType } from '../../app/permissions';
import { device } from '../../platform/device';
import { fileExtension } from '../../platform/fileTypes';
import { systemCamera } from '../../platform/systemCamera';
import type { Taken } from '../../platform/systemCamera.types';
import { pictures } from '../../ui/pictures';
import { type Manner, speaker } from '../manner';
import { underRing } from '../Underway';
import { type Work, workAt } from '../work';
import { joinPhotos } from './joinPhotos';

/** With what something can be made or picked. Homework offers the photo library twice. */
export type Source =
  | 'videoCamera'
  | 'videoLibrary'
  | 'photoCamera'
  | 'photoLibrary'
  | 'photoLibrary2'
  | 'voiceRecorder'
  | 'sketchBoard';

/** What lies under a drawing: a picture or a PDF file, of the web or of this device. */
export interface Background {
  address: string;
  isPdf?: boolean;
}
export interface Making extends Manner {
  /** How many photos may be picked; several become one PDF file. */
  mostPhotos?: number;
  /** What may lie under a drawing; none gives a blank sheet. */
  backgrounds?: readonly Background[];
  /** Whose recordings the recorder offers besides a new one. */
  lesson?: { courseId?: Id; resourceId: Id; resourceTitle?: string };
}
interface Way {
  needs?: FuncType;
  /** Gives nothing when nothing was made. */
  open: (app: App, making: Making) => Promise<Work | undefined>;
}

const photoLibrary: Way = { needs: 'photoLibrary', open: pickPhotos };
const WAYS: Record<Source, Way> = {
  videoCamera: { needs: 'videoCamera', open: film },
  videoLibrary: { needs: 'videoLibrary', open: pickFilm },
  photoCamera: { needs: 'photoCamera', open: photograph },
  photoLibrary,
  photoLibrary2: photoLibrary,
  voiceRecorder: { needs: 'voiceRecorder', open: record },
  sketchBoard: { open: draw },
};

/** Opens the tool as soon as the device allows it; if it doesn't, the user has been told. */
export async function makeWith(app: App, source: Source, making: Making): Promise<Work | undefined> {
  const { needs, open } = WAYS[source];
  let isAllowed = !needs;
  if (needs)
    await app._checkMultiplePermissions(needs, () => {
      isAllowed = true;
    });
  return isAllowed ? open(app, making) : undefined;
}

const LIMITS = device.isSlowTablet ? { seconds: 20, isSmall: true } : { seconds: 40, isSmall: false };

async function film(app: App, manner: Manner): Promise<Work | undefined> {
  const { path } = await told(app, manner, systemCamera?.takeFilm(LIMITS));
  return path && app._validateAlbumPath('videoCamera', { assets: [{ uri: path }] })
    ? workAt(path)
    : undefined;
}
async function photograph(app: App, manner: Manner): Promise<Work | undefined> {
  const { path } = await told(app, manner, systemCamera?.takePhoto());
  return path && app._validateAlbumPath('photoCamera', { assets: [{ uri: path }] })
    ? workAt(path)
    : undefined;
}
async function told(app: App, manner: Manner, taking?: Promise<Taken>): Promise<Taken> {
  const taken = (await taking) ?? {};
  if (taken.isRefused) await speaker(app, manner).ask('noMediaPermission');
  return taken;
}

const FILMS = ['mp4', 'mov'];
const PHOTOS = ['png', 'jpg', 'jpeg'];
async function ofKind(app: App, manner: Manner, path: string, kinds: string[]): Promise<Work | undefined> {
  const extension = fileExtension(path);
  if (kinds.includes(extension)) return workAt(path);
  await speaker(app, manner).ask('formatNotSupport', ['iGotIt'], 'hints', { extension });
}

async function pickFilm(app: App, manner: Manner): Promise<Work | undefined> {
  const [path] = (await openTool<string[]>(app, 'VideoLibrary', {})) ?? [];
  return path ? ofKind(app, manner, path, FILMS) : undefined;
}
async function pickPhotos(app: App, { mostPhotos = 20, ...manner }: Making): Promise<Work | undefined> {
  const photos = (await openTool<string[]>(app, 'PhotoLibrary', { most: mostPhotos })) ?? [];
  if (photos.length < 2) return photos[0] ? ofKind(app, manner, photos[0], PHOTOS) : undefined;
  const { say, ask } = speaker(app, manner);
  const what = { caption: say('joiningPhotos'), picture: pictures.toolPhotoLibrary as number };
  return underRing(app, what, (tell) => joinPhotos(app, photos, tell)).catch(() =>
    ask('photosFailed').then(() => undefined),
  );
}
function record(app: App, { lesson, language }: Making): Promise<Work | undefined> {
  return openTool(app, 'VoiceRecorder', { ...lesson, userId: app.state.asyncStorage.id, language });
}
function draw(app: App, { backgrounds = [], language }: Making): Promise<Work | undefined> {
  return openTool(app, 'DragAndDrop', { background: backgrounds[0], language });
}

type ToolRoute = 'PhotoLibrary' | 'VideoLibrary' | 'VoiceRecorder' | 'DragAndDrop';
const openTool = <Made>(app: App, route: ToolRoute, params: object): Promise<Made | undefined> =>
  new Promise((give) => app.state.navigator?.navigate(route, { ...params, give }));
