import { files } from '../platform/files';
import { fileExtension, plainName } from '../platform/fileTypes';

/** In characters: systems take names of 255 bytes. */
const LONGEST = 60;

/** A copy for other apps, which show a file by its name. A full device has no room for one: then it is the file itself. */
export function namedCopy(path: string, name: string, ending = fileExtension(path)): Promise<string> {
  const title = [...plainName(name)].slice(0, LONGEST).join('');
  const copy = files.at('caches', `${title}.${ending}`);
  return files.copy(path, copy).then(
    () => copy,
    () => path,
  );
}
