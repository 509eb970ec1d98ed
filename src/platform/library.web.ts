import { chooseFiles } from './chooser.web';
import { files } from './files';
import { fileName } from './fileTypes';
import type { Library, LibraryItem, LibraryKind } from './library.types';
import { save } from './share.web';

const ACCEPTED: Record<LibraryKind, string> = {
  photo: 'image/jpeg,image/png',
  video: 'video/mp4,video/quicktime,video/3gpp',
};

async function itemOf(file: File, kind: LibraryKind): Promise<LibraryItem> {
  const address = URL.createObjectURL(file);
  const picture = kind === 'photo' ? address : await firstPicture(address);
  return { id: address, name: file.name, type: file.type, picture, path: async () => address };
}

/** What a film shows a moment after its beginning; often it begins in the dark. */
function firstPicture(address: string): Promise<string> {
  const film = Object.assign(document.createElement('video'), { muted: true, preload: 'auto' });
  return new Promise((done) => {
    film.onerror = () => done('');
    film.onloadeddata = () => {
      film.currentTime = Math.min(1, film.duration / 2);
    };
    film.onseeked = () => {
      const size = { width: film.videoWidth / 2, height: film.videoHeight / 2 };
      const canvas = Object.assign(document.createElement('canvas'), size);
      canvas.getContext('2d')?.drawImage(film, 0, 0, size.width, size.height);
      done(canvas.toDataURL('image/jpeg'));
    };
    film.src = address;
  });
}

/** A page never sees the library of its device: each file is chosen by hand, right after a tap. */
export const library: Library = {
  choose: async (kind, most) =>
    Promise.all(
      (await chooseFiles({ accept: ACCEPTED[kind], multiple: most > 1 })).map((file) => itemOf(file, kind)),
    ),
  async savePhoto(path) {
    const photo = await fetch(await files.source(path));
    return save(new File([await photo.blob()], fileName(path)));
  },
};
