/*
 * Has the browser's file chooser take the photo or film, and keeps the chosen blob under a fresh
 * name among the temporary files.
 */
import { chooseFiles } from './chooser.web';
import { files } from './files';
import { extensionFor } from './fileTypes';
import type { Facing } from './Lens.types';
import { isUnencrypted } from './page.web';
import { keepBlob } from './recording.web';
import type { SystemCamera, Taken } from './systemCamera.types';
import { uniqueName } from './uniqueName';

async function take(accept: string, usual: string, facing: Facing = 'back'): Promise<Taken> {
  const [file] = await chooseFiles({ accept, capture: facing === 'front' ? 'user' : 'environment' });
  // The file's own type decides the ending; `usual` steps in when that yields none.
  const name = uniqueName(extensionFor(file?.type) || usual);
  // Where nothing was chosen, `file` is undefined, so no blob is kept and `path` stays undefined.
  return { path: file && (await keepBlob(file, files.at('temporary', name))) };
}
const camera: SystemCamera = {
  takePhoto: (facing) => take('image/*', 'jpg', facing),
  takeFilm: () => take('video/*', 'mp4'),
  lost: async () => undefined,
};

/** A page can show what the camera sees, and brings the buttons itself, unless it isn't allowed to. */
export const systemCamera: SystemCamera | undefined = isUnencrypted ? camera : undefined;
