import { chooseFiles } from './chooser.web';
import { files } from './files';
import { extensionsFor, fileName, mimeOf } from './fileTypes';
import type { Library, LibraryItem, LibraryKind } from './library.types';
import { save } from './save.web';

const acceptedAs = (kind: LibraryKind): string =>
  [...new Set(extensionsFor('library', kind === 'photo' ? 'image' : 'video').map(mimeOf))].join();

async function itemOf(file: File, kind: LibraryKind): Promise<LibraryItem> {
  const address = URL.createObjectURL(file);
  const picture = kind === 'photo' ? address : await firstPicture(address);
  return { id: address, name: file.name, type: file.type, picture, path: address };
}

/** In milliseconds: a film can be chosen without it. */
const LONGEST_FOR_PICTURE = 3000;

/** What a film shows a moment after its beginning; often it begins in the dark. Empty where it doesn't come. */
async function firstPicture(address: string): Promise<string> {
  const film = document.createElement('video');
  Object.assign(film, { muted: true, playsInline: true, preload: 'auto', src: address });
  const picture = new Promise<string>((done) => {
    film.onerror = () => done('');
    film.onloadeddata = () => {
      film.currentTime = Math.min(1, film.duration / 2);
    };
    film.onseeked = () => done(pictureIn(film));
    setTimeout(() => done(''), LONGEST_FOR_PICTURE);
  });
  // iPhones and iPads load nothing of a film that nobody plays.
  film.load();
  film.play().catch(() => undefined);
  await picture;
  film.pause();
  return picture;
}
function pictureIn(film: HTMLVideoElement): string {
  const size = { width: film.videoWidth / 2, height: film.videoHeight / 2 };
  const canvas = Object.assign(document.createElement('canvas'), size);
  canvas.getContext('2d')?.drawImage(film, 0, 0, size.width, size.height);
  return canvas.toDataURL('image/jpeg');
}

/** A page never sees the library of its device: each file is chosen by hand, right after a tap. */
export const library: Library = {
  takesTime: false,
  async choose(kind, most) {
    const chosen = await chooseFiles({ accept: acceptedAs(kind), multiple: most > 1 });
    return { items: await Promise.all(chosen.map((file) => itemOf(file, kind))) };
  },
  async savePhoto(path) {
    const photo = await fetch(await files.source(path));
    return save(new File([await photo.blob()], fileName(path)));
  },
};
