/*
 * Offers photos to pick: LibraryPicker does the work, told by kind.
 */
import { type LibraryParams, LibraryPicker } from './library/LibraryPicker';

declare module '../app/navigation' {
  interface RouteParams {
    PhotoLibrary: LibraryParams;
  }
}

export class PhotoLibrary extends LibraryPicker {
  readonly kind = 'photo';
}
