import { files } from '../files';
import { fileName } from '../fileTypes';
import { save } from '../save.web';
import { SHARE_TITLE, type ShareFile } from './share.types';

/** The browser's own sheet where it has one for files; else the file is saved. */
export const shareFile: ShareFile = async (path) => {
  const address = await files.source(path);
  const content = await (await fetch(address)).blob();
  const file = new File([content], fileName(path), { type: content.type });
  try {
    if (!navigator.canShare?.({ files: [file] })) return save(file);
    await navigator.share({ files: [file], title: SHARE_TITLE });
    return true;
  } catch (error) {
    const { name } = error as Error;
    if (name === 'AbortError') return false;
    // After a long download the browser no longer counts the tap.
    if (name === 'NotAllowedError') return save(file);
    throw error;
  }
};
